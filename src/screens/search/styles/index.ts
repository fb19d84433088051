export { Sortbyscreenstyles } from './Sortbyscreen';

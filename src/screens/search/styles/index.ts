export { ProductstaticNumber, Productlistingstyles } from '../../../components/listing/Productlisting.styles';
export { SerachScreenstyles } from './SerachScreen';
export { Sortbyscreenstyles } from './Sortbyscreen';

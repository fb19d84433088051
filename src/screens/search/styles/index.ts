/** @public */
export { Productlistingstyles, ProductstaticNumber } from '@/components/listing/Productlisting.styles';
export { SerachScreenstyles } from './SerachScreen';
export { Sortbyscreenstyles } from './Sortbyscreen';

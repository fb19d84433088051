export { sellerDetailStaticNumber, Sellerdtailstyles } from './SellerDetail';

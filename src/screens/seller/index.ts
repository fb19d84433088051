export { SellerDetailScreen } from './SellerDetailScreen';

export { MyWishlistScreen } from './MyWishlistScreen';
export { ProductDetailsScreen } from './ProductDetailsScreen';
export { ProductListingOldScreen } from './ProductListingOldScreen';

export { HomeBuyerAddProductScreen } from './HomeBuyerAddProductScreen';
export { HomeScreen } from './HomeScreen';
export { SuccessStoryScreen } from './SuccessStoryScreen';
export { WebviewScreen } from './WebviewScreen';
export { ViewAllScreen as viewAllScreen } from './ViewAllScreen';
export { SellFreeSellerHomeScreen, SellPaidSellerHomeScreen } from './seller/SellerHome';
export { SuggestedActionScreen } from './seller/suggestions/SuggestedActionScreen';

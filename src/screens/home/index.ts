export { HomeScreen } from './HomeScreen';
export { SuccessStoryScreen } from './SuccessStoryScreen';
export { WebviewScreen } from './WebviewScreen';
export { ViewAllScreen as viewAllScreen } from './ViewAllScreen';
export {
  LaterSellerHomeScreen as SellFreeSellerHomeScreen,
  LaterSellerHomeScreen as SellPaidSellerHomeScreen,
} from './LaterSellerHomeScreen';

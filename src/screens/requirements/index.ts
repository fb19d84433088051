export { AccountEnquireScreen } from './AccountEnquireScreen';
export { MyRequirementScreen } from './MyRequirementScreen';
export { PbrBySellerScreen } from './PbrBySellerScreen';
export { PostbyreqDetailsScreen } from './PostbyreqDetailsScreen';
export { PostbyreqScreens as PostbyreqScreen } from './PostbyreqScreen';

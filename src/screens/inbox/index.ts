export { EnquireListBySellerScreen, MessageScreen } from './EnquireListBySellerScreen';
export { NewMessageScreen } from './sample/NewMessageScreen';
export { ReciveEnquieryScreen } from './sample/ReciveEnquieryScreen';

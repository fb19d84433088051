export { ChatCatalogProductListingScreen } from './ChatCatalogProductListingScreen';
export { ChatInquiryScreen } from './ChatInquiryScreen';
export { ChatLeadScreen } from './ChatLeadScreen';
export { NewChatBuyLeadScreen } from './NewChatBuyLeadScreen';
export { NewChatScreen } from './NewChatScreen';

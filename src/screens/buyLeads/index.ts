export { NewBuyLeadSearchScreen } from './browse/NewBuyLeadSearchScreen';
export { NewBuyTradeLeadScreen } from './browse/NewBuyTradeLeadScreen';
export { NewBuyLeadSendInquiryScreen } from './detail/NewBuyLeadSendInquiryScreen';
export { BuyLeadScreen } from './inbox/BuyLeadScreen';
export { NewBuyLeadListingScreen } from './inbox/NewBuyLeadListingScreen';

export { MessagecommonLayouts, MessagestaticNumber, Messagestyles } from '@/components/inbox/Message.styles';
export { BuyLeadstaticNumber, BuyLeadstyles } from './BuyLead';
export {
  EnquireListBySellercommonLayouts,
  EnquireListBySellerstaticNumber,
  EnquireListBySellerstyles,
} from './EnquireListBySeller';
export { ReciveEnquierystaticNumber, ReciveEnquierystyles } from './ReciveEnquiery';

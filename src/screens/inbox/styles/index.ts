/** @public */
export { MessagecommonLayouts, MessagestaticNumber, Messagestyles } from '@/components/inbox/Message.styles';
/** @public */
export { BuyLeadstaticNumber, BuyLeadstyles } from './BuyLead';
/** @public */
export {
  EnquireListBySellercommonLayouts,
  EnquireListBySellerstaticNumber,
  EnquireListBySellerstyles,
} from './EnquireListBySeller';
export { ReciveEnquierystaticNumber, ReciveEnquierystyles } from './ReciveEnquiery';

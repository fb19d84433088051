import { open } from '@/navigation';

export const openLead = (leadId: number) =>
  open({ navigator: 'InquiryStackNavigations', screen: 'NewBuyLeadSendInquiryScreen', params: { leadId } });

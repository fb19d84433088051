import type {
  CatalogProductQuery,
  Id,
  InquiryAttachment,
  InquiryKey,
  InquiryLabel,
  InquiryMessage,
  LeadAttachment,
  LeadKey,
  LeadLabel,
  LeadMessage,
  QuickReplyQuery,
} from '@/services/inquiry';
import { request, requestData } from '../defineSlice';
import { inquiry } from './fields';

const { trigger, on, set, append, change, clear } = inquiry;

// Inquiry chat

export const requestGetInquiryChat = trigger('REQUEST_GET_INQUIRY_CHAT', requestData<InquiryKey>);
export const responseGetInquiryChat = set('RESPONSE_GET_INQUIRY_CHAT', 'chatInquiryData', 'chatGetInquiryData');
export const clearGetInquiryChat = clear('CLEAR_GET_INQUIRY_CHAT', 'chatInquiryData');

export const requestSendInquiryChat = trigger('REQUEST_SEND_INQUIRY_CHAT', requestData<InquiryMessage>);
export const requestAttachement = trigger('REQUEST_ATTACHEMENT', requestData<InquiryAttachment>);
export const responseSendInquiryChat = change('RESPONSE_SEND_INQUIRY_CHAT', { chatSendInquiryData: true });
export const clearInquirySendChat = clear('CLEAR_SEND_INQUIRY_CHAT', 'chatSendInquiryData');
/** @public */
export const responseAttachement = set('RESPONSE_ATTACHEMENT', 'attachementResp');
export const clearAttachement = clear('CLEAR_ATTACHEMENT', 'attachementResp');

/** Also clears the conversation list's no-data message, for when the user goes back. */
export const requestInquiryHeaderNew = on('REQUEST_INQUIRY_HEADER_NEW', requestData<InquiryKey>, () => ({
  messageNoData: '',
}));
export const responseInquiryHeaderNew = set('RESPONSE_INQUIRY_HEADER_NEW', 'newInquiryHeader');
export const clearInquiryHeaderNew = clear('CLEAR_INQUIRY_HEADER_NEW', 'newInquiryHeader');

// Buy-lead chat

export const requestGetLeadChat = trigger('REQUEST_GET_LEAD_CHAT', requestData<LeadKey>);
export const responseGetLeadChat = set('RESPONSE_GET_LEAD_CHAT', 'chatLeadData', 'chatGetLeadData');
export const clearGetLeadChat = clear('CLEAR_GET_LEAD_CHAT', 'chatLeadData');

export const requestSendLeadChat = trigger('REQUEST_SEND_LEAD_CHAT', requestData<LeadMessage>);
export const requestNewBuyleadAttachement = trigger('REQUEST_NEW_BUYLEAD_ATTACHEMENT', requestData<LeadAttachment>);
export const responseSendLeadChat = change('RESPONSE_SEND_LEAD_CHAT', { chatSendLeadData: true });
export const clearLeadSendChat = clear('CLEAR_SEND_LEAD_CHAT', 'chatSendLeadData');
/** @public */
export const responseNewBuyleadAttachement = trigger(
  'RESPONSE_NEW_BUYLEAD_ATTACHEMENT',
  (attachementResp: unknown) => ({
    attachementResp,
  }),
);
/** @public */
export const clearNewBuyleadAttachement = clear('CLEAR_NEW_BUY_LEAD_ATTACHEMENT', 'chatSendInquiryData');
export const responseSendLeadChatSetConnectedSellerId = on(
  'RESPONSE_SEND_SET_CONNECTED_SELLER_ID',
  (response: { connected_seller_id: number }) => ({ connectedSellerId: response.connected_seller_id }),
  payload => payload,
);
/** Dispatch when a lead chat opens, changes lead or closes, so that no message goes to the previous conversation. */
export const responseSendLeadChatClearConnectedSellerId = change('RESPONSE_SEND_CLEAR_CONNECTED_SELLER_ID', {
  connectedSellerId: '',
});

export const requestBuyleadHeaderNew = trigger('REQUEST_BUYLEAD_HEADER_NEW', requestData<Id>);
export const responseBuyleadeaderNew = set('RESPONSE_BUYLEAD_HEADER_NEW', 'newBuyleadHeader');
export const clearBuyleadHeaderNew = clear('CLEAR_BUYLEAD_HEADER_NEW', 'newBuyleadHeader');

// Headers of the older chat screens

export const requestInquiryHeader = trigger('REQUEST_INQUIRY_HEADER', requestData<InquiryKey>);
export const responseInquiryHeader = set('RESPONSE_INQUIRY_HEADER', 'chatHeaderInquiry');
export const clearInquiryHeader = clear('CLEAR_INQUIRY_HEADER', 'chatHeaderInquiry');

export const requestLeadHeader = trigger('REQUEST_LEAD_HEADER', requestData<LeadKey>);
export const responseLeadHeader = set('RESPONSE_LEAD_HEADER', 'chatHeaderLead');
export const clearLeadHeader = clear('CLEAR_LEAD_HEADER', 'chatHeaderLead');

// All chats

export const chatUpdated = set('CHAT_UPDATED', 'chatUpdated');
export const clearChatUpdated = clear('CLEAR_CHAT_UPDATED', 'chatUpdated');

export const requestQuickReply = trigger('REQUEST_QUICK_REPLY', requestData<QuickReplyQuery>);
export const responseQuickreply = set('RESPONSE_QUICK_REPLY', 'quickreply');
export const clearQuickreply = clear('CLEAR_QUICK_REPLY', 'quickreply');

export const requestCatalogUrlList = trigger('REQUEST_CATALOG_URL');
export const responseCatalogUrlList = set('RESPONSE_CATALOG_URL', 'catalogUrl');
export const clearCatalogUrlList = clear('CLEAR_CATALOG_URL', 'catalogUrl');

export const requestCatalogProductList = trigger('REQUEST_CATALOG_PRODUCT', requestData<CatalogProductQuery>);
export const responseCatalogProductList = set('RESPONSE_CATALOG_PRODUCT', 'catalogProduct');
export const requestMoreCatalogProductListing = trigger(
  'REQUEST_MORE_CATALOG_PRODUCT_LISTING',
  requestData<CatalogProductQuery>,
);
export const responseMoreCatalogProductListing = append(
  'RESPONSE_MORE_CATALOG_PRODUCT_LISTING',
  'catalogProduct',
  'data',
);
export const clearCatalogProductList = clear('CLEAR_CATALOG_PRODUCT', 'catalogProduct');

export const requestPostAddLabelInquiry = trigger('REQUEST_ADD_LABEL_INQUIRY', request<InquiryLabel>);
export const setAddLabelInquiry = set({ REPONSE_ADD_LABEL_INQUIRY: 'RESPONSE_ADD_LABEL_INQUIRY' }, 'addLabelInquiry');
export const requestPostAddLabelBuylead = trigger('REQUEST_ADD_LABEL_BUYLEAD', request<LeadLabel>);
export const setAddLabelBuylead = set({ REPONSE_ADD_LABEL_BUYLEAD: 'RESPONSE_ADD_LABEL_BUYLEAD' }, 'addLabelBuylead');
export const clearAddLabel = clear('CLEAR_ADD_LABEL', 'addLabelInquiry', 'addLabelBuylead');

import type { OlderLeadQuery } from '@/services/buyLead';
import type { MessageListQuery } from '@/services/inquiry';
import { requestData } from '../defineSlice';
import { inquiry } from './fields';

const { trigger, set, append, clear } = inquiry;

// The list of conversations: the seller's inquiries or the buyer's requirements

export const requestMessage = trigger('REQUEST_GET_MESSAGE', requestData<MessageListQuery>);
export const requestMessageMore = trigger('REQUEST_MESSAGE_MORE_DATA', requestData<MessageListQuery>);
export const setMessageData = set('RESPONSE_MESSAGE_LIST', 'messgaeData', 'data');
export const addToMessageList = append('ADD_TO_MESSAGE_LIST', 'messgaeData', 'data');
export const messageNoData = set('MESSAGE_NO_DATA', 'messageNoData', 'msg');
export const clearMessageList = clear('CLEAR_TO_MESSAGE_LIST', 'messgaeData', 'messageNoData');
export const totalRecord = set('TOTAL_RECORD', 'totalRecord');
/** @public */
export const cleartotalRecord = clear('CLEAR_TOTAL_RECORD', 'totalRecord');
export const unreadCount = set('UNREAD_COUNT', 'unreadCount');
/** @public */
export const clearUnreadCount = clear('CLEAR_UNREAD_COUNT', 'unreadCount');

// The requirements on the paid seller's home

export const requestMyRequirment = trigger('REQUEST_MY_REQUIRMENT', requestData<MessageListQuery>);
export const setMyRequirment = set('RESPONSE_MY_REQUIRMENT', 'myRequirmentData');
export const noDataMyRequirment = set('NO_DATA_MY_REQUIRMENT', 'myRequirmentNoData');
/** @public */
export const clearMyRequirment = clear('CLEAR_MY_REQUIRMENT', 'myRequirmentData', 'myRequirmentNoData');

// Filters

export const requestGetBusinessKWS = trigger('REQUEST_GET_BUSINESS_KWS');
export const setBusinessKWS = set('RESPONSE_GET_BUSINESS_KWS', 'businessKWS');
/** @public */
export const setChatType = set('SET_CHAT_TYPE', 'chatType');

// Older lists

export const requestInquiry = trigger('REQUEST_GET_INQUIRY', requestData<{ page_no: number }>);
export const requestInquiryMore = trigger('REQUEST_INQUIRY_MORE_DATA', requestData<{ page_no: number }>);
export const setInquiryData = set('RESPONSE_INQUIRY_LIST', 'inquiryData', 'data');
export const addToInquiryList = append('ADD_TO_INQUIRY_LIST', 'inquiryData', 'data');
export const inquiryNoData = set('INQUIRY_NO_DATA', 'inquiryNoData', 'msg');
export const clearInquiryList = clear('CLEAR_TO_INQUIRY_LIST', 'inquiryData', 'inquiryNoData');

export const requestBuylead = trigger('REQUEST_GET_BUYLEAD', requestData<OlderLeadQuery>);
export const requestBuyleadMore = trigger('REQUEST_BUYLEAD_MORE_DATA', requestData<OlderLeadQuery>);
export const setBuyleadData = set('RESPONSE_BUYLEAD_LIST', 'buyleadData', 'data');
export const addToBuyleadList = append('ADD_TO_BUYLEAD_LIST', 'buyleadData', 'data');
export const buyleadnoData = set('BUYLEAD_NO_DATA', 'buyleadNoData', 'msg');
export const clearBuyleadlistList = clear('CLEAR_TO_BUYLRAD_LIST', 'buyleadData', 'buyleadNoData');

// Calls that came through a masked number

type CallPage = { offset: number; limit: number };
export const requestMaskingInquiriesList = trigger('REQUEST_MASKING_INQUIRIES_LIST', requestData<CallPage>);
export const requestMoreMaskingInquiriesList = trigger('REQUEST_MORE_MASKING_INQUIRIES_LIST', requestData<CallPage>);
export const responseMaskingInquiriesList = set(
  'RESPONSE_MASKING_INQUIRIES_LIST',
  'maskingInquriesListData',
  undefined,
  { maskingInquiriesNoData: '' },
);
export const responseMoreMaskingInquiriesList = append(
  'RESPONSE_MORE_MASKING_INQUIRIES_LIST',
  'maskingInquriesListData',
  undefined,
  { maskingInquiriesNoData: '' },
);
export const maskingInquiriesNoData = set(
  'MASKING_INQUIRIES_NO_DATA',
  'maskingInquiriesNoData',
  'maskingInquiriesNoDataMsg',
);
export const clearMaskingInquiriesList = clear(
  'CLEAR_MASKING_INQUIRIES_LIST',
  'maskingInquriesListData',
  'maskingInquiriesNoData',
);

import type { BusinessLocationUpdate, InquiryKey, MoqQuery } from '@/services/inquiry';
import { requestData, requestJson } from '../defineSlice';
import { inquiry } from './fields';

const { trigger, set, change, clear } = inquiry;

// What a seller can change after an irrelevant inquiry: the keyword, the locations, the minimum order

export const requestPostWrongProductKeyword = trigger('REQUEST_POST_WRONG_PRODUCT_KEYWORD', requestJson<InquiryKey>);
export const responsePostWrongProductKeyword = set(
  'RESPONSE_POST_WRONG_PRODUCT_KEYWORD',
  'wrongProductResponseMessage',
);
export const clearPostWrongProductKeyword = clear('CLEAR_POST_WRONG_PRODUCT_KEYWORD', 'wrongProductResponseMessage');

export const requestUpdateBusinessLocation = trigger(
  'REQUEST_UPDATE_BUSINESS_LOCATION',
  requestJson<BusinessLocationUpdate>,
);
export const responseUpdateBusinessLocation = set('RESPONSE_UPDATE_BUSINESS_LOCATION', 'locationUpdateResponseMessage');
export const clearBusinessLocation = clear('CLEAR_UPDATE_BUSINESS_LOCATION', 'locationUpdateResponseMessage');

export const getStateList = trigger('REQUEST_STATE_LIST', (stateKeyword: string) => ({ stateKeyword }));
export const setStateList = set('RESPONSE_STATE_LIST', 'stateLists');
export const clearStateList = clear('CLEAR_STATE_LIST', 'stateLists');

export const requestGetMoqData = trigger({ REQUEST_GET_MOQ_MISMATCH: 'REQUEST_MOQ_MISMATCH' }, requestData<MoqQuery>);
export const responseGetMoqData = set('RESPONSE_MOQ_MISMATCH', 'moqMismatch', 'moqMismatchData');
export const clearGetMoqData = change('CLEAR_MOQ_MISMATCH', { moqMismatch: {} });

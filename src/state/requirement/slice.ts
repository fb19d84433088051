import type { ApiEnvelope } from '@/services/envelope';
import type { CategoryLookupRecord, RequirementPostBody } from '@/services/requirement';
import { defineSlice, requestData } from '../defineSlice';

/** The full response to a posted requirement; empty until then. */
type PostResponse = Partial<ApiEnvelope>;

export const postbyreq = defineSlice({
  saved: {
    singleResponse: {} as PostResponse,
    /** Categories matching a product name. */
    catResponse: [] as CategoryLookupRecord[],
  },
  notSaved: {
    firstResponse: {} as PostResponse,
    secondResponse: {} as PostResponse,
    finalResponse: {} as PostResponse,
  },
});
/** @public */
export const { reducer: postbyreqReducer, types } = postbyreq;
const { trigger, set, clear, reset } = postbyreq;

export const resetPostBuyReducer = reset('RESET_POSTBUY_REDUCER');

export const requestCat = trigger('REQUEST_CAT', requestData<{ product_name: string }>);
export const setCat = set('RESPONSE_CAT', 'catResponse');
export const clearCatResponse = clear('CLEAR_CAT', 'catResponse');
/** @public */
export const requestCategoryData = trigger('REQUEST_PRODUCT_CATEGORY_DATA');

export const requestPostByReqSingle = trigger('REQUEST_POST_BY_REQ_SINGLE', requestData<RequirementPostBody>);
export const setPostByReqSingle = set('RESPONSE_POST_BY_REQ_SINGLE', 'singleResponse');
/** Clears the responses of all steps and of the single-step post. */
export const clearFinalPostByResponse = clear(
  'CLEAR_POST_BY_REQ_FINAL',
  'firstResponse',
  'secondResponse',
  'finalResponse',
  'singleResponse',
);

// The three-step variant

export const requestPostByReqFirst = trigger('REQUEST_POST_BY_REQ_FIRST', requestData<object>);
export const setPostByReqFirst = set('RESPONSE_POST_BY_REQ_FIRST', 'firstResponse');
/** @public */
export const clearFirstPostByResponse = clear('CLEAR_POST_BY_REQ_FIRST', 'firstResponse');
export const requestPostByReqSecond = trigger('REQUEST_POST_BY_REQ_SECOND', requestData<object>);
export const setPostByReqSecond = set('RESPONSE_POST_BY_REQ_SECOND', 'secondResponse');
/** @public */
export const clearSecondPostByResponse = clear('CLEAR_POST_BY_REQ_SECOND', 'secondResponse');
export const requestPostByReqFinal = trigger('REQUEST_POST_BY_REQ_FINAL', requestData<object>);
export const setPostByReqFinal = set('RESPONSE_POST_BY_REQ_FINAL', 'finalResponse');

import type { ApiEnvelope } from '@/services/envelope';
import type { CategoryLookupRecord, RequirementPostBody } from '@/services/requirement';
import { defineSlice, requestData } from '../defineSlice';

/** A posted requirement's whole answer, or nothing yet. */
type PostAnswer = Partial<ApiEnvelope>;

export const postbyreq = defineSlice({
  saved: {
    singleResponse: {} as PostAnswer,
    /** The categories that fit a product's name. */
    catResponse: [] as CategoryLookupRecord[],
  },
  notSaved: {
    firstResponse: {} as PostAnswer,
    secondResponse: {} as PostAnswer,
    finalResponse: {} as PostAnswer,
  },
});
export const { reducer: postbyreqReducer, types } = postbyreq;
const { ask, set, clear, reset } = postbyreq;

export const resetPostBuyReducer = reset('RESET_POSTBUY_REDUCER');

export const requestCat = ask('REQUEST_CAT', requestData<{ product_name: string }>);
export const setCat = set('RESPONSE_CAT', 'catResponse');
export const clearCatResponse = clear('CLEAR_CAT', 'catResponse');
export const requestCategoryData = ask('REQUEST_PRODUCT_CATEGORY_DATA');

export const requestPostByReqSingle = ask('REQUEST_POST_BY_REQ_SINGLE', requestData<RequirementPostBody>);
export const setPostByReqSingle = set('RESPONSE_POST_BY_REQ_SINGLE', 'singleResponse');
/** Forgets the answers of all posts, the one-step post's too. */
export const clearFinalPostByResponse = clear(
  'CLEAR_POST_BY_REQ_FINAL',
  'firstResponse',
  'secondResponse',
  'finalResponse',
  'singleResponse',
);

// The same in three steps

export const requestPostByReqFirst = ask('REQUEST_POST_BY_REQ_FIRST', requestData<object>);
export const setPostByReqFirst = set('RESPONSE_POST_BY_REQ_FIRST', 'firstResponse');
export const clearFirstPostByResponse = clear('CLEAR_POST_BY_REQ_FIRST', 'firstResponse');
export const requestPostByReqSecond = ask('REQUEST_POST_BY_REQ_SECOND', requestData<object>);
export const setPostByReqSecond = set('RESPONSE_POST_BY_REQ_SECOND', 'secondResponse');
export const clearSecondPostByResponse = clear('CLEAR_POST_BY_REQ_SECOND', 'secondResponse');
export const requestPostByReqFinal = ask('REQUEST_POST_BY_REQ_FINAL', requestData<object>);
export const setPostByReqFinal = set('RESPONSE_POST_BY_REQ_FINAL', 'finalResponse');

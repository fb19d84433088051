import type {
  BuyLeadListQuery,
  BuyLeadPopupForm,
  BuyLeadSearchQuery,
  BuyLeadSearchResult,
  CategoryLeadQuery,
  LeadDetailQuery,
  LeadId,
  LeadPage,
  SuggestedLeadCategories,
} from '@/services/buyLead';
import { requestData } from '../defineSlice';
import { inquiry } from './fields';

const { trigger, on, set, append, clear } = inquiry;

// The seller's inbox

export const requestNewBuyLeadList = trigger('REQUEST_GET_NEW_BUY_LEAD_LIST', requestData<BuyLeadListQuery>);
export const setNewBuyleadList = set('RESPONSE_NEW_BUY_LEAD_LIST', 'newBuyleadList');
export const requestNewBuyLeadListMore = trigger('REQUEST_GET_MORE_NEW_BUY_LEAD_LIST', requestData<BuyLeadListQuery>);
export const addToNewBuyleadList = append('ADD_TO_MORE_NEW_BUY_LEAD_LIST', 'newBuyleadList');
export const totalRecordBuyLead = set('TOTAL_RECORD_NEW_BUY_LEAD_LIST', 'totalRecordBuylead');
export const buyleadListNewNoData = set('NO_DATA_NEW_BUY_LEAD_LIST', 'buyleadListNewNoData');
export const clearNewBuyleadList = clear(
  'CLEAR_NEW_BUY_LEAD_LIST',
  'newBuyleadList',
  'buyleadListNewNoData',
  'totalRecordBuylead',
);
/** @public */
export const clearNewBuyLeadListNoData = trigger('CLEAR_NO_DATA_NEW_BUY_LEAD_LIST');

// Browsing

export const requestLatestBuyLead = trigger('REQUEST_LATEST_BUY_LEAD', requestData<object>);
export const responseLatestBuyLead = set('RESPONSE_LATEST_BUY_LEAD', 'responseLatestBuyLead');
export const clearLatestBuyLead = clear('CLEAR_LATEST_BUY_LEAD', 'responseLatestBuyLead');

export const requestSuggestionCategoryBuyLead = trigger('REQUEST_SUGGESTION_CATEGORY_BUY_LEAD', requestData<LeadPage>);
export const responseSuggestionCategoryBuyLead = set('RESPONSE_SUGGESTION_CATEGORY_BUY_LEAD', 'responseCategoryData');
export const requestSuggestionCategoryBuyLeadLoadMore = trigger(
  'REQUEST_SUGGESTION_CATEGORY_BUYLEAD_LOADMORE',
  requestData<LeadPage>,
);
export const setSuggestionCategoryBuyLeadLoadMore = on(
  'SET_SUGGESTION_CATEGORY_BUYLEAD_LOADMORE',
  (responseCategoryData?: SuggestedLeadCategories) => ({ responseCategoryData }),
  (page, current) => ({ responseCategoryData: { ...current.responseCategoryData, ...page.responseCategoryData } }),
);
export const clearSuggestionCategoryBuyLead = clear('CLEAR_SUGGESTION_CATEGORY_BUY_LEAD', 'responseCategoryData');

// Search by keyword, and the leads of one category

export const requestBuyLeadSearch = trigger('REQUEST_BUY_LEAD_SEARCH', requestData<BuyLeadSearchQuery>);
export const responseBuyLeadSearch = set('RESPONSE_BUY_LEAD_SEARCH', 'responseBuyLeadSearch');
export const requestMoreBuyLeadSearch = trigger(
  'REQUEST_MORE_BUY_LEAD_SEARCH',
  requestData<BuyLeadSearchQuery & { limit?: number }>,
);
export const responseMoreBuyLeadSearch = on(
  'RESPONSE_MORE_BUY_LEAD_SEARCH',
  (data?: BuyLeadSearchResult) => ({ data }),
  ({ data }, { responseBuyLeadSearch: current }) => ({
    responseBuyLeadSearch: data
      ? { ...current, listing_data: [...(current.listing_data ?? []), ...(data.listing_data ?? [])] }
      : current,
  }),
);
export const clearBuyLeadSearch = clear('CLEAR_BUY_LEAD_SEARCH', 'responseBuyLeadSearch');

export const requestBuyLeadCategoryListing = trigger(
  'REQUEST_BUY_LEAD_CATEGORY_LISTING',
  requestData<CategoryLeadQuery>,
);
export const responseBuyLeadCategoryListing = set('RESPONSE_BUY_LEAD_CATEGORY_LISTING', 'responseBuyLeadCatListing');
export const requestMoreBuyLeadCategoryListing = trigger(
  'REQUEST_MORE_BUY_LEAD_CATEGORY_LISTING',
  requestData<CategoryLeadQuery>,
);
export const responseMoreBuyLeadCategoryListing = append(
  'RESPONSE_MORE_BUY_LEAD_CATEGORY_LISTING',
  'responseBuyLeadCatListing',
  'data',
);
export const clearBuyLeadCategoryListing = clear('CLEAR_BUY_LEAD_CATEGORY_LISTING', 'responseBuyLeadCatListing');

// Both lists set both messages.
export const newBuyLeadNoData = set('NEW_BUY_LEAD_NO_DATA', 'newBuyLeadNoData', 'msg');
export const newBuyLeadNoDataClear = clear('NEW_BUY_LEAD_NO_DATA_CLEAR', 'newBuyLeadNoData');
export const newBuyLeadCategoryListNoData = set(
  'NEW_BUY_LEAD_CATEGORY_LIST_NO_DATA',
  'newBuyLeadCategoryListNoData',
  'msg',
);
/** @public */
export const newBuyLeadCategoryListNoDataClear = clear(
  'NEW_BUY_LEAD_CATEGORY_LIST_NO_DATA_CLEAR',
  'newBuyLeadCategoryListNoData',
);

// One lead

export const requestBuyLeadDetails = trigger('REQUEST_BUY_LEAD_DETAILS', requestData<LeadDetailQuery>);
export const responseBuyLeadDetails = set('RESPONSE_BUY_LEAD_DETAILS', 'responseBuyLeadDetails');
export const clearBuyLeadDetails = clear('CLEAR_BUY_LEAD_DETAILS', 'responseBuyLeadDetails');

export const requestCheckApp = trigger('REQUEST_CHECK_APP', requestData<LeadId>);
export const responseCheckApp = set('RESPONSE_CHECK_APP', 'responseCheckApp');
export const clearCheckApp = clear('CLEAR_CHECK_APP', 'responseCheckApp');

export const requestBuyLeadPopup = trigger('REQUEST_BUY_LEAD_POPUP', requestData<BuyLeadPopupForm>);
export const responseBuyLeadPopup = set('RESPONSE_BUY_LEAD_POPUP', 'responseBuyLeadPopup');
/** @public */
export const clearBuyLeadPopup = clear('CLEAR_BUY_LEAD_POPUP', 'responseBuyLeadPopup');

export const requestIsLeadPurchased = trigger('REQUEST_IS_LEAD_PURCHASED', requestData<LeadId>);
export const responeIsLeadPurchased = set('RESPONSE_IS_LEAD_PURCHASED', 'isLeadPurchased', 'leadPurchasedResponse');
export const clearIsLeadPurchased = clear('CLEAR_IS_LEAD_PURCHASED', 'isLeadPurchased');

export const requestBuyleadCallNew = trigger(
  'REQUEST_BUYLEAD_CALL_NEW',
  requestData<LeadId & { connected_seller_id?: number | string }>,
);
trigger('RESPONSE_BUYLEAD_CALL_NEW');
trigger('CLEAR_BUYLEAD_CALL_NEW');

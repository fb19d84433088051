import type { KeywordCategoryRow } from '@/services/search';
import { defineSlice, requestData } from '../defineSlice';

export const search = defineSlice({
  saved: {
    /** Suggestions for the typed text. */
    searchListData: [] as string[],
    recentSearch: [] as string[],
    /** The user's recent searches, as stored by the service. */
    getrecentSearch: [] as string[],
    searchCategoryIdListData: [] as KeywordCategoryRow[],
  },
  notSaved: {},
});
/** @public */
export const { reducer: searchReducer, types } = search;
const { trigger, on, set, clear, reset } = search;

/** For setters that take the whole response. */
const dataOf = <Data>({ data }: { data: Data }) => ({ data });

export const requestSearchData = trigger('REQUEST_SEARCH', requestData<string>);
export const setSearchData = on('RESPONSE_SEARCH', dataOf<string[]>, ({ data }) => ({ searchListData: data }));
export const clearSearchData = clear('CLEAR_SEARCH_DATA', 'searchListData');

export const requestSearchCategoryId = trigger('REQUEST_SEARCH_CATEGORY_ID', requestData<string>);
export const setSearchCategoryId = on('RESPONSE_SEARCH_CATEGORY_ID', dataOf<KeywordCategoryRow[]>, ({ data }) => ({
  searchCategoryIdListData: data,
}));
export const clearSearchCategoryId = clear('CLEAR_SEARCH_CATEGORY_ID_DATA', 'searchCategoryIdListData');

export const requestrecentSearchData = trigger('GET_RECENT_SEARCH');
export const setrecentsearchData = set('SET_RECENT_SEARCH', 'getrecentSearch', 'data');
export const postrecentsearchData = trigger('POST_RECENT_SEARCH', (data: string) => ({ data }));

/** @public */
export const setSearchKeyword = on(
  'SET_SEARCH_KEYWORD',
  (recentSearch: string) => ({ recentSearch }),
  ({ recentSearch }, current) => ({ recentSearch: [recentSearch, ...current.recentSearch] }),
);
/** @public */
export const getSearchKeyword = trigger('GET_SEARCH_KEYWORD');

/** The category slice resets on the same action type. */
export const resetSearchReducer = reset('RESET_SEARCH_REDUCER');

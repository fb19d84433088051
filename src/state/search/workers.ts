import { only200 } from '@/services/envelope';
import { searchService } from '@/services/search';
import { every, ignore, latest } from '../worker';
import * as search from './slice';

export const searchWatchers = Object.values({
  workGetProductCategory: latest(search.requestSearchData, {
    call: a => searchService.getSearch(a.requestData),
    accept: only200,
    done: search.setSearchData,
    other: ignore,
    busy: false,
    cancelOn: [search.clearSearchData],
  }),
  workGetSearchKeywordID: latest(search.requestSearchCategoryId, {
    call: a => searchService.getSearchKeywordID(a.requestData),
    accept: only200,
    done: search.setSearchCategoryId,
    other: ignore,
    busy: false,
    cancelOn: [search.clearSearchCategoryId],
  }),
  workGetRecentSearch: latest(search.requestrecentSearchData, {
    call: searchService.getRecentSearch,
    accept: only200,
    done: ({ data: [first] }) => first?.doc_data && search.setrecentsearchData(first.doc_data.keywords),
    other: ignore,
  }),
  workGetPostRecentSearch: every(search.postrecentsearchData, {
    call: a => searchService.postRecentSearch(a.data),
    refused: ignore,
    other: ignore,
  }),
});

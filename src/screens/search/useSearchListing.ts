import { useRef } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';
import { hasNextSearchPage, searchEntries } from './searchEntries';

const pageSize = 10;
const longPageSize = 18;

/** Search results for a term, with the active filters. */
export function useSearchListing(term: string) {
  const { getState } = useAppStore();
  const response = useAppSelector(state => state.productReducer.searchResponseData);
  const filters = useAppSelector(state => state.productReducer.filters);
  const results = response.listing_data?.listing_data ?? [];

  const query = (page: number, per_page = pageSize) => ({ per_page, page, term, ...filters, from: 'from_search' });
  const firstPageSize = useRef(pageSize);
  const firstPage = () =>
    product.requestNewSearchingProduct({
      ...query(1, firstPageSize.current),
      userid: getState().authReducer.profileData?.userid,
    });

  const list = usePagedList({
    rows: results,
    request: page => (page === 1 ? firstPage() : product.requestLoadMoreNewSearch(query(page))),
    clear: product.clearNewSearchingProduct,
    pageSize,
    hasMore: hasNextSearchPage(response, pageSize),
  });

  // Not repeated on return from another stack, which has cleared it.
  const showcase = useLoad({ request: () => product.requestProductShowcase(term), key: term, once: true });

  // Keep the list when returning from a product, unless another listing or stack has cleared it.
  const loaded = useRef('');
  const search = `${term} ${JSON.stringify(filters)}`;
  const keepFresh = () => {
    const { searchResponseData } = getState().productReducer;
    if (loaded.current !== search || !searchEntries(searchResponseData).length) list.load();
    else list.retryPage();
    loaded.current = search;
  };
  useFocusLoad(keepFresh, undefined, search);

  return {
    results,
    list,
    entries: list.status === 'loading' ? [] : searchEntries(response),
    isShowcaseLoading: showcase.status === 'loading',
    /** Reloads with a single, longer page. */
    loadLongPage: () => {
      firstPageSize.current = longPageSize;
      list.load(); // builds its request before it returns
      firstPageSize.current = pageSize;
    },
  };
}

import { useRef } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useRequest } from '@/hooks/useRequest';
import { useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';
import { hasNextSearchPage, searchEntries } from './searchEntries';

const pageSize = 10;

/** The results for a term under the filters that are set. */
export function useSearchListing(term: string) {
  const { dispatch, getState } = useAppStore();
  const answer = useAppSelector(state => state.productReducer.searchResponseData);
  const filters = useAppSelector(state => state.productReducer.filters);
  const results = answer.listing_data?.listing_data ?? [];

  const query = (page: number, per_page = pageSize) => ({ per_page, page, term, ...filters, from: 'from_search' });
  const firstPage = (per_page?: number) =>
    product.requestNewSearchingProduct({
      ...query(1, per_page),
      userid: getState().authReducer.profileData?.userid,
    });

  const list = usePagedList({
    rows: results,
    request: page => (page === 1 ? firstPage() : product.requestLoadMoreNewSearch(query(page))),
    clear: product.clearNewSearchingProduct,
    pageSize,
    hasMore: hasNextSearchPage(answer, pageSize),
  });

  const showcase = useRequest({ latestWins: true });

  // Whoever comes back from a product finds the list as it was, unless another listing or stack has emptied it.
  const loaded = useRef({ search: '', term: '' });
  const search = `${term} ${JSON.stringify(filters)}`;
  const keepFresh = () => {
    const { searchResponseData, productShowcaseData } = getState().productReducer;
    const last = loaded.current;
    loaded.current = { search, term };
    if (last.search !== search || !searchEntries(searchResponseData).length) list.load();
    if (last.term !== term || !productShowcaseData.length) void showcase.send(product.requestProductShowcase(term));
  };
  useFocusLoad(keepFresh, undefined, search);

  return {
    results,
    list,
    entries: list.status === 'loading' ? [] : searchEntries(answer),
    isShowcaseComing: showcase.isPending,
    /** Brings a longer first page, which nothing follows. */
    loadLongPage: () => void dispatch(firstPage(18)),
  };
}

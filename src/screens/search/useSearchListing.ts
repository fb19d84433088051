import { useRef } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useRequest } from '@/hooks/useRequest';
import { useAppSelector, useAppStore } from '@/state';
import * as product from '@/state/product/slice';
import { hasNextSearchPage, searchEntries } from './searchEntries';

const pageSize = 10;
const longPageSize = 18;

/** The results for a term under the filters that are set. */
export function useSearchListing(term: string) {
  const { getState } = useAppStore();
  const answer = useAppSelector(state => state.productReducer.searchResponseData);
  const filters = useAppSelector(state => state.productReducer.filters);
  const results = answer.listing_data?.listing_data ?? [];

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
    hasMore: hasNextSearchPage(answer, pageSize),
  });

  const showcase = useRequest({ latestWins: true });

  // Whoever comes back from a product finds the list as it was, unless another listing or stack has emptied it.
  const loaded = useRef({ search: '', term: '' });
  const search = `${term} ${JSON.stringify(filters)}`;
  const keepFresh = () => {
    const { searchResponseData } = getState().productReducer;
    const last = loaded.current;
    loaded.current = { search, term };
    if (last.search !== search || !searchEntries(searchResponseData).length) list.load();
    if (last.term !== term) void showcase.send(product.requestProductShowcase(term));
  };
  useFocusLoad(keepFresh, undefined, search);

  return {
    results,
    list,
    entries: list.status === 'loading' ? [] : searchEntries(answer),
    isShowcaseComing: showcase.isPending,
    /** Reloads with one longer first page, which no other follows. */
    loadLongPage: () => {
      firstPageSize.current = longPageSize;
      list.load();
      firstPageSize.current = pageSize;
    },
  };
}

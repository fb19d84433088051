import { useRef } from 'react';

import { microRecordToCard, oncePerRow, tierRecordToCard } from '@/components/cards/mappers';
import { hasBlockRows } from '@/components/listing/leaderBlocks';
import { useBlur } from '@/hooks/useFocus';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { type ListStatus, usePagedList } from '@/hooks/usePagedList';
import { useRead } from '@/hooks/useRead';
import type { MicroCatRecord } from '@/services/product';
import { useAppDispatch, useAppSelector } from '@/state';
import * as product from '@/state/product/slice';
import { microCatRequest } from './microCatRequest';

const recordCard = oncePerRow(microRecordToCard);
const tierCard = oncePerRow(tierRecordToCard);
const none: MicroCatRecord[] = [];

/** The products of a micro-category under the applied filters, and its leader blocks. Both reload on every focus. */
export function useMicroCategoryListing(title: string, catId: string | number) {
  const dispatch = useAppDispatch();
  const listing = useAppSelector(state => state.productReducer.productListMicroCatData);
  const filters = useAppSelector(state => state.productReducer.filters);
  const hasLeaders = useAppSelector(state => hasBlockRows(state.productReducer.ilclProduct));
  const leaders = useRead();

  const { RECORDS: records = none, TOTAL_RECORD: total = 0 } = listing;
  const tiers = [listing.super_pravella_data, listing.super_premium_seller_data, listing.super_seller_data];
  const tierRows = tiers.flatMap(rows => rows ?? none); // they come once, with the first page
  const rows = [...tierRows, ...records];

  const list = usePagedList({
    rows,
    request: page => {
      const request = microCatRequest(catId, page, filters);
      return page === 1
        ? product.requestProductListForMicroCategory(request)
        : product.requestMoreProductListForMicroCategory(request);
    },
    clear: product.clearProductListMicroCat,
    hasMore: rows.length < total,
    failsOnErrorCode: true,
  });

  const loadLeaders = () => leaders.start(product.requestILCLProduct({ keyword: title, cat_id: catId }), () => {});
  const load = () => {
    dispatch(product.clearILCLProduct());
    loadLeaders();
    list.load();
  };

  // A token refresh keeps loaded cards, and with them the scroll position and an open inquiry sheet.
  const search = JSON.stringify([title, catId, filters]);
  const loaded = useRef('');
  const keepFresh = () => {
    if (loaded.current !== search || list.status !== 'rows') load();
    else {
      list.retryPage();
      if (!hasLeaders) loadLeaders();
    }
    loaded.current = search;
  };
  useFocusLoad(keepFresh, undefined, search);
  useBlur(() => {
    loaded.current = '';
    leaders.cancel();
    dispatch(product.clearILCLProduct());
    list.clear();
  });

  const cards = list.rows.length ? [...tierRows.map(tierCard), ...records.map(recordCard)] : [];
  const content: ListStatus = list.status !== 'failed' && (cards.length || hasLeaders) ? 'rows' : list.status;
  return { list: { ...list, rows: cards, isLoadingMore: false }, tierRows, content, load };
}

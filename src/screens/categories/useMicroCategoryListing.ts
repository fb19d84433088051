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
import { microCatRequest, pageSize } from './microCatRequest';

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
  const tierRows = tiers.flatMap(rows => rows ?? none);

  // The seller tiers come once, with the first page: they count towards the total, but not towards the page number.
  const list = usePagedList({
    rows: records,
    request: page => {
      const request = microCatRequest(catId, page, filters);
      return page === 1
        ? product.requestProductListForMicroCategory(request)
        : product.requestMoreProductListForMicroCategory(request);
    },
    clear: product.clearProductListMicroCat,
    pageSize,
    hasMore: records.length > 0 && tierRows.length + records.length < total,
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
    else if (!hasLeaders) loadLeaders();
    loaded.current = search;
  };
  useFocusLoad(keepFresh, undefined, search);
  useBlur(() => {
    loaded.current = '';
    leaders.cancel();
    dispatch(product.clearILCLProduct());
    list.clear();
  });

  const cards = [...tierRows.map(tierCard), ...list.rows.map(recordCard)];
  const content: ListStatus = list.status !== 'failed' && (cards.length || hasLeaders) ? 'rows' : list.status;
  return { list: { ...list, rows: cards, isLoadingMore: false }, tierRows, content, load };
}

import { microRecordToCard, oncePerRow, tierRecordToCard } from '@/components/cards/mappers';
import { hasBlockRows } from '@/components/listing/leaderBlocks';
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

  const load = () => {
    dispatch(product.clearILCLProduct());
    leaders.start(product.requestILCLProduct({ keyword: title, cat_id: catId }), () => {});
    list.load();
  };
  const clear = () => {
    leaders.cancel();
    dispatch(product.clearILCLProduct());
    list.clear();
  };
  useFocusLoad(load, clear, `${catId} ${JSON.stringify(filters)}`);

  const cards = [...tierRows.map(tierCard), ...list.rows.map(recordCard)];
  const content: ListStatus = list.status !== 'failed' && (cards.length || hasLeaders) ? 'rows' : list.status;
  return { list: { ...list, rows: cards, isLoadingMore: false }, tierRows, content, load };
}

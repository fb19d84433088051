import { useInbox } from '@/components/inbox/useInbox';
import { useAppSelector } from '@/state';
import { clearNewBuyleadList, requestNewBuyLeadList, requestNewBuyLeadListMore } from '@/state/inquiry/slice';

export function useLeadInbox() {
  const rows = useAppSelector(state => state.inquiryReducer.newBuyleadList);
  const total = useAppSelector(state => state.inquiryReducer.totalRecordBuylead);

  return useInbox({
    rows,
    hasMore: total > rows.length,
    firstPage: requestNewBuyLeadList,
    nextPage: requestNewBuyLeadListMore,
    clear: clearNewBuyleadList,
    keys: (search, { categories, order_value, currency }) => ({
      type: 'Buy Leads',
      keyword: search.trim() || undefined,
      category: Number(categories) || undefined,
      order_value: order_value || undefined,
      currency: currency || undefined,
    }),
  });
}

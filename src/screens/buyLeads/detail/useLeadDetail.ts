import { useEffect, useRef } from 'react';

import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { isYes } from '@/services/envelope';
import { useAppSelector, useAppStore } from '@/state';
import * as inquiry from '@/state/inquiry/slice';

const limit = 10;
const clears = [inquiry.newBuyLeadNoDataClear(), inquiry.clearBuyLeadDetails(), inquiry.clearCheckApp()];

/** One lead, and whether its buyer uses the app. */
export function useLeadDetail(lead_id: string | number) {
  const { dispatch, getState } = useAppStore();
  const lead = useAppSelector(state => state.inquiryReducer.responseBuyLeadDetails);

  // Must run before the loads below: the store may hold another lead's responses.
  useEffect(() => {
    clears.forEach(dispatch);
    return () => clears.forEach(dispatch);
  }, [dispatch]);

  const load = useLoad({
    request: () => inquiry.requestBuyLeadDetails({ lead_id, limit, page: 1 }),
    isEmpty: Object.keys(lead).length === 0,
    emptyOnErrorCode: true,
    once: true,
  });
  const appCheck = useLoad({ request: () => inquiry.requestCheckApp({ lead_id }), once: true });
  const secondCheck = useRequest();

  const buyerHasApp = async () => {
    if (appCheck.status === 'loading' || appCheck.status === 'failed') {
      await secondCheck.send(inquiry.requestCheckApp({ lead_id }));
    }
    return isYes(getState().inquiryReducer.responseCheckApp.app_exists);
  };

  // The related leads aren't rendered here; their pages only fill the shared category listing.
  const relatedPage = useRef(1);
  const onLoadMorePress = () => {
    const { category_id } = lead;
    const page = relatedPage.current;
    if (category_id == null || getState().inquiryReducer.responseBuyLeadCatListing.length < page * limit) return;
    relatedPage.current = page + 1;
    dispatch(inquiry.requestMoreBuyLeadCategoryListing({ category_id, limit, page: page + 1 }));
  };

  return {
    lead,
    load,
    buyerHasApp,
    isCheckingApp: secondCheck.isPending,
    onLoadMorePress,
  };
}

import { useState } from 'react';

import { AnalyticsEvents } from '@/constants/events';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import type { InquiryKeywordRecord, KeywordSwitch } from '@/services/account';
import { useAppDispatch, useAppSelector } from '@/state';
import * as account from '@/state/account/slice';
import { showToast } from '@/utils/handOff';
import { useProfileTracker } from './useProfileTracker';

export function useKeywords() {
  const dispatch = useAppDispatch();
  const track = useProfileTracker();
  const keywords = useAppSelector(state => state.accountReducer.manageKeywordData);
  const load = useLoad({
    request: () => account.requestManageKeywordData({}),
    clear: account.clearManageKeywordData,
    isEmpty: !keywords?.length,
  });
  const update = useRequest();
  /** The switch that has moved ahead of the service: from the press until "No" or the response. */
  const [moved, setMoved] = useState<KeywordSwitch>();

  const onSwitch = ({ keyword, status }: InquiryKeywordRecord) => {
    const isActive = status === 'enable';
    // Despite its name, this event counts activations.
    if (!isActive) track(AnalyticsEvents.Manage_Keyword_clicked_Deactivate);
    setMoved({ keyword, status: isActive ? 'disable' : 'enable' });
  };

  const confirm = async () => {
    if (!moved) return;
    const { status, response } = await update.send(account.requestPostManageKeywords(moved));
    if (status === 'cancelled') return;
    setMoved(undefined);
    dispatch(account.clearPostManageKeywords());
    if (status === 'success' && response.msg) showToast(response.msg);
    // After a 401 the new tokens reload the list.
    if (status !== 'success' && status !== 'unauthorized') load.reload();
  };

  return {
    load,
    keywords: keywords ?? [],
    moved,
    isSaving: update.isPending,
    onSwitch,
    confirm: () => void confirm(),
    cancel: () => setMoved(undefined),
  };
}

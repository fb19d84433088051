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
  /** The optimistic state of the pressed switch, until "No" or the response. */
  const [unsaved, setUnsaved] = useState<KeywordSwitch>();

  const onSwitch = ({ keyword, status }: InquiryKeywordRecord) => {
    const isActive = status === 'enable';
    // Despite its name, this event counts activations.
    if (!isActive) track(AnalyticsEvents.Manage_Keyword_clicked_Deactivate);
    setUnsaved({ keyword, status: isActive ? 'disable' : 'enable' });
  };

  const confirm = async () => {
    if (!unsaved) return;
    const { status, response } = await update.send(account.requestPostManageKeywords(unsaved));
    if (status === 'cancelled') return;
    setUnsaved(undefined);
    dispatch(account.clearPostManageKeywords());
    if (status === 'success' && response.msg) showToast(response.msg);
    // After a 401 the new tokens reload the list.
    if (status !== 'success' && status !== 'unauthorized') load.reload();
  };

  return {
    load,
    keywords: keywords ?? [],
    unsaved,
    isSaving: update.isPending,
    onSwitch,
    confirm: () => void confirm(),
    cancel: () => setUnsaved(undefined),
  };
}

import { useState } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useRead } from '@/hooks/useRead';
import type { SellerDetailRecord } from '@/services/seller';
import { useAppSelector } from '@/state';
import { requestSellerData } from '@/state/seller/slice';
import { sameId } from '@/utils/records';

/**
 * Requests the record on every focus, even if one is stored: the stack clears it after this screen's effects have run.
 * A loaded record survives a token refresh, and with it an open inquiry sheet.
 */
export function useSellerRecord(profileId: string | number) {
  const record = useAppSelector(state => state.sellerReducer.sellerListData);
  const read = useRead();
  const [hasEnded, setHasEnded] = useState(false);

  const stop = () => {
    read.cancel();
    setHasEnded(false);
  };
  const load = () => {
    stop();
    read.start(requestSellerData({ profile_id: profileId }), () => setHasEnded(true));
  };
  useFocusLoad(load, stop, profileId);

  const seller = sameId(record.profile_id, profileId) ? (record as SellerDetailRecord) : undefined;
  return { seller, hasFailed: hasEnded && !seller, load };
}

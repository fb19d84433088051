import { useState } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import { useAppSelector } from '@/state';
import { clearPbrList, requestPbr, requestPbrMore } from '@/state/account/slice';

const request = (offset: number) => (offset === 1 ? requestPbr : requestPbrMore)({ offset, limit: 50 });

/** The user's own buy requirements, loaded on every focus. */
export function useRequirementList() {
  const rows = useAppSelector(state => state.accountReducer.pbrData);

  // The service isn't sent the limit and chooses its own page size: the length of the first page.
  const [pageSize, setPageSize] = useState(0);
  const wasFilledOrCleared = pageSize === 0 ? rows.length > 0 : rows.length === 0;
  if (wasFilledOrCleared) setPageSize(rows.length);

  const list = usePagedList({ rows, request, clear: clearPbrList, pageSize, failsOnErrorCode: true });
  useFocusLoad(list.load, list.clear);
  return list;
}

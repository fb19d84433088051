import { useEffect, useRef, useState } from 'react';

import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { MessageListItem } from '@/services/inquiry';
import { useAppSelector, useAppStore } from '@/state';
import { clearChatUpdated, clearMessageList, requestMessage, requestMessageMore } from '@/state/inquiry/slice';

const pageSize = 20;

const request = (page_no: number) =>
  (page_no === 1 ? requestMessage : requestMessageMore)({ page_no, type: 'My Requirements', limit: pageSize });

/** The buyer's conversations. They stay under a chat and reload only if something has changed meanwhile. */
export function useMyRequirements() {
  const { dispatch, getState } = useAppStore();
  const chatUpdated = useAppSelector(state => state.inquiryReducer.chatUpdated);
  // The seller's inbox fills the same store field, so a covered screen keeps showing the rows it had.
  const [kept, setKept] = useState<MessageListItem[]>();
  const rows = useAppSelector(state => kept ?? state.inquiryReducer.messgaeData);
  const list = usePagedList({ rows, request, clear: clearMessageList, pageSize, failsOnErrorCode: true });

  const loadedWith = useRef<{ tokens: unknown }>(null);
  const keepFresh = () => {
    const { authReducer, inquiryReducer } = getState();
    const tokens = authReducer.refressTimeStamp;
    // Compares the first row, not the array: a further page may have arrived while the screen was covered.
    const isCurrent = loadedWith.current?.tokens === tokens && inquiryReducer.messgaeData[0] === rows[0];
    if (!loadedWith.current || !isCurrent || chatUpdated) list.load();
    loadedWith.current = { tokens };
    setKept(undefined);
  };
  useFocusLoad(keepFresh, () => setKept(rows), String(chatUpdated));

  useEffect(() => () => [clearMessageList(), clearChatUpdated()].forEach(dispatch), [dispatch]);

  return list;
}

import { useEffect } from 'react';

import { useFocus } from '@/hooks/useFocus';
import { onForegroundPush, type PushData } from '@/platform/push';
import { getData, storeData } from '@/utils/storage';
import { hasMeetingPrompt, showMeetingPrompt } from './MeetingPromptHost';
import { logReceived } from './messages';
import { isMeetingApprovalPush, registerPressHandler } from './presses';
import type { PushRouteTable } from './rows';

/** Mounted by each home: routes background presses by its `rows`, and passes meeting pushes to the prompt. */
export function PushHandling({ rows }: { rows: PushRouteTable }) {
  useEffect(() => {
    const unsubscribers = [
      registerPressHandler({ rows, showMeetingPrompt }),
      onForegroundPush(message => {
        if (message.data) logReceived(message);
        if (isMeetingApprovalPush(message.data)) showMeetingPrompt(message.data);
      }),
    ];
    return () => unsubscribers.forEach(unsubscribe => unsubscribe());
  }, [rows]);

  const getMeetingCode = async () => {
    const stored = await getData<PushData | ''>('@fromKill');
    if (!stored || !stored.send_from || hasMeetingPrompt()) return;
    showMeetingPrompt(stored);
    storeData('@fromKill', '');
  };
  useFocus(() => void getMeetingCode());

  return null;
}

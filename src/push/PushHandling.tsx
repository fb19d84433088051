import { useEffect, useState } from 'react';

import { ModalPopupColor } from '@/components/overlays/ModalPopup';
import { useFocus } from '@/hooks/useFocus';
import { onForegroundPush, type PushData } from '@/platform/push';
import { getData, storeData } from '@/utils/storage';
import { ModalPopupPushNotification } from './MeetingPrompt';
import { logReceived } from './messages';
import { isMeetingApprovalPush, registerPressHandler } from './presses';
import type { PushRouteTable } from './rows';

/** Mounted by each home: routes background presses by its `rows`, and shows the meeting prompt. */
export function PushHandling({ rows }: { rows: PushRouteTable }) {
  const [meeting, setMeeting] = useState<PushData>();
  const close = () => setMeeting(undefined);

  useEffect(() => {
    const unsubscribers = [
      registerPressHandler({ rows, showMeetingPrompt: setMeeting }),
      onForegroundPush(message => {
        if (message.data) logReceived(message);
        if (isMeetingApprovalPush(message.data)) setMeeting(message.data);
      }),
    ];
    return () => unsubscribers.forEach(unsubscribe => unsubscribe());
  }, [rows]);

  const getMeetingCode = async () => {
    const stored = await getData<PushData | ''>('@fromKill');
    if (!stored || !stored.send_from || meeting) return;
    setMeeting(stored);
    storeData('@fromKill', '');
  };
  useFocus(() => void getMeetingCode());

  return (
    <ModalPopupColor visible={Boolean(meeting)}>
      {meeting && <ModalPopupPushNotification data={meeting} onApprovePress={close} onDeclinePress={close} />}
    </ModalPopupColor>
  );
}

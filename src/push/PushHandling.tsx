import { useEffect, useState } from 'react';

import { ModalPopupColor } from '@/components/overlays/ModalPopup';
import { useFocus } from '@/hooks/useFocus';
import { onForegroundPush, type PushData } from '@/platform/push';
import { getData, storeData } from '@/utils/storage';
import { ModalPopupPushNotification } from './MeetingPrompt';
import { logReceived } from './messages';
import { isMeetingApprovalPush, takePresses } from './presses';
import type { PushRouteTable } from './rows';

/** A home's part in push messages: presses made outside the app follow its rows, and it asks about visits. */
export function PushHandling({ rows }: { rows: PushRouteTable }) {
  const [meeting, setMeeting] = useState<PushData>();
  const close = () => setMeeting(undefined);

  useEffect(() => {
    const stops = [
      takePresses({ rows, askAboutMeeting: setMeeting }),
      onForegroundPush(message => {
        if (message.data) logReceived(message);
        if (isMeetingApprovalPush(message.data)) setMeeting(message.data);
      }),
    ];
    return () => stops.forEach(stop => stop());
  }, [rows]);

  const getMeetingCode = async () => {
    const kept = await getData<PushData | ''>('@fromKill');
    if (!kept || !kept.send_from || meeting) return;
    setMeeting(kept);
    storeData('@fromKill', '');
  };
  useFocus(() => void getMeetingCode());

  return (
    <ModalPopupColor visible={Boolean(meeting)}>
      {meeting && <ModalPopupPushNotification data={meeting} onApprovePress={close} onDeclinePress={close} />}
    </ModalPopupColor>
  );
}

import { useState } from 'react';

import { ModalPopupColor } from '@/components/overlays/ModalPopup';
import { useRequest } from '@/hooks/useRequest';
import { isYes } from '@/services/envelope';
import type { MeetingDetailRecord } from '@/services/product';
import { useAppDispatch } from '@/state';
import { clearMeetingDetail, requestMeetingDetail } from '@/state/product/slice';
import { showToast } from '@/utils/handOff';
import { ModalPopupPushNotification } from './MeetingPrompt';

type Meeting = NonNullable<MeetingDetailRecord['NOTIFICATION_DATA']>;

/** Why the user can't be asked about the meeting any more, if so. */
function closedReason({ ov_app_approved, status, msg }: Meeting) {
  if (isYes(ov_app_approved)) return msg || 'Meeting already approved';
  return status === 'EXPIRED' ? msg || 'Meeting expired' : undefined;
}

/** Looks up a field-sales visit by its token and asks the user to confirm it. The caller renders `meetingPrompt`. */
export function useMeetingVerification() {
  const dispatch = useAppDispatch();
  const { send } = useRequest({ latestWins: true });
  const [meeting, setMeeting] = useState<Meeting>();

  const close = () => {
    dispatch(clearMeetingDetail());
    setMeeting(undefined);
  };

  const verifyMeeting = async (token: string) => {
    dispatch(clearMeetingDetail());
    const { status, response } = await send<unknown, MeetingDetailRecord>(requestMeetingDetail(token));
    const found = status === 'success' && response.NOTIFICATION_DATA;
    if (!found) return;
    const reason = closedReason(found);
    if (!reason) return setMeeting(found);
    showToast(reason);
    close();
  };

  return {
    verifyMeeting,
    meetingPrompt: meeting && (
      <ModalPopupColor visible>
        <ModalPopupPushNotification data={meeting} onApprovePress={close} onDeclinePress={close} />
      </ModalPopupColor>
    ),
  };
}

import { useNavigation } from '@react-navigation/native';

import { useRequest } from '@/hooks/useRequest';
import { isYes } from '@/services/envelope';
import type { MeetingDetailRecord } from '@/services/product';
import { useAppDispatch } from '@/state';
import { clearMeetingDetail, requestMeetingDetail } from '@/state/product/slice';
import { showToast } from '@/utils/handOff';
import { showMeetingPrompt } from './MeetingPromptHost';

type Meeting = NonNullable<MeetingDetailRecord['NOTIFICATION_DATA']>;

/** Why the user can't be asked about the meeting any more, if so. */
function closedReason({ ov_app_approved, status, msg }: Meeting) {
  if (isYes(ov_app_approved)) return msg || 'Meeting already approved';
  return status === 'EXPIRED' ? msg || 'Meeting expired' : undefined;
}

/**
 * Returns a function that looks up a field-sales visit by its token and asks the user to confirm it, unless the user has
 * left the screen by then.
 */
export function useMeetingVerification() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { send } = useRequest({ latestWins: true });

  return async (token: string) => {
    dispatch(clearMeetingDetail());
    const { status, response } = await send<unknown, MeetingDetailRecord>(requestMeetingDetail(token));
    const found = status === 'success' && response.NOTIFICATION_DATA;
    if (!found) return;
    dispatch(clearMeetingDetail());
    if (!navigation.isFocused()) return;
    const reason = closedReason(found);
    if (reason) showToast(reason);
    else showMeetingPrompt(found);
  };
}

import { type ComponentProps, useEffect, useState } from 'react';

import { ModalPopupColor } from '@/components/overlays/ModalPopup';
import { createSharedValue } from '@/hooks/sharedValue';
import { useAppSelector } from '@/state';
import type { ModalPopupPushNotification } from './MeetingPrompt';

type Meeting = ComponentProps<typeof ModalPopupPushNotification>['data'];

const load = () => import('./MeetingPrompt');

/** The meeting that the user is being asked about. */
const [useMeeting, showMeetingPrompt, getMeeting] = createSharedValue<Meeting | undefined>(undefined);
export { showMeetingPrompt };

export const hasMeetingPrompt = () => getMeeting() !== undefined;

/** Mounted at the root, since the home that receives the push may be covered and frozen. */
export function MeetingPromptHost() {
  const meeting = useMeeting();
  const isSignedIn = useAppSelector(state => state.authReducer.profileData !== null);
  const [prompt, setPrompt] = useState<Awaited<ReturnType<typeof load>>>();

  useEffect(() => {
    if (!isSignedIn) showMeetingPrompt(undefined);
  }, [isSignedIn]);
  useEffect(() => {
    if (meeting && !prompt) load().then(setPrompt, () => {}); // the next meeting tries again
  }, [meeting, prompt]);

  if (!meeting || !prompt) return null;
  const close = () => {
    // Another meeting may have arrived while the answer was being sent.
    if (getMeeting() === meeting) showMeetingPrompt(undefined);
  };
  return (
    <ModalPopupColor visible>
      <prompt.ModalPopupPushNotification data={meeting} onApprovePress={close} onDeclinePress={close} />
    </ModalPopupColor>
  );
}

import { type ComponentProps, useEffect, useState, useSyncExternalStore } from 'react';

import { ModalPopupColor } from '@/components/overlays/ModalPopup';
import { useAppSelector } from '@/state';
import type { ModalPopupPushNotification } from './MeetingPrompt';

type Meeting = ComponentProps<typeof ModalPopupPushNotification>['data'];

const load = () => import('./MeetingPrompt');

let current: Meeting | undefined;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Replaces the meeting that the user is being asked about, if any. */
export function showMeetingPrompt(meeting: Meeting | undefined) {
  current = meeting;
  listeners.forEach(listener => listener());
}

export const hasMeetingPrompt = () => current !== undefined;

/** Mounted at the root, since the home that receives the push may be covered and frozen. */
export function MeetingPromptHost() {
  const meeting = useSyncExternalStore(subscribe, () => current);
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
    if (current === meeting) showMeetingPrompt(undefined);
  };
  return (
    <ModalPopupColor visible>
      <prompt.ModalPopupPushNotification data={meeting} onApprovePress={close} onDeclinePress={close} />
    </ModalPopupColor>
  );
}

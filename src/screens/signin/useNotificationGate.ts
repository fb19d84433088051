import { useState } from 'react';

import { openSettings } from '@/platform/otherApps';
import { needsPushPermission, requestPushPermission } from '@/platform/push';

const isAllowed = async () => !needsPushPermission || requestPushPermission();

/** Nobody signs in on a phone that can't notify them of inquiries. */
export function useNotificationGate() {
  const [isClosed, setIsClosed] = useState(false);

  /** Goes on once notifications are allowed. */
  const checkNotificationPermission = async (next: () => void) => {
    try {
      if (await isAllowed()) next();
      else setIsClosed(true);
    } catch (error) {
      console.log('notification permission', (error as Error).name);
    }
  };

  const leaveForSettings = () => {
    setIsClosed(false);
    openSettings();
  };
  return { isClosed, checkNotificationPermission, leaveForSettings };
}

import { useState } from 'react';

import { openSettings } from '@/platform/otherApps';
import { needsPushPermission, requestPushPermission } from '@/platform/push';

const isAllowed = async () => !needsPushPermission || requestPushPermission();

/** Sign-in requires the notification permission, so that users hear about inquiries. */
export function useNotificationGate() {
  const [isBlocked, setIsBlocked] = useState(false);

  /** Calls `next` if notifications are allowed. */
  const checkNotificationPermission = async (next: () => void) => {
    try {
      if (await isAllowed()) next();
      else setIsBlocked(true);
    } catch (error) {
      console.log('notification permission', (error as Error).name);
    }
  };

  const leaveForSettings = () => {
    setIsBlocked(false);
    void openSettings();
  };
  return { isBlocked, checkNotificationPermission, leaveForSettings };
}

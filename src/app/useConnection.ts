import { useEffect, useState } from 'react';

import { ipAddress, isConnected, onNetwork } from '@/platform/network';
import { storeData } from '@/utils/storage';

/** Android reports a moment without network when it switches from Wi-Fi to mobile data. */
const offlineDelay = 2000;

/** Whether the device is online. It only counts as offline after `offlineDelay`. */
export function useConnection() {
  const [hasConnection, setHasConnection] = useState(true);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = onNetwork(connected => {
      if (connected === null) return;
      clearTimeout(timer);
      if (connected) {
        setHasConnection(true);
        ipAddress().then(address => storeData('@ipAddress', address), console.log);
      } else {
        // Check again: the old network's loss can be reported after the new one has connected.
        timer = setTimeout(async () => setHasConnection((await isConnected()) !== false), offlineDelay);
      }
    });
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, []);

  return { hasConnection, check: async () => setHasConnection((await isConnected()) ?? hasConnection) };
}

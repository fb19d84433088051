import { useEffect, useState } from 'react';

import { ipAddress, isConnected, onNetwork } from '@/platform/network';
import { storeData } from '@/utils/storage';

/** Android reports a moment without network when it switches from Wi-Fi to mobile data. */
const offlineDelay = 2000;

/** Whether the device is connected. It counts as connected until it has reported otherwise for a while. */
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
        // Ask again: the old network's loss can be reported after the new one's arrival.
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

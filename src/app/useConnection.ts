import { useEffect, useState } from 'react';

import { ipAddress, isConnected, onNetwork } from '../platform/network';
import { storeData } from '../utils/storage';

/** Whether the phone has a connection. It counts as connected until it says otherwise. */
export function useConnection() {
  const [hasConnection, setHasConnection] = useState(true);

  const hear = async (connected: boolean | null) => {
    if (connected === null) return;
    setHasConnection(connected);
    if (connected) storeData('@ipAddress', await ipAddress());
  };
  const check = async () => hear(await isConnected());

  useEffect(() => {
    check();
    return onNetwork(hear);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- neither changes anything but the state
  }, []);

  return { hasConnection, check };
}

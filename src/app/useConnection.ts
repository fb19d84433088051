import { useEffect, useState } from 'react';

import { ipAddress, isConnected, onNetwork } from '@/platform/network';
import { storeData } from '@/utils/storage';

/** Whether the phone has a connection. It counts as connected until the phone says otherwise. */
export function useConnection() {
  const [hasConnection, setHasConnection] = useState(true);

  useEffect(
    () =>
      onNetwork(async connected => {
        if (connected === null) return;
        setHasConnection(connected);
        if (connected) storeData('@ipAddress', await ipAddress());
      }),
    [],
  );

  return { hasConnection, check: async () => setHasConnection((await isConnected()) ?? hasConnection) };
}

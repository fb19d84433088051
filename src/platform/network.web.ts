export function onNetwork(hear: (connected: boolean | null) => void): () => void {
  const tell = () => hear(navigator.onLine);
  queueMicrotask(tell);
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}

export const isConnected = async (): Promise<boolean | null> => navigator.onLine;

/** A browser doesn't know its address, and asking a stranger's service for it would tell that service who is here. */
export const ipAddress = async () => '';

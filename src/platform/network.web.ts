export function onNetwork(listener: (connected: boolean | null) => void): () => void {
  const notify = () => listener(navigator.onLine);
  queueMicrotask(notify);
  window.addEventListener('online', notify);
  window.addEventListener('offline', notify);
  return () => {
    window.removeEventListener('online', notify);
    window.removeEventListener('offline', notify);
  };
}

export const isConnected = async (): Promise<boolean | null> => navigator.onLine;

/** A browser doesn't know its IP address, and looking it up would expose the user to a third party. */
export const ipAddress = async () => '';

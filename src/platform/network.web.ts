import type { NetworkState } from './network.types';

/** Calls back at once and after each change of the connection. */
export function watchConnection(listener: (connected: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}

/** Only some browsers know the kind of their connection. */
type Connected = Navigator & { connection?: { type?: string } };

export async function getNetInfo(): Promise<NetworkState> {
  const { connection, onLine } = navigator as Connected;
  return { type: connection?.type, isConnected: onLine, isInternetReachable: onLine };
}

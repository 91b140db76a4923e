import * as Network from 'expo-network';
import type { NetworkState } from './network.types';

/** Calls back at once and after each change of the connection. */
export function watchConnection(listener: (connected: boolean) => void): () => void {
  let ended = false;
  const tell = (state: Network.NetworkState) => {
    if (!ended) listener(state.isConnected !== false);
  };
  Network.getNetworkStateAsync().then(tell, () => undefined);
  const subscription = Network.addNetworkStateListener(tell);
  return () => {
    ended = true;
    subscription.remove();
  };
}

export async function getNetInfo(): Promise<NetworkState> {
  try {
    const state = await Network.getNetworkStateAsync();
    return { ...state, type: state.type?.toLowerCase() };
  } catch {
    return {};
  }
}

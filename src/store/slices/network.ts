import type { NetworkState } from '../types';
import { reducerOf } from './reducer';

/** Dispatched by the service that watches the connection. */
export const connectionChanged = (isConnected: boolean) => ({ type: 'CONNECTION_CHANGED', isConnected });

export const networkReducer = reducerOf<NetworkState>(() => ({ isConnected: true }), {
  CONNECTION_CHANGED: (_state, { isConnected }: NetworkState) => ({ isConnected }),
});

import { type Changes, reducerOf, take } from './reducer';

export interface NetworkState {
  isConnected: boolean;
}

const changes = {
  CONNECTION_CHANGED: take<NetworkState>()('isConnected'),
} satisfies Changes<NetworkState>;

export type NetworkChanges = typeof changes;

export const connectionChanged = (isConnected: boolean) =>
  ({ type: 'CONNECTION_CHANGED', isConnected }) as const;

export const networkReducer = reducerOf((): NetworkState => ({ isConnected: true }), changes);

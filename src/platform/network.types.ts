/** The device's connection; empty if it can't be read. */
export interface NetworkState {
  /** "wifi", "cellular" ... */
  type?: string;
  isConnected?: boolean;
  /** Undefined while it isn't known yet. */
  isInternetReachable?: boolean;
}

/** What the device tells of its connection; empty when it can't. */
export interface NetworkState {
  /** "wifi", "cellular" ... */
  type?: string;
  isConnected?: boolean;
  /** Not known yet while it is missing. */
  isInternetReachable?: boolean;
}

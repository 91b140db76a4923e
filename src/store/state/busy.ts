import { root } from '../root';
import { getAppState, getNetworkState } from './access';

/** The full-screen loader is due. */
export const getBusy = () => getAppState().busy;
/** The second kind of loader. */
export const getBusy2 = () => getAppState().busy2;
/** A load runs that shows no loader. */
export const getSilentBusy = () => getAppState().silentBusy;

export const getError = () => getAppState().error;
export const getGlobalMessage = () => getAppState().global_message;

/** Whether the app is online; if not, the banner that says so comes up. */
export function checkForNetwork(): boolean {
  if (getNetworkState().isConnected) return true;
  root.dispatch({ type: 'ShowNoNetwork', data: true });
  return false;
}

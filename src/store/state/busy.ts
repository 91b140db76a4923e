import { root } from '../root';
import { getAppState, getNetworkState } from './access';

export const getBusy = () => getAppState().busy;
/** Whether the program is loading. */
export const getBusy2 = () => getAppState().busy2;
/** Whether a load is running that shows no loader. */
export const getSilentBusy = () => getAppState().silentBusy;

export const getError = () => getAppState().error;
export const getGlobalMessage = () => getAppState().global_message;

/** Whether the app is online. If not, this also shows the banner that says so. */
export function checkForNetwork(): boolean {
  if (getNetworkState().isConnected) return true;
  root.dispatch({ type: 'ShowNoNetwork', data: true });
  return false;
}

import { leaveServices } from '../store/changeOfUser';
import { setDataToLocalStorage } from '../store/localStorage';
import { root } from '../store/root';

/**
 * Takes the user off this device, whether by logout or with a deleted account: the next one must find neither
 * conversations nor reminders of this one. Rejects, with nobody signed out, when the device can't store.
 */
export async function signOutLocally(): Promise<void> {
  await setDataToLocalStorage('@STARTER_WEEK_MODAL', null);
  await setDataToLocalStorage('@HIDE_STARTER_TOOLTIP', null);
  leaveServices();
  root.dispatch({ type: 'Logout' });
}

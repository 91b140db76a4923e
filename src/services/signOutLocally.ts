import { leaveServices } from '../store/changeOfUser';
import { setDataToLocalStorage } from '../store/localStorage';
import { root } from '../store/root';

export async function forgetStarterWeek(): Promise<void> {
  await setDataToLocalStorage('@STARTER_WEEK_MODAL', null);
  await setDataToLocalStorage('@HIDE_STARTER_TOOLTIP', null);
}

/**
 * Takes the user off this device: the next one must find neither conversations nor reminders of this one. Rejects,
 * with nobody signed out, when the device can't store.
 */
export async function signOutLocally(): Promise<void> {
  await forgetStarterWeek();
  leaveServices();
  root.dispatch({ type: 'Logout' });
}

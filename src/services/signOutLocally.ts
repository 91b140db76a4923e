import { leaveServices } from '../store/changeOfUser';
import { setDataToLocalStorage } from '../store/localStorage';
import { root } from '../store/root';

export async function forgetStarterWeek(): Promise<void> {
  await setDataToLocalStorage('@STARTER_WEEK_MODAL', null);
  await setDataToLocalStorage('@HIDE_STARTER_TOOLTIP', null);
}

/**
 * Signs the user out on this device and clears conversations and reminders for the next one. If the phone can't store,
 * it rejects and the user stays signed in.
 */
export async function signOutLocally(): Promise<void> {
  await forgetStarterWeek();
  leaveServices();
  root.dispatch({ type: 'Logout' });
}

import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { leaveServices } from '../store/changeOfUser';
import { setDataToLocalStorage } from '../store/localStorage';
import { root } from '../store/root';
import { State } from '../store/state';

async function forgetStarterWeek(): Promise<void> {
  await setDataToLocalStorage('@STARTER_WEEK_MODAL', null);
  await setDataToLocalStorage('@HIDE_STARTER_TOOLTIP', null);
}

function leave(): void {
  leaveServices();
  root.dispatch({ type: 'Logout' });
}

/**
 * Takes the user off this device: the next one must find neither conversations nor reminders of this one. Rejects,
 * with nobody signed out, when the device can't store.
 */
export async function signOutLocally(): Promise<void> {
  await forgetStarterWeek();
  leave();
}

/**
 * The same for an account that no longer exists: nothing may keep its user here. What is still to be said is said in
 * the same language, and to the same woman or man.
 */
export async function leaveDeletedAccount(): Promise<void> {
  runtime.userGender = State.getUserGender();
  runtime.selectedLanguage = State.getSelectedLanguage();
  await forgetStarterWeek().catch(services.SentryManager.logError);
  leave();
}

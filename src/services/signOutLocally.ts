import { services } from '../runtime/services';
import { setDataToLocalStorage } from '../store/localStorage';
import { root } from '../store/root';

/** Each ends on its own: one service that fails must not keep the others signed in. */
function leaveServices(): void {
  const steps = [
    () => services.IntercomManager.signOut(),
    () => services.CustomerIOManager.signOut(),
    // Without a record the reminders are cancelled, and none follow.
    () => services.CloudMessagingManager.reBuildNotificationSystem(),
  ];
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      services.SentryManager.logError(error);
    }
  }
}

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

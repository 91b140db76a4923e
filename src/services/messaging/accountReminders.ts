import { loadLanguage } from '../../i18n';
import { services } from '../../runtime/services';
import { store, storeRestored } from '../../store';
import { State } from '../../store/state';

/**
 * What the reminders depend on beside their settings. Whether the user is a member is only known some time after the
 * sign-in, and only members are reminded of meals.
 */
const basis = () => [State.getUser().id, State.isPremiumUser(), State.isReminderDone()].join();

const rebuild = () => services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());

/** Rebuilds the reminders on this device whenever the user changes, or has done the workout of a reminder. */
export async function followAccount(): Promise<void> {
  await storeRestored;
  let last = basis();
  store.subscribe(() => {
    const present = basis();
    if (present === last) return;
    last = present;
    rebuild();
  });

  // If the app ended during a rebuild, reminders are missing or belong to a former user. A phone that never had a user
  // has only the sign-up reminder, which stays.
  const hasHadUser = State.getUser().id !== undefined || State.getAppState().prevID !== undefined;
  if (hasHadUser) await loadLanguage().then(rebuild, () => undefined);
}

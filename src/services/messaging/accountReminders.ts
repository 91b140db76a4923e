import { loadLanguage } from '../../i18n';
import { services } from '../../runtime/services';
import { store, storeRestored } from '../../store';
import { State } from '../../store/state';

/** Whether the user is a member is only known some time after the sign-in, and only members are reminded of meals. */
const owner = () => `${State.getUser().id ?? ''} ${State.isPremiumUser()}`;

const rebuild = () => services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());

/** Rebuilds the reminders on this device whenever the user changes. */
export async function followAccount(): Promise<void> {
  await storeRestored;
  let last = owner();
  store.subscribe(() => {
    const present = owner();
    if (present === last) return;
    last = present;
    rebuild();
  });

  // If the app ended during a rebuild, reminders are missing or belong to a former user. A phone that never had a user
  // has only the sign-up reminder, which stays.
  const hasHadUser = State.getUser().id !== undefined || State.getAppState().prevID !== undefined;
  if (hasHadUser) await loadLanguage().then(rebuild, () => undefined);
}

import { loadLanguage } from '../../i18n';
import { services } from '../../runtime/services';
import { store, storeRestored } from '../../store';
import { State } from '../../store/state';

/** Meals are only for members to be reminded of, which is known later than who has signed in. */
const owner = () => `${State.getUser().id ?? ''} ${State.isPremiumUser()}`;

const rebuild = () => services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());

/** Keeps the reminders on this device those of whoever is signed in. */
export async function followAccount(): Promise<void> {
  await storeRestored;
  let last = owner();
  store.subscribe(() => {
    const present = owner();
    if (present === last) return;
    last = present;
    rebuild();
  });

  // An app that was ended in the middle of a rebuild has left too few reminders, or those of a user who has gone.
  // Before anybody has signed up there is only the one that asks for it, which stays.
  const hasHadUser = State.getUser().id !== undefined || State.getAppState().prevID !== undefined;
  if (hasHadUser) await loadLanguage().then(rebuild, () => undefined);
}

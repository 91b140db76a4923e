import { services } from '../../runtime/services';
import { store, storeRestored } from '../../store';
import { State } from '../../store/state';

/** Meals are only for members to be reminded of, which is known later than who has signed in. */
const owner = () => `${State.getUser().id ?? ''} ${State.isPremiumUser()}`;

/** Keeps the reminders on this device those of whoever is signed in. */
export async function followAccount(): Promise<void> {
  await storeRestored;
  let last = owner();
  store.subscribe(() => {
    const present = owner();
    if (present === last) return;
    last = present;
    services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());
  });
}

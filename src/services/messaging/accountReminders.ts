import { loadLanguage } from '../../i18n';
import { currentAppState, watchAppState } from '../../platform/appState';
import { notifications } from '../../platform/notifications';
import { services } from '../../runtime/services';
import { store, storeRestored } from '../../store';
import { State } from '../../store/state';
import { plannedMeals } from './reminders';

/** Where the user stands in the program, and which workouts are done. */
function progress(): unknown[] {
  const sub = State.getDefaultSub();
  const { day, week } = State.calcTodayPerSub(sub);
  return [day, week, sub.user_info?.track?.length, State.isReminderDone()];
}

/**
 * What the reminders depend on beside their settings. Whether the user is a member is only known some time after the
 * sign-in, and only members are reminded of meals.
 */
const basis = () => [State.getUser().id, State.isPremiumUser(), ...progress(), ...plannedMeals()].join();

const rebuild = () => services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem());

/** Reminders are set for a moment, not for a time of day, and iPhones take none before the user allows them. */
const basisOfPhone = async () => {
  const status = await notifications.getStatus().catch(() => undefined);
  return [new Date().getTimezoneOffset(), status === 'granted'].join();
};

/** Rebuilds the reminders if the time zone or the permission has changed while the app was in the background. */
function followPhone(): void {
  let last = basisOfPhone();
  const compare = async () => {
    const before = last;
    last = basisOfPhone();
    // Somebody who hasn't signed up has only the sign-up reminder, which stays.
    if ((await before) !== (await last) && State.getUser().id !== undefined) rebuild();
  };
  watchAppState(currentAppState(), { onReturn: () => void compare() });
}

/**
 * Rebuilds the reminders on this device whenever the user or the meals of the week change, the program moves on, or the
 * phone has another time zone or permission.
 */
export async function followAccount(): Promise<void> {
  await storeRestored;
  followPhone();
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

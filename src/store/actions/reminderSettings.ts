import type { NotificationSystem } from '../../api/records';
import { inTurn } from '../../platform/inTurn';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred } from '../types';
import { updateUserInfo, updateUserInfo_async } from './userInfo';

/**
 * One at a time: all settings are saved together, and a save must not include a change that the service is just
 * refusing.
 */
const ordered = inTurn();

/** A part that is undefined is removed. */
function replaceParts(parts: NotificationSystem): NotificationSystem {
  const all = Object.entries({ ...State.getNotificationSystem(), ...parts });
  return Object.fromEntries(all.filter(([, value]) => value !== undefined));
}

/** Saves the parts that `change` returns. It gets the settings as they are once earlier saves have ended. */
export const changeReminders =
  (
    change: (settings: NotificationSystem) => NotificationSystem,
    save = updateUserInfo_async,
  ): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const isSameUser = rememberUser();
    const changed = () => replaceParts(change(State.getNotificationSystem() ?? {}));
    return ordered(async () => isSameUser() && dispatch(save({ notification_system: changed() })));
  };

export const saveReminders = (parts: NotificationSystem, save = updateUserInfo_async) =>
  changeReminders(() => parts, save);

/**
 * Has the reminder name the next workout as it is now: since the save, the program or the app's language may have
 * changed. The save also reschedules it on this phone.
 */
export const renameWorkoutReminder = (): Deferred<Promise<void>> => (dispatch) => {
  const isSameUser = rememberUser();
  return ordered(async () => {
    const reminder = State.getWorkoutReminder();
    if (!reminder || !isSameUser()) return;
    const saved = State.getNotificationSystem()?.next_workout;
    const { title, day, week } = State.workoutReminderAt(reminder);
    if (title === saved?.title && day === saved?.day && week === saved?.week) return;
    const next_workout = { ...saved, title, day, week };
    await dispatch(updateUserInfo({ notification_system: replaceParts({ next_workout }) }));
  });
};

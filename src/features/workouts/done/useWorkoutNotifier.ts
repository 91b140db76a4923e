import type { NotificationSystem, Position } from '../../../api/records';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { services } from '../../../runtime/services';
import { saveReminders, updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { rememberUser } from '../../../store/state/rememberUser';

/** In the app's language and digits. */
const partOf = (date: Date, options: Intl.DateTimeFormatOptions) =>
  date.toLocaleString(direction.isRightToLeft() ? 'ar-EG-u-nu-arab' : 'en-US', options);

/** Such as "Friday 01 January". */
export const dayTextOf = (date: Date): string =>
  `${partOf(date, { weekday: 'long' })} ${partOf(date, { day: '2-digit' })} ${partOf(date, { month: 'long' })}`;

/** Such as "09:30 PM". */
export const timeTextOf = (date: Date): string =>
  partOf(date, { hour: '2-digit', minute: '2-digit', hour12: true });

/** Such as "Fri, 1 Jan - 9:30 PM". */
export function shortTextOf(date: Date): string {
  const comma = direction.isRightToLeft() ? '،' : ',';
  const day = `${partOf(date, { day: 'numeric' })} ${partOf(date, { month: 'short' })}`;
  const time = partOf(date, { hour: 'numeric', minute: '2-digit', hour12: true });
  return `${partOf(date, { weekday: 'short' })}${comma} ${day} - ${time}`;
}

/** Resolves whether the reminder was saved. If not, the user is told. */
async function save(next_workout: NotificationSystem['next_workout']): Promise<boolean> {
  const isSameUser = rememberUser();
  const isSaved = await root.dispatch(saveReminders({ next_workout }, updateUserInfo));
  if (!isSaved && isSameUser())
    services.alert(translate('failure.error'), translate('failure.workoutReminder'));
  return isSaved;
}

/** Saves the reminder and leaves all others as they are. Resolves whether that worked. */
export const keepWorkoutReminder = (schedule: Date, title: string): Promise<boolean> =>
  save({ schedule, schedule_type: 'date', title });

export const noteReminder = (from: string, schedule: Date): void =>
  services.FacebookManager.event('workoutreminder', {
    from,
    date: dayTextOf(schedule),
    time: timeTextOf(schedule),
  });

/** Sets or removes the reminder of the next workout. Both resolve whether it was saved. */
export const useWorkoutNotifier = ({ eventName = 'celebration' }: { eventName?: string } = {}) => ({
  /** `done` is the program day that the user is ending now. */
  setWorkoutNotifier: (schedule: Date, done?: Position): Promise<boolean> => {
    const isSaved = save(State.workoutReminderAt(schedule, done));
    noteReminder(eventName, schedule);
    return isSaved;
  },
  disableWorkoutNotifier: (): Promise<boolean> => save(undefined),
});

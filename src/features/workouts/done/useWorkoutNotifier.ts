import type { NotificationSystem } from '../../../api/records';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { services } from '../../../runtime/services';
import { saveReminders, updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';

/** In the reader's language and digits. */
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

const save = (next_workout: NotificationSystem['next_workout']) =>
  root.dispatch(saveReminders({ next_workout }, updateUserInfo));

/** Keeps the reminder beside all others. Resolves whether it is kept. */
export const keepWorkoutReminder = (schedule: Date, title: string): Promise<boolean> =>
  save({ schedule, schedule_type: 'date', title });

/** Reads and keeps when the user wants to be reminded of the next workout. Saving resolves whether it is kept. */
export const useWorkoutNotifier = ({ eventName = 'celebration' }: { eventName?: string } = {}) => ({
  getNextWorkoutTime: () => State.getNotificationSystem()?.next_workout?.schedule,
  setWorkoutNotifier: (schedule: Date): Promise<boolean> => {
    const title = titleOf(State.getNextWorkoutInfo()) || translate('workout.text');
    const isSaved = keepWorkoutReminder(schedule, title);
    services.FacebookManager.event('workoutreminder', {
      from: eventName,
      date: dayTextOf(schedule),
      time: timeTextOf(schedule),
    });
    return isSaved;
  },
  disableWorkoutNotifier: (): Promise<boolean> => save(undefined),
});

import type { NotificationSystem } from '../../../api/records';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { services } from '../../../runtime/services';
import { updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';

/** Such as "Friday 01 January", in the reader's language and digits. */
export function dayTextOf(date: Date): string {
  const locale = direction.isRightToLeft() ? 'ar-EG-u-nu-arab' : 'en-US';
  const part = (options: Intl.DateTimeFormatOptions) => date.toLocaleDateString(locale, options);
  return [part({ weekday: 'long' }), part({ day: '2-digit' }), part({ month: 'long' })].join(' ');
}

/** Such as "09:30 PM". */
export const timeTextOf = (date: Date): string =>
  date.toLocaleTimeString(direction.isRightToLeft() ? 'ar-EG-u-nu-arab' : 'en-US', {
    hour: '2-digit',
    minute: '2-digit',
    hour12: true,
  });

const save = (notification_system: NotificationSystem) =>
  root.dispatch(updateUserInfo({ notification_system }));

/** Reads and keeps when the user wants to be reminded of the next workout. Saving resolves whether it is kept. */
export const useWorkoutNotifier = ({ eventName = 'celebration' }: { eventName?: string } = {}) => ({
  getNextWorkoutTime: () => State.getNotificationSystem()?.next_workout?.schedule,
  setWorkoutNotifier: (schedule: Date): Promise<boolean> => {
    const title = titleOf(State.getNextWorkoutInfo()) || translate('workout.text');
    const next_workout = { schedule, schedule_type: 'date' as const, title };
    const isSaved = save({ ...State.getNotificationSystem(), next_workout });
    services.FacebookManager.event('workoutreminder', {
      from: eventName,
      date: dayTextOf(schedule),
      time: timeTextOf(schedule),
    });
    return isSaved;
  },
  disableWorkoutNotifier: (): Promise<boolean> => {
    const { next_workout: _, ...others } = State.getNotificationSystem() ?? {};
    return save(others);
  },
});

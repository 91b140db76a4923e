import type { ScheduleEntry } from '../../../api/records';
import { State } from '../../../store/state';
import { trainingDaysOf } from '../../../store/state/entries';
import type { SubRecord } from '../../../store/state/program';

export type WeekName = 'current' | 'next';

/** The workout days of the program's current week and of the one after it. */
function workoutsSchedule({ range, workout }: SubRecord) {
  const week = range?.follow?.week;
  const daysOf = (wanted?: number) => trainingDaysOf(workout?.schedule, wanted);
  return { activeWeek: daysOf(week), nextWeek: daysOf(week === undefined ? week : week + 1) };
}

export const isDemoDay = ({ id }: ScheduleEntry): boolean => id === 0;

/** The days in the tab of a week. For members the demo day comes first, until it is hidden. */
export function listedDays(sub: SubRecord, week: WeekName, isDemoHidden: boolean): ScheduleEntry[] {
  const { activeWeek, nextWeek } = workoutsSchedule(sub);
  if (week === 'next') return nextWeek;
  const demoDay = sub.workout?.demoDay;
  return demoDay && !isDemoHidden && State.isPremiumUser() ? [demoDay, ...activeWeek] : activeWeek;
}

/** The weeks that have something to train. */
export function weekTabs(sub: SubRecord): WeekName[] {
  const { activeWeek, nextWeek } = workoutsSchedule(sub);
  return [...(activeWeek.length ? ['current' as const] : []), ...(nextWeek.length ? ['next' as const] : [])];
}

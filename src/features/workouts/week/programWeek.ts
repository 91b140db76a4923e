import type { ScheduleEntry } from '../../../api/records';
import { State } from '../../../store/state';
import { trainingDaysOf } from '../../../store/state/entries';
import type { SubRecord } from '../../../store/state/program';

export type WeekName = 'current' | 'next';

/** The workout days of the program's current week and of the one after it. Undefined without a schedule. */
export function workoutsSchedule({ range, workout }: SubRecord) {
  const week = range?.follow?.week;
  const daysOf = (wanted?: number) =>
    workout?.schedule ? trainingDaysOf(workout.schedule, wanted) : undefined;
  return { activeWeek: daysOf(week), nextWeek: daysOf(week === undefined ? week : week + 1) };
}

export const isDemoDay = ({ id }: ScheduleEntry): boolean => id === 0;

/** The days in the tab of a week. For members the demo day comes first, until it is hidden. */
export function listedDays(sub: SubRecord, week: WeekName, isDemoHidden: boolean): ScheduleEntry[] {
  const { activeWeek = [], nextWeek = [] } = workoutsSchedule(sub);
  if (week === 'next') return nextWeek;
  const demoDay = sub.workout?.demoDay;
  return demoDay && !isDemoHidden && State.isPremiumUser() ? [demoDay, ...activeWeek] : activeWeek;
}

/** The weeks that have something to train. */
export function weekTabs(sub: SubRecord): WeekName[] {
  const { activeWeek, nextWeek } = workoutsSchedule(sub);
  return [
    ...(activeWeek?.length ? ['current' as const] : []),
    ...(nextWeek?.length ? ['next' as const] : []),
  ];
}

/** The program ends with this week. The intro week is never the last one: the member's own program follows. */
export const isLastWeek = ({ range, workout }: SubRecord): boolean =>
  State.isInLastWeek() &&
  !State.isIntroProgram() &&
  !workout?.schedule?.some(({ week }) => week > (range?.follow?.week ?? 0));

/** A week with nothing but rest days counts as finished. */
export const isWeekFinished = (sub: SubRecord): boolean =>
  workoutsSchedule(sub).activeWeek?.every(State.isFinishedDay) ?? false;

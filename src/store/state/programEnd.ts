import type { Position } from '../../api/records';
import { isFinishedDay } from './closing';
import { dayNumberOf, trainingDaysOf } from './entries';
import { calcTodayPerSub, getDefaultSub, isInLastWeek, isIntroProgram } from './program';
import { isDoneToday } from './today';

/** The program ends with this week. The intro week is never the last one: the member's own program follows. */
export function isLastWeek(): boolean {
  const sub = getDefaultSub();
  const { week: current = 0 } = calcTodayPerSub(sub);
  return isInLastWeek() && !isIntroProgram() && !sub.workout?.schedule?.some(({ week }) => week > current);
}

/**
 * Whether all workouts of this week are done; `ending` is one that the user is ending now. A week with nothing but rest
 * days counts as finished.
 */
export function isWeekFinished(ending?: Position): boolean {
  const sub = getDefaultSub();
  const { schedule } = sub.workout ?? {};
  const isDone = (day: Position) =>
    isFinishedDay(day) || (ending !== undefined && dayNumberOf(day) === dayNumberOf(ending));
  return Boolean(schedule) && trainingDaysOf(schedule, calcTodayPerSub(sub).week).every(isDone);
}

/** Whether no workout of the program is left. */
export const isProgramDone = (ending?: Position): boolean => isLastWeek() && isWeekFinished(ending);

/** From the day after the last workout: until then, that one is today's. */
export const isProgramOver = (): boolean => isProgramDone() && !isDoneToday();

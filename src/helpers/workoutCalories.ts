import type { ScheduleEntry, UserInfo } from '../api/records';
import { toEnDigit } from '../i18n';
import { getUserInfo } from '../store/state/user';
import { getInfoOfWorkout } from '../store/state/workoutFigures';
import { type Duration, WORKOUT_ENERGY } from './trainingTargets';

/**
 * The duration by which the calories are calculated, from a text such as "25-40 minutes"; undefined if that has no
 * numbers. Coarser than `durationOf`: short if the upper limit is at most 25 minutes, else long.
 */
function countedDuration(target?: string): Duration | undefined {
  if (!target) return 'long';
  const minutes = toEnDigit(target).match(/\d+/g);
  return minutes ? (Number(minutes[1]) <= 25 ? 'short' : 'long') : undefined;
}

/**
 * The kilocalories for `percentDone` per cent of a workout; 0 if the profile doesn't have the values for it. If length
 * or level are missing, the assumed ones are written into `info`.
 */
export function CALC_WORKOUT_CALORIES(percentDone: number, info: UserInfo): number {
  info.duration ||= countedDuration(info.training_target);
  if (!info.duration) return 0;
  info.level ||= 1;
  const share = WORKOUT_ENERGY[info.duration]?.[info.level - 1];
  const base = Number(info.calories?.bmr) || info.calories?.calories_target;
  // Divided last: otherwise an exact result could come out slightly too high and be rounded up.
  return Math.ceil((Number(base) * share * percentDone) / 10_000) || 0;
}

export const getWorkoutCount = (entry: ScheduleEntry): number => getInfoOfWorkout(entry).numOfWorkouts;

/** The kilocalories of a day's whole workout. */
export const getWorkoutCalories = (entry: ScheduleEntry): number =>
  getWorkoutCount(entry) ? CALC_WORKOUT_CALORIES(100, getUserInfo()) : 0;

import type { ScheduleEntry, UserInfo } from '../api/records';
import { toEnDigit } from '../i18n';
import { getUserInfo } from '../store/state/user';
import { getInfoOfWorkout } from '../store/state/workoutFigures';
import type { Duration } from './trainingTargets';

/** How much of a day's energy a whole workout burns, in per cent, at the levels 1 to 4. */
const SHARES: Record<string, number[]> = {
  short: [7.5, 10, 12.5, 15],
  medium: [15, 20, 25, 30],
  long: [22.5, 30, 37.5, 45],
};

/**
 * What an answer such as "25-40 minutes" is counted as; undefined when it names no minutes. Coarser than what the
 * settings read in it (`durationOf`): only up to 25 minutes are short.
 */
function countedDuration(target?: string): Duration | undefined {
  if (!target) return 'long';
  const minutes = toEnDigit(target).match(/\d+/g);
  return minutes ? (Number(minutes[1]) <= 25 ? 'short' : 'long') : undefined;
}

/**
 * The kilocalories that a share of a workout burns (in per cent), 0 when the profile doesn't tell. Keeps the
 * length and level that it had to assume in the profile.
 */
export function CALC_WORKOUT_CALORIES(percentDone: number, info: UserInfo): number {
  info.duration ||= countedDuration(info.training_target);
  if (!info.duration) return 0;
  info.level ||= 1;
  const share = SHARES[info.duration]?.[info.level - 1];
  const base = Number(info.calories?.bmr) || info.calories?.calories_target;
  // Divided last, or an exact result could come out a hair above and be rounded up.
  return Math.ceil((Number(base) * share * percentDone) / 10_000) || 0;
}

export const getWorkoutCount = (entry: ScheduleEntry): number => getInfoOfWorkout(entry).numOfWorkouts;

/** What the whole day burns. */
export const getWorkoutCalories = (entry: ScheduleEntry): number =>
  getWorkoutCount(entry) ? CALC_WORKOUT_CALORIES(100, getUserInfo()) : 0;

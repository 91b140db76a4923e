import type { ScheduleEntry, SubUserInfo } from '../../../api/records';
import { isInTrack, trainingDaysOf } from '../../../store/state/entries';

export interface PhaseInput {
  currentWeek?: number;
  currentDay?: number;
  schedule?: ScheduleEntry[] | null;
}

export const entryOf = (
  { currentWeek, currentDay, schedule }: PhaseInput,
  weeksLater = 0,
): ScheduleEntry | undefined =>
  schedule?.find(({ week, day }) => week == Number(currentWeek) + weeksLater && day == currentDay);

export interface PhaseProgress {
  phase: string;
  comingPhase: string;
  /** Missing where the program doesn't say how long its phase is. */
  weeks?: { current: number; all: number };
  /** Whole, from 0 to 100. */
  percentage: number;
}

/** How far the user is in the current phase. Its earlier weeks count as done, whatever was trained in them. */
export function phaseProgress(input: PhaseInput & { userTrack?: SubUserInfo['track'] }): PhaseProgress {
  const { currentWeek = 0, schedule, userTrack } = input;
  const entry = entryOf(input);
  const length = Number(entry?.phase_length) || 0;
  const current = currentWeek % length || length;
  const workouts = trainingDaysOf(schedule, currentWeek);
  const done = workouts.filter((day) => isInTrack(userTrack, day)).length;
  // Multiplied first: 29 of 50 are 58 %, not a hair below it.
  const percentage = (((current - 1) * workouts.length + done) * 100) / (length * workouts.length);
  return {
    phase: entry?.phase ?? '',
    comingPhase: entryOf(input, 1)?.phase ?? '',
    weeks: length ? { current, all: length } : undefined,
    percentage: Number.isFinite(percentage) ? Math.min(Math.floor(percentage), 100) : 0,
  };
}

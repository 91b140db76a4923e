import type { ExerciseItem, ScheduleEntry, TrainingMode } from '../../../api/records';
import { runningWorkoutOf } from '../../../store/runningWorkout';
import { State } from '../../../store/state';
import { trainingDaysOf } from '../../../store/state/entries';
import type { SubRecord } from '../../../store/state/program';
import type { WorkoutDetails } from '../../../store/types';

/**
 * The program day that is shown. The demo day has the numbers of a real day, so `isDemoDay` has to be checked as well.
 */
export interface ShownDay {
  day: number;
  week: number;
  isDemoDay: boolean;
}

/** The schedule entry of a day. If there is none: null for a week that has begun, {} for a later one. */
export function entryOfDay(
  sub: SubRecord,
  { day, week, isDemoDay }: ShownDay,
): Partial<ScheduleEntry> | null {
  if (isDemoDay) return State.getSchdEntry(sub, day, week, 'demoDay');
  return State.getSchdEntry(sub, day, week, 'Workout') ?? (hasBegun(sub, week) ? null : {});
}

const hasBegun = ({ range }: SubRecord, week: number): boolean => (range?.follow?.week ?? 0) >= week;

/** The week of the day hasn't begun yet: the day can be read but not started. */
export const isLater = (sub: SubRecord, { week, isDemoDay }: ShownDay): boolean =>
  !isDemoDay && !hasBegun(sub, week);

/** Number of the day within its week, without rest days. */
export const trainingDayNumber = ({ workout }: SubRecord, { day, week }: ShownDay): number =>
  trainingDaysOf(workout?.schedule, week).filter((entry) => entry.day <= day).length;

const EXPLAINED: (TrainingMode | undefined)[] = ['tabata', 'emom', 'superset', 'amrap', 'circuit'];

function hasSets({ gran }: ExerciseItem): boolean {
  const { set = 0, rep = 0 } = State.parseGran(gran);
  return set > 1 && rep > 1;
}

/** The training modes of a day that have an explanation, each once, in the order of the day. */
export function modesOfDay(entry?: Partial<ScheduleEntry> | null, withSets = true): TrainingMode[] {
  const groups = (entry?.sections ?? []).flatMap(({ items }) => items ?? []);
  const modes = groups
    .filter(
      ({ mode, items }) =>
        EXPLAINED.includes(mode) || (withSets && mode === 'single' && items?.some(hasSets)),
    )
    .map(({ mode }) => mode as TrainingMode);
  return [...new Set(modes)];
}

/** The stored state of the running workout, if it belongs to this day. */
export function resumeRecordOf({ day, week, isDemoDay }: ShownDay): WorkoutDetails | undefined {
  return runningWorkoutOf({ currentDay: day, currentWeek: week, isDemoDay });
}

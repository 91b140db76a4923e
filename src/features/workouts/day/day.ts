import type { ExerciseItem, ScheduleEntry, TrainingMode } from '../../../api/records';
import { runningWorkoutOf } from '../../../store/runningWorkout';
import { State } from '../../../store/state';
import { trainingDaysOf } from '../../../store/state/entries';
import type { SubRecord } from '../../../store/state/program';
import type { WorkoutDetails } from '../../../store/types';

/** The day of the program that is shown; the demo day has the numbers of a real one. */
export interface ShownDay {
  day: number;
  week: number;
  isDemoDay: boolean;
}

/** The day's entry: null when a day that is open has none, empty when a later one has none. */
export function entryOfDay(
  sub: SubRecord,
  { day, week, isDemoDay }: ShownDay,
): Partial<ScheduleEntry> | null {
  if (isDemoDay) return State.getSchdEntry(sub, day, week, 'demoDay');
  const entry = State.getSchdEntry(sub, day, week, 'Workout');
  const isOpen = (sub.range?.follow?.week ?? 0) >= week;
  return entry ?? (isOpen ? null : {});
}

/** Its week hasn't begun: it can be read, not trained. */
export const isLater = ({ week, isDemoDay }: ShownDay): boolean => !isDemoDay && week > State.getWeek();

/** Which of its week's workouts it is, as the week counts them: without days of rest. */
export const trainingDayNumber = ({ workout }: SubRecord, { day, week }: ShownDay): number =>
  trainingDaysOf(workout?.schedule, week).filter((entry) => entry.day <= day).length;

const EXPLAINED: (TrainingMode | undefined)[] = ['tabata', 'emom', 'superset', 'amrap', 'circuit'];

function hasSets({ gran }: ExerciseItem): boolean {
  const { set = 0, rep = 0 } = State.parseGran(gran);
  return set > 1 && rep > 1;
}

/** The training modes of a day that have an explainer, each once, in the order of the day. */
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

/** The record from which a workout of this day goes on; one of another day doesn't count. */
export function resumeRecordOf({ day, week, isDemoDay }: ShownDay): WorkoutDetails | undefined {
  return runningWorkoutOf({ currentDay: day, currentWeek: week, isDemoDay });
}

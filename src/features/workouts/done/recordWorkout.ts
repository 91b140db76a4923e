import type { Position } from '../../../api/records';
import { CALC_WORKOUT_CALORIES } from '../../../helpers/workoutCalories';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { recordDone, type WorkoutValues } from '../../../services/doneDay';
import { State } from '../../../store/state';

export const programPosition = (): Position => ({ day: Number(State.getToday()), week: State.getWeek() });

/** What the user did of that day. `onNothing` hears of a day of which nothing was counted, and its exercises. */
export function measureWorkout({ day, week }: Position, onNothing?: (total: number) => void): WorkoutValues {
  const minutes = Math.floor(State.getWorkoutTime().mins || 0);
  let count = runtime.numberOfWorkouts ?? 0;
  let calories = 0;
  try {
    const entry = State.getSchdEntry(State.getDefaultSub(), day, week, 'Workout');
    const total = State.getInfoOfWorkout(entry).numOfWorkouts;
    count = Math.min(count, total);
    if (count <= 0) {
      count = 1;
      onNothing?.(total);
    }
    const percentDone = total && Math.ceil((count / total) * 100);
    calories = CALC_WORKOUT_CALORIES(percentDone, State.getUserInfo());
  } catch (error) {
    // A damaged day is no reason to lose the workout.
    services.SentryManager.logError(error);
  }
  return [minutes, count, calories, 1];
}

/** Reports what the user did of that day, and makes ready for the next workout. */
export function recordWorkout(position: Position): void {
  recordDone(
    measureWorkout(position, (num) => services.FacebookManager.event('metricsworkoutserror', { num })),
  );
  runtime.numberOfWorkouts = 0;
}

import { METRIC_IDS } from '../../../api/metricIds';
import type { Position } from '../../../api/records';
import { CALC_WORKOUT_CALORIES } from '../../../helpers/workoutCalories';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { State } from '../../../store/state';

const { WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS } = METRIC_IDS;

/** Reports what the user did of that day, and makes ready for the next workout. */
export function recordWorkout({ day, week }: Position): void {
  const minutes = Math.floor(State.getWorkoutTime().mins || 0);
  let count = runtime.numberOfWorkouts ?? 0;
  let calories = 0;
  try {
    const entry = State.getSchdEntry(State.getDefaultSub(), day, week, 'Workout');
    const total = State.getInfoOfWorkout(entry).numOfWorkouts;
    count = Math.min(count, total);
    if (count <= 0) {
      count = 1;
      services.FacebookManager.event('metricsworkoutserror', { num: total });
    }
    const percentDone = total && Math.ceil((count / total) * 100);
    calories = CALC_WORKOUT_CALORIES(percentDone, State.getUserInfo());
  } catch (error) {
    // A damaged day is no reason to lose the workout.
    services.SentryManager.logError(error);
  }
  services.metrics
    .updateMetric(
      [WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS],
      [minutes, count, calories, 1],
    )
    .catch((error) => services.SentryManager.logError(error));
  runtime.numberOfWorkouts = 0;
}

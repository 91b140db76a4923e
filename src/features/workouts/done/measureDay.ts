import type { Position } from '../../../api/records';
import { CALC_WORKOUT_CALORIES } from '../../../helpers/workoutCalories';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import type { DoneWorkout } from '../../../store/doneDays';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';

/** What the user has done of that day: everything, unless the player has counted fewer exercises. */
export function measureDay({ day, week }: Position): DoneWorkout {
  const entry = State.getSchdEntry(State.getDefaultSub(), day, week, 'Workout');
  const done = { title: titleOf(entry), dayExercises: 0, exercises: 1, calories: 0 };
  try {
    done.dayExercises = State.getInfoOfTodayWorkout(day, week).numOfWorkouts;
    const total = State.getInfoOfWorkout(entry).numOfWorkouts;
    if (!total) services.FacebookManager.event('metricsworkoutserror', { num: total });
    done.exercises = Math.min(runtime.numberOfWorkouts || total, total) || 1;
    const percentDone = total && Math.ceil((done.exercises / total) * 100);
    done.calories = CALC_WORKOUT_CALORIES(percentDone, State.getUserInfo());
  } catch (error) {
    // A damaged day is no reason to lose the workout.
    services.SentryManager.logError(error);
  }
  return done;
}

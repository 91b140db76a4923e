import { runtime } from '../runtime/values';
import { currentWorkoutDetails } from './actions/setters';
import { root } from './root';
import { getCurrentWorkoutDetails } from './state/runningWorkout';
import type { WorkoutDetails } from './types';

/** Seconds that an app may lose which ends in the middle of a workout. */
const LOST = 5;

type Day = Pick<WorkoutDetails, 'currentDay' | 'currentWeek' | 'isDemoDay'>;

/** What is kept of the running workout of that day. The demo day has the number of a real one. */
export function runningWorkoutOf({ currentDay, currentWeek, isDemoDay }: Day): WorkoutDetails | undefined {
  const record = getCurrentWorkoutDetails();
  const isOwn =
    record?.currentDay === currentDay &&
    record?.currentWeek === currentWeek &&
    Boolean(record?.isDemoDay) === Boolean(isDemoDay);
  return isOwn ? (record ?? undefined) : undefined;
}

/** Its clock and its counter go on from there, or begin. */
export function takeUpWorkout(record?: WorkoutDetails): void {
  runtime.workoutTime = record?.seconds ?? 0;
  runtime.numberOfWorkouts = record?.numberOfWorkouts ?? 0;
}

/** Keeps how far the workout has got, so that it can be resumed when the app has ended. */
export function keepWorkout(place: WorkoutDetails): void {
  const startedAt = runningWorkoutOf(place)?.startedAt ?? Date.now();
  const { workoutTime: seconds, numberOfWorkouts = 0 } = runtime;
  root.dispatch(currentWorkoutDetails({ startedAt, ...place, seconds, numberOfWorkouts }));
}

/** Keeps the time of a workout that stays where it is. */
export function keepWorkoutTime(): void {
  const record = getCurrentWorkoutDetails();
  const seconds = runtime.workoutTime;
  if (record && Math.abs(seconds - (record.seconds ?? 0)) >= LOST)
    root.dispatch(currentWorkoutDetails({ ...record, seconds }));
}

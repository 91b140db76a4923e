import { runtime } from '../runtime/values';
import { currentWorkoutDetails } from './actions/setters';
import { root } from './root';
import { getDefaultSub } from './state/program';
import { getCurrentWorkoutDetails, isDayDone } from './state/runningWorkout';
import type { WorkoutDetails, WorkoutSwap } from './types';

/** Seconds of the workout's time that may be lost if the app ends. */
const LOST = 5;

type Day = Pick<WorkoutDetails, 'currentDay' | 'currentWeek' | 'isDemoDay'>;

/** The record of the running workout if that belongs to this day. The demo day has the numbers of a real day. */
export function runningWorkoutOf({ currentDay, currentWeek, isDemoDay }: Day): WorkoutDetails | undefined {
  const record = getCurrentWorkoutDetails();
  const isOwn =
    record?.currentDay === currentDay &&
    record?.currentWeek === currentWeek &&
    Boolean(record?.isDemoDay) === Boolean(isDemoDay);
  return isOwn ? (record ?? undefined) : undefined;
}

/** Continues the clock and the counter of a saved workout, or resets both. */
export function takeUpWorkout(record?: WorkoutDetails): void {
  runtime.workoutTime = record?.seconds ?? 0;
  runtime.numberOfWorkouts = record?.numberOfWorkouts ?? 0;
}

export function keepWorkout(place: WorkoutDetails): void {
  const own = runningWorkoutOf(place);
  const startedAt = own?.startedAt ?? Date.now();
  const isFirstTime = own ? own.isFirstTime : !place.isDemoDay && !isDayDone(place);
  const { id: subId, program_id: programId } = getDefaultSub();
  const { workoutTime: seconds, numberOfWorkouts = 0 } = runtime;
  const start = { startedAt, isFirstTime, subId, programId, swaps: own?.swaps };
  root.dispatch(currentWorkoutDetails({ ...start, ...place, seconds, numberOfWorkouts }));
}

/** Keeps the swaps that only count for the running workout. */
export function keepWorkoutSwaps(swaps: WorkoutSwap[]): void {
  const record = getCurrentWorkoutDetails();
  if (record) root.dispatch(currentWorkoutDetails({ ...record, swaps }));
}

export function keepWorkoutTime(): void {
  const record = getCurrentWorkoutDetails();
  const seconds = runtime.workoutTime;
  if (record && Math.abs(seconds - (record.seconds ?? 0)) >= LOST)
    root.dispatch(currentWorkoutDetails({ ...record, seconds }));
}

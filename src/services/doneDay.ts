import { METRIC_IDS } from '../api/metricIds';
import type { Position, Sub } from '../api/records';
import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { keptForUser } from '../store/keptForUser';
import { State } from '../store/state';

const { WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS } = METRIC_IDS;

/** Minutes, exercises, calories and 1 for the day. */
export type WorkoutValues = [number, number, number, 1];

interface DoneDay extends Position {
  subId?: Sub['id'];
  /** As long as they aren't recorded. */
  values?: WorkoutValues;
}

/** The day that was reported as done last, until its user is rewarded. */
const due = keptForUser<DoneDay>('doneDay', (kept) => 'day' in kept);

function change(changed: (day?: DoneDay) => DoneDay | undefined): void {
  const { id } = State.getUser();
  if (id !== undefined) void due.change(id, changed);
}

/** Before the day is sent: the app may end before its answer comes, and while the user celebrates. */
export function expectDone(day: DoneDay): void {
  runtime.isDayReported = true;
  change(() => day);
}

export function recordDone(values: WorkoutValues): void {
  services.metrics
    .updateMetric([WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS], values)
    .catch((error) => services.SentryManager.logError(error));
  change((day) => day && { ...day, values: undefined });
}

export const WORKOUT_DONE = { id: 1, quantity: 1 };

export function rewardDone(): void {
  services.ActionHandler.handleAction(WORKOUT_DONE);
  change(() => undefined);
}

/** Once a start has loaded the program: makes up for what an earlier run has left, if the service counts the day. */
export async function settleDoneDay(): Promise<void> {
  const { id } = State.getUser();
  // What this run has reported, it also ends.
  const day = id === undefined || runtime.isDayReported ? undefined : await due.read(id);
  if (!day || State.getUser().id !== id) return;
  const isDone = sameId(State.getDefaultSub().id, day.subId) && State.isFinishedDay(day);
  if (isDone && day.values) recordDone(day.values);
  if (isDone) rewardDone();
  else change(() => undefined);
}

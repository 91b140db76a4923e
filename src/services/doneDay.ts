import { ACTION_IDS } from '../api/actionIds';
import { METRIC_IDS } from '../api/metricIds';
import { dayOf } from '../platform/dates';
import { nameOfPage } from '../platform/otherPages';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { currentWorkoutDetails } from '../store/actions';
import { type DayOutcome, showDoneDays, subFollow } from '../store/actions/dayReport';
import { later } from '../store/actions/protocol';
import {
  changeDoneDays,
  type DoneDay,
  isBeingEnded,
  isPartStored,
  isSameWorkout,
  readDoneDays,
} from '../store/doneDays';
import { recordTogether } from '../store/recordTogether';
import { root } from '../store/root';
import { takeUpWorkout } from '../store/runningWorkout';
import { State } from '../store/state';
import { isTrainingElsewhere } from '../store/workoutElsewhere';
import { saveUserLoggingSets } from './loggedSets';
import { sendWaiting } from './waiting';

const { WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS } = METRIC_IDS;

export const WORKOUT_DONE = { id: ACTION_IDS.WORKOUT, quantity: 1 };

/** Milliseconds. By then the program has moved on to the next day, and the screens that end this one are closed. */
const BEFORE_SHOWN = 500;

const without = (days: DoneDay[], day: DoneDay) => days.filter((one) => !isSameWorkout(one, day));

export function changeDay(day: DoneDay, part: Partial<DoneDay>): Promise<void> {
  if (isBeingEnded(day)) runtime.endingDay = { ...day, ...runtime.endingDay, ...part };
  return changeDoneDays(day.user, (days) =>
    days.map((one) => (isSameWorkout(one, day) ? { ...one, ...part } : one)),
  );
}

/**
 * Removes the day as the running workout. If the app ended between the two writes, the entry in the done days counts.
 */
export function forgetRunning(day: DoneDay): void {
  if (isSameWorkout(State.getCurrentWorkoutDetails(), day)) root.dispatch(currentWorkoutDetails(null));
}

const isStored = async (day: DoneDay): Promise<boolean> =>
  (await readDoneDays(day.user)).some((one) => isSameWorkout(one, day));

/**
 * Moves the workout from the running one to the done days. It can't be resumed any more, and is reported even if the
 * app ends now.
 */
export async function endWorkout(day: DoneDay): Promise<void> {
  runtime.endingDay = day;
  await changeDoneDays(day.user, (days) => [...without(days, day), { ...day, page: nameOfPage() }]);
  // Only if it was stored, and not refused meanwhile: otherwise the running workout is the only copy.
  if ((await isStored(day)) && runtime.endingDay === day) forgetRunning(day);
}

/** After a refusal by the service the workout runs again and can be ended once more, also after a restart. */
export async function reopenWorkout(day: DoneDay): Promise<void> {
  // `isInHand` keeps `sendWaiting` from sending the day meanwhile. If the user ends the day again before this is
  // finished, `endingDay` is another object.
  const reopened = isBeingEnded(day) ? { ...day, isInHand: true } : undefined;
  if (reopened) runtime.endingDay = reopened;
  if (day.place) root.dispatch(currentWorkoutDetails({ ...day.place, seconds: day.seconds }));
  await root.flush();
  const isEndedAgain = () => isBeingEnded(day) && runtime.endingDay !== reopened;
  await changeDoneDays(day.user, (days) => (isEndedAgain() ? days : without(days, day)));
  if (runtime.endingDay === reopened) runtime.endingDay = undefined;
}

/** Returns whether the day counts as done. It does without an answer, too: the report is then sent again. */
export function takeOutcome(day: DoneDay, outcome: DayOutcome): boolean {
  if (outcome === 'refused') void reopenWorkout(day);
  // The user has left. The day is dealt with at their next sign-in.
  if (outcome === 'dropped' && isBeingEnded(day)) runtime.endingDay = undefined;
  if (outcome === 'refused' || outcome === 'dropped') return false;
  if (outcome === 'accepted') void saveUserLoggingSets();
  forgetRunning(day);
  takeUpWorkout();
  void changeDay(day, { isInHand: undefined, reportedOn: outcome === 'accepted' ? dayOf() : undefined });
  if (outcome === 'unanswered') later(BEFORE_SHOWN, () => void root.dispatch(showDoneDays()));
  return true;
}

export function record(day: DoneDay): void {
  const { seconds, workout, endedAt: at } = day;
  if (!workout) return;
  const values = [Math.floor(seconds / 60), workout.exercises, workout.calories, 1];
  recordTogether(() => {
    const ids = [WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS];
    void services.metrics.updateMetric(ids, values, true, { at });
    void changeDay(day, { workout: undefined });
  });
}

/** Records the workout that has just ended, and returns it for the celebration. */
export function recordDone(): DoneDay | undefined {
  const day = runtime.endingDay;
  if (day) record(day);
  return day;
}

export async function reward(day: DoneDay): Promise<void> {
  // A user who has left gets the reward at the next sign-in.
  const hasLeft = () => State.getUser().id !== day.user;
  if (hasLeft()) return;
  await changeDay(day, { rewardsBefore: State.getUserActionCount(WORKOUT_DONE.id) });
  // A full phone couldn't tell later that the day is rewarded, and would do it again and again. So that waits for room.
  if (!(await isPartStored(day, 'rewardsBefore')) || hasLeft()) return;
  await recordTogether(() => {
    services.ActionHandler.handleAction(WORKOUT_DONE);
    return changeDay(day, { isRewarded: true });
  });
}

/** Called when the celebration is closed. */
export function rewardDone(): void {
  const day = runtime.endingDay;
  if (day)
    void reward(day).then(() => {
      if (isBeingEnded(day)) runtime.endingDay = undefined;
    });
  // The service has refused the day meanwhile. The workout earns its points all the same.
  else services.ActionHandler.handleAction(WORKOUT_DONE);
}

/** For a day that a full phone hasn't stored. Unless the service accepts it, it stays the running workout. */
async function sendUnstored(day: DoneDay): Promise<void> {
  if ((await root.dispatch(subFollow(day))) !== 'accepted') return;
  forgetRunning(day);
  record(day);
  await reward(day);
}

/** The feedback question was left without an answer: sends the day without feedback. */
export async function leaveQuestion(): Promise<void> {
  const day = runtime.endingDay;
  if (day && State.getUser().id === day.user && !(await isStored(day))) await sendUnstored(day);
  if (!day || isBeingEnded(day)) runtime.endingDay = undefined;
  void sendWaiting('doneDays');
}

/**
 * If the day still waits for a connection, stores the next workout's reminder, to be sent with the day. On this phone it
 * counts at once. Returns whether it did.
 */
export function keepReminder(schedule: Date): boolean {
  const day = runtime.endingDay;
  if (!day || day.isInHand || day.reportedOn) return false;
  void changeDay(day, { reminder: State.workoutReminderAt(schedule, day) }).then(() =>
    services.CloudMessagingManager.reBuildNotificationSystem(State.getNotificationSystem() ?? {}),
  );
  return true;
}

/**
 * Whether to ask about a workout that was running when the app ended. One that had just been ended doesn't count, nor
 * does one that the user has put off since this start of the app.
 */
export async function isInterrupted(): Promise<boolean> {
  const running = State.getCurrentWorkoutDetails();
  const { id } = State.getUser();
  if (!running || !Object.keys(running).length || isSameWorkout(running, runtime.laterWorkout)) return false;
  // It goes on in another tab.
  if (await isTrainingElsewhere()) return false;
  const ended = id === undefined ? [] : await readDoneDays(id);
  const day = ended.find((one) => isSameWorkout(one, running));
  if (day) forgetRunning(day);
  return !day;
}

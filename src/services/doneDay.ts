import { ACTION_IDS } from '../api/actionIds';
import { METRIC_IDS } from '../api/metricIds';
import { translate } from '../i18n';
import { dayOf } from '../platform/dates';
import { nameOfPage } from '../platform/otherPages';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { currentWorkoutDetails } from '../store/actions';
import { type DayOutcome, showDoneDays } from '../store/actions/dayReport';
import { later } from '../store/actions/protocol';
import { changeDoneDays, type DoneDay, isBeingEnded, isSameWorkout, readDoneDays } from '../store/doneDays';
import { recordTogether } from '../store/recordTogether';
import { root } from '../store/root';
import { takeUpWorkout } from '../store/runningWorkout';
import { State } from '../store/state';
import { saveUserLoggingSets } from './loggedSets';
import { sendWaiting } from './waiting';

const { WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS } = METRIC_IDS;

export const WORKOUT_DONE = { id: ACTION_IDS.WORKOUT, quantity: 1 };

/** The program's position has moved on by then, and the screens that end the day are gone. */
const BEFORE_SHOWN = 500;

const without = (days: DoneDay[], day: DoneDay) => days.filter((one) => !isSameWorkout(one, day));

export function changeDay(day: DoneDay, part: Partial<DoneDay>): Promise<void> {
  if (isBeingEnded(day)) runtime.endingDay = { ...day, ...runtime.endingDay, ...part };
  return changeDoneDays(day.user, (days) =>
    days.map((one) => (isSameWorkout(one, day) ? { ...one, ...part } : one)),
  );
}

/** It stands in one place at a time; where the app ends between two writes, this one counts. */
export function forgetRunning(day: DoneDay): void {
  if (isSameWorkout(State.getCurrentWorkoutDetails(), day)) root.dispatch(currentWorkoutDetails(null));
}

/** The workout is over: from now on it stands here, whatever becomes of the app, and can't be resumed. */
export async function endWorkout(day: DoneDay): Promise<void> {
  runtime.endingDay = day;
  await changeDoneDays(day.user, (days) => [...without(days, day), { ...day, page: nameOfPage() }]);
  // A phone that can't keep it here goes on keeping it there; so does a day that was refused meanwhile.
  const isKept = (await readDoneDays(day.user)).some((one) => isSameWorkout(one, day));
  if (isKept && runtime.endingDay === day) forgetRunning(day);
}

/** The service has said no: the workout runs again and can be ended once more, also after a restart. */
export async function reopenWorkout(day: DoneDay): Promise<void> {
  // Until it is back nobody sends it. Whoever ends it again meanwhile ends it anew.
  const reopened = isBeingEnded(day) ? { ...day, isAsked: true } : undefined;
  if (reopened) runtime.endingDay = reopened;
  if (day.place) root.dispatch(currentWorkoutDetails({ ...day.place, seconds: day.seconds }));
  await root.flush();
  const isEndedAgain = () => isBeingEnded(day) && runtime.endingDay !== reopened;
  await changeDoneDays(day.user, (days) => (isEndedAgain() ? days : without(days, day)));
  if (runtime.endingDay === reopened) runtime.endingDay = undefined;
}

/** What has become of its report. Resolves whether the day counts as done. */
export function takeOutcome(day: DoneDay, outcome: DayOutcome): boolean {
  if (outcome === 'refused') void reopenWorkout(day);
  // Its user finds it again.
  if (outcome === 'dropped' && isBeingEnded(day)) runtime.endingDay = undefined;
  if (outcome === 'refused' || outcome === 'dropped') return false;
  if (outcome === 'accepted') void saveUserLoggingSets();
  forgetRunning(day);
  takeUpWorkout();
  void changeDay(day, { isAsked: undefined, reportedOn: outcome === 'accepted' ? dayOf() : undefined });
  if (outcome === 'unanswered') later(BEFORE_SHOWN, () => void root.dispatch(showDoneDays()));
  return true;
}

export function record(day: DoneDay): void {
  const { seconds, workout, endedAt: at } = day;
  if (!workout) return;
  const values = [Math.floor(seconds / 60), workout.exercises, workout.calories, 1];
  recordTogether(() => {
    services.metrics
      .updateMetric([WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS], values, true, { at })
      // What the service hasn't taken waits.
      .catch(() => undefined);
    void changeDay(day, { workout: undefined });
  });
}

/** Records what the user did, and tells what there is to celebrate. */
export function recordDone(): DoneDay | undefined {
  const day = runtime.endingDay;
  if (day) record(day);
  return day;
}

export async function reward(day: DoneDay): Promise<void> {
  // Whoever has left gets it on coming back.
  const hasLeft = () => State.getUser().id !== day.user;
  if (hasLeft()) return;
  await changeDay(day, { rewardsBefore: State.getUserActionCount(WORKOUT_DONE.id) });
  if (hasLeft()) return;
  await recordTogether(() => {
    services.ActionHandler.handleAction(WORKOUT_DONE);
    return changeDay(day, { isRewarded: true });
  });
}

/** The celebration is over. */
export function rewardDone(): void {
  const day = runtime.endingDay;
  if (day)
    void reward(day).then(() => {
      if (isBeingEnded(day)) runtime.endingDay = undefined;
    });
  // The service has refused it meanwhile.
  else services.ActionHandler.handleAction(WORKOUT_DONE);
}

/** Nobody is left to tell how it was: the day goes without that. */
export function leaveQuestion(): void {
  runtime.endingDay = undefined;
  void sendWaiting('doneDays');
}

/** For the next workout, if the day waits for the line: then it goes with that. Tells whether it does. */
export function keepReminder(schedule: Date): boolean {
  const day = runtime.endingDay;
  if (!day || day.isAsked || day.reportedOn) return false;
  const title = State.getReminderTitle(schedule, day) || translate('workout.text');
  void changeDay(day, { reminder: { schedule, schedule_type: 'date', title } });
  return true;
}

/** Whether a workout was running when the app ended: not one that had just ended, too. */
export async function isInterrupted(): Promise<boolean> {
  const running = State.getCurrentWorkoutDetails();
  const { id } = State.getUser();
  if (!running || !Object.keys(running).length) return false;
  const ended = id === undefined ? [] : await readDoneDays(id);
  const day = ended.find((one) => isSameWorkout(one, running));
  if (day) forgetRunning(day);
  return !day;
}

import { API } from '../api/API';
import { ACTION_IDS } from '../api/actionIds';
import type { FollowAnswer } from '../api/endPoints/ProgramCalls';
import { METRIC_IDS } from '../api/metricIds';
import type { ProfileAnswer } from '../api/records';
import { isKeptInVain } from '../api/refusals';
import { translate } from '../i18n';
import { dayOf } from '../platform/dates';
import { HttpFailure } from '../platform/http';
import { nameOfPage } from '../platform/otherPages';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { currentWorkoutDetails, loadSubs, saveReminders, updateUserInfo } from '../store/actions';
import { type DayOutcome, followLate, sendDay, showDoneDays } from '../store/actions/dayReport';
import { isPassing, isUnanswered, later } from '../store/actions/protocol';
import { countWithWaiting } from '../store/actions/waitingEfforts';
import {
  changeDoneDays,
  type DoneDay,
  hasArrived,
  isBeingEnded,
  isOfProgram,
  isSameWorkout,
  isWaiting,
  readDoneDays,
  readOwnDays,
  trackOf,
} from '../store/doneDays';
import { errorText } from '../store/errorText';
import { reasonWords } from '../store/failureWords';
import { root } from '../store/root';
import { takeUpWorkout } from '../store/runningWorkout';
import { State } from '../store/state';
import { isInTrack, trainingDaysOf } from '../store/state/entries';
import { rememberUser } from '../store/state/rememberUser';
import { sendWaiting } from './waiting';

const { WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS } = METRIC_IDS;

export const WORKOUT_DONE = { id: ACTION_IDS.WORKOUT, quantity: 1 };

/** The program's position has moved on by then, and the screens that end the day are gone. */
const BEFORE_SHOWN = 500;

const without = (days: DoneDay[], day: DoneDay) => days.filter((one) => !isSameWorkout(one, day));

function change(day: DoneDay, part: Partial<DoneDay>): Promise<void> {
  if (isBeingEnded(day)) runtime.endingDay = { ...day, ...runtime.endingDay, ...part };
  return changeDoneDays(day.user, (days) =>
    days.map((one) => (isSameWorkout(one, day) ? { ...one, ...part } : one)),
  );
}

/** It stands in one place at a time; where the app ends between two writes, this one counts. */
function forgetRunning(day: DoneDay): void {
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
async function reopenWorkout(day: DoneDay): Promise<void> {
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
  forgetRunning(day);
  takeUpWorkout();
  void change(day, { isAsked: undefined, reportedOn: outcome === 'accepted' ? dayOf() : undefined });
  if (outcome === 'unanswered') later(BEFORE_SHOWN, () => void root.dispatch(showDoneDays()));
  return true;
}

function record(day: DoneDay): void {
  const { seconds, workout, endedAt: at } = day;
  if (!workout) return;
  const values = [Math.floor(seconds / 60), workout.exercises, workout.calories, 1];
  services.metrics
    .updateMetric([WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS], values, true, { at })
    // What the service hasn't taken waits.
    .catch(() => undefined);
  void change(day, { workout: undefined });
}

/** Records what the user did, and tells what there is to celebrate. */
export function recordDone(): DoneDay | undefined {
  const day = runtime.endingDay;
  if (day) record(day);
  return day;
}

async function reward(day: DoneDay): Promise<void> {
  // Whoever has left gets it on coming back.
  const hasLeft = () => State.getUser().id !== day.user;
  if (hasLeft()) return;
  await change(day, { rewardsBefore: State.getUserActionCount(WORKOUT_DONE.id) });
  if (hasLeft()) return;
  services.ActionHandler.handleAction(WORKOUT_DONE);
  await change(day, { isRewarded: true });
}

/** Whether an app has booked its points that ended before it could note that. */
async function isBooked({ user, rewardsBefore }: DoneDay): Promise<boolean> {
  if (rewardsBefore === undefined) return false;
  // In this order: what no longer waits has arrived.
  const waiting = await countWithWaiting(user, WORKOUT_DONE.id);
  const { gameinfo } = await API.endPoints.GetProfile(dayOf(), false);
  return Math.max(waiting, Number(gameinfo?.actions?.[WORKOUT_DONE.id]) || 0) > rewardsBefore;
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
  void change(day, { reminder: { schedule, schedule_type: 'date', title } });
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

/** The service won't ever have it: its user reads why, and the day is open again. What was trained stays counted. */
async function refuse(day: DoneDay, reason: unknown): Promise<void> {
  // One that was never celebrated can be ended again.
  const isOpen = day.workout && !State.getCurrentWorkoutDetails();
  await reopenWorkout(isOpen ? day : { ...day, place: undefined });
  if (!day.isChallenge) root.dispatch({ type: 'REOPEN_DAY', date: day.date });
  services.alert(translate('workout.late.refused'), reasonWords(errorText(reason)));
  await root.dispatch(loadSubs(false, false, 'home'));
}

/** What the service has said to a day whose answer was lost: the points for a full week hang on it. */
function lostAnswer(day: DoneDay, profile: ProfileAnswer): FollowAnswer {
  const track = trackOf(day, profile);
  const workouts = trainingDaysOf(State.getDefaultSub().workout?.schedule, day.week);
  const isFull = workouts.every((entry) => isInTrack(track, entry));
  // This phone may have had the answer, or another one that has ended the day as well.
  const streaks = [
    State.getUserActionCount(ACTION_IDS.WORKOUT_STREAK),
    Number(profile.gameinfo?.actions?.[ACTION_IDS.WORKOUT_STREAK]) || 0,
  ];
  return { workout_streak: isFull && Math.max(...streaks) === day.streaksBefore ? 1 : 0 };
}

async function report(day: DoneDay, profile: ProfileAnswer, isSameUser: () => boolean): Promise<void> {
  const isGone =
    !day.isChallenge && profile.subs?.length && !profile.subs.some((sub) => isOfProgram(day, sub));
  let answer: FollowAnswer = {};
  try {
    // In another program the day would close one that nobody has trained.
    if (!isGone) answer = hasArrived(day, profile) ? lostAnswer(day, profile) : await sendDay(day);
  } catch (reason) {
    if (!isSameUser()) return;
    // On a dead line the others would wait in vain, too.
    if (isUnanswered(reason)) throw reason;
    const mayGoAgain = isPassing(reason) && !isKeptInVain(reason, day.endedAt);
    return mayGoAgain ? undefined : refuse(day, API.endPoints.GetErrorData(reason));
  }
  await change(day, { isAsked: undefined, reportedOn: dayOf() });
  if (!isSameUser()) return;
  // The new program's day is still to do.
  if (isGone) root.dispatch({ type: 'REOPEN_DAY', date: day.date });
  else root.dispatch(followLate(answer, day));
  const { reminder } = day;
  if (reminder?.schedule && new Date(reminder.schedule).getTime() > Date.now())
    void root.dispatch(saveReminders({ next_workout: reminder }, updateUserInfo));
}

async function reportAll(days: DoneDay[], isSameUser: () => boolean): Promise<void> {
  if (!days.length) return;
  // Also where the line is still dead.
  await root.dispatch(showDoneDays());
  const profile = await API.endPoints.GetProfile(dayOf(), false);
  for (const day of days) if (isSameUser()) await report(day, profile, isSameUser);
}

/** Its celebration has begun: without a line, too, only the reward can be missing. */
const isRecorded = ({ workout, isChallenge }: DoneDay): boolean => !workout && !isChallenge;

/**
 * Makes up for what an earlier run has left, or a dead line: days that the service lacks are sent, oldest first, and
 * each is recorded and rewarded that wasn't yet.
 */
export async function settleDoneDays(): Promise<void> {
  const { id } = State.getUser();
  if (id === undefined || !State.IsLoggedIn()) return;
  const isSameUser = rememberUser();
  const days = await readOwnDays(id);
  // The app may have ended before it could forget them.
  for (const day of days) if (!isBeingEnded(day)) forgetRunning(day);
  // The next start or connection tries again.
  await reportAll(days.filter(isWaiting), isSameUser).catch((reason) => {
    if (reason instanceof Error && !(reason instanceof HttpFailure)) services.SentryManager.logError(reason);
  });
  const isDue = (day: DoneDay) => Boolean(day.reportedOn) || isRecorded(day);
  const left = (await readOwnDays(id)).filter((day) => isDue(day) && !isBeingEnded(day));
  for (const day of left) {
    if (!isSameUser()) return;
    record(day);
    if (day.isRewarded) continue;
    // Unknown on a dead line: then the next start or connection tells.
    const isKnown = await isBooked(day).catch(() => undefined);
    if (isKnown) await change(day, { isRewarded: true });
    if (isKnown === false && isSameUser()) await reward(day);
  }
}

import { API } from '../api/API';
import type { FollowAnswer } from '../api/endPoints/ProgramCalls';
import { METRIC_IDS } from '../api/metricIds';
import type { ProfileAnswer } from '../api/records';
import { translate } from '../i18n';
import { dayOf } from '../platform/dates';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { CurrentWorkoutDetails, loadSubs, saveReminders, updateUserInfo } from '../store/actions';
import { CHALLENGE_DAY, type DayOutcome, followLate, showDoneDays } from '../store/actions/dayDone';
import { isRefusal, isUnanswered, later } from '../store/actions/protocol';
import {
  changeDoneDays,
  type DoneDay,
  hasArrived,
  isBeingEnded,
  isOfProgram,
  isSameWorkout,
  isWaiting,
  readDoneDays,
} from '../store/doneDays';
import { errorText } from '../store/errorText';
import { reasonWords } from '../store/failureWords';
import { root } from '../store/root';
import { takeUpWorkout } from '../store/runningWorkout';
import { State } from '../store/state';
import { rememberUser } from '../store/state/rememberUser';

const { WORKOUT_TIME, WORKOUT_COUNT, CALORIES_WORKOUT, WORKOUT_DAYS } = METRIC_IDS;

export const WORKOUT_DONE = { id: 1, quantity: 1 };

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
  if (isSameWorkout(State.getCurrentWorkoutDetails(), day)) root.dispatch(CurrentWorkoutDetails(null));
}

/** The workout is over: from now on it stands here, whatever becomes of the app, and can't be resumed. */
export async function endWorkout(day: DoneDay): Promise<void> {
  runtime.endingDay = day;
  await changeDoneDays(day.user, (days) => [...without(days, day), day]);
  // A phone that can't keep it here goes on keeping it there; so does a day that was refused meanwhile.
  const isKept = (await readDoneDays(day.user)).some((one) => isSameWorkout(one, day));
  if (isKept && isBeingEnded(day)) forgetRunning(day);
}

/** The service has said no: the workout runs again and can be ended once more, also after a restart. */
async function reopenWorkout(day: DoneDay): Promise<void> {
  if (isBeingEnded(day)) runtime.endingDay = undefined;
  if (day.place) root.dispatch(CurrentWorkoutDetails({ ...day.place, seconds: day.seconds }));
  await root.flush();
  await changeDoneDays(day.user, (days) => without(days, day));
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
    .catch((error) => services.SentryManager.logError(error));
  void change(day, { workout: undefined });
}

/** Records what the user did, and tells what there is to celebrate. */
export function recordDone(): DoneDay | undefined {
  const day = runtime.endingDay;
  if (day) record(day);
  return day;
}

function reward(day?: DoneDay): void {
  services.ActionHandler.handleAction(WORKOUT_DONE);
  if (day) void change(day, { isRewarded: true });
}

/** The celebration is over. */
export function rewardDone(): void {
  const day = runtime.endingDay;
  // Whoever has left gets it on coming back.
  if (!day || day.user === State.getUser().id) reward(day);
  runtime.endingDay = undefined;
}

/** Nobody is left to tell how it was: the day goes without that. */
export function leaveQuestion(): void {
  runtime.endingDay = undefined;
  void settleDoneDays();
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

async function send(day: DoneDay): Promise<FollowAnswer> {
  const { subId, programId, isChallenge, feedback = null, seconds } = day;
  const type = isChallenge ? CHALLENGE_DAY : 1;
  return API.SubFollow(subId, programId, day.day, day.week, type, feedback, 1, seconds);
}

async function report(day: DoneDay, profile: ProfileAnswer, isSameUser: () => boolean): Promise<void> {
  const isGone =
    !day.isChallenge && profile.subs?.length && !profile.subs.some((sub) => isOfProgram(day, sub));
  let answer: FollowAnswer = {};
  try {
    // In another program the day would close one that nobody has trained.
    if (!isGone && !hasArrived(day, profile)) answer = await send(day);
  } catch (reason) {
    if (!isSameUser()) return;
    if (isRefusal(reason)) return refuse(day, reason);
    // On a dead line the others would wait in vain, too.
    if (isUnanswered(reason)) throw reason;
    return;
  }
  await change(day, { isAsked: undefined, reportedOn: dayOf() });
  if (!isSameUser()) return;
  if (!isGone) root.dispatch(followLate(answer, day));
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

async function settle(): Promise<void> {
  const { id } = State.getUser();
  if (id === undefined || !State.IsLoggedIn()) return;
  const isSameUser = rememberUser();
  // The next start or connection tries again.
  await reportAll((await readDoneDays(id)).filter(isWaiting), isSameUser).catch(() => undefined);
  for (const day of await readDoneDays(id)) {
    if (!isSameUser() || isBeingEnded(day) || !(day.reportedOn || isRecorded(day))) continue;
    record(day);
    if (!day.isRewarded) reward(day);
  }
}

let current: { user: unknown; end: Promise<void> } | undefined;

/**
 * Makes up for what an earlier run has left, or a dead line: days that the service lacks are sent, oldest first, and
 * each is recorded and rewarded that wasn't yet. Never rejects.
 */
export function settleDoneDays(): Promise<void> {
  const user = State.getAC();
  if (current?.user !== user) {
    const end = settle().finally(() => {
      if (current?.end === end) current = undefined;
    });
    current = { user, end };
  }
  return current.end;
}

import { API } from '../api/API';
import { ACTION_IDS } from '../api/actionIds';
import type { FollowAnswer } from '../api/endPoints/ProgramCalls';
import type { ProfileAnswer } from '../api/records';
import { isKeptInVain } from '../api/refusals';
import { translate } from '../i18n';
import { dayOf } from '../platform/dates';
import { HttpFailure } from '../platform/http';
import { services } from '../runtime/services';
import { loadSubs, saveReminders, updateUserInfo } from '../store/actions';
import { followLate, sendDay, showDoneDays } from '../store/actions/dayReport';
import { isPassing, isUnanswered } from '../store/actions/protocol';
import { countWithWaiting } from '../store/actions/waitingEfforts';
import {
  type DoneDay,
  hasArrived,
  isBeingEnded,
  isOfProgram,
  isWaiting,
  readOwnDays,
  trackOf,
} from '../store/doneDays';
import { errorText } from '../store/errorText';
import { reasonWords } from '../store/failureWords';
import { recordTogether } from '../store/recordTogether';
import { root } from '../store/root';
import { State } from '../store/state';
import { isInTrack, trainingDaysOf } from '../store/state/entries';
import { rememberUser } from '../store/state/rememberUser';
import { changeDay, forgetRunning, record, reopenWorkout, reward, WORKOUT_DONE } from './doneDay';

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
  await recordTogether(() => {
    if (isSameUser()) {
      // The new program's day is still to do.
      if (isGone) root.dispatch({ type: 'REOPEN_DAY', date: day.date });
      else root.dispatch(followLate(answer, day));
    }
    return changeDay(day, { isAsked: undefined, reportedOn: dayOf() });
  });
  if (!isSameUser()) return;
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

/** Whether an app has booked its points that ended before it could note that. */
async function isBooked({ user, rewardsBefore }: DoneDay): Promise<boolean> {
  if (rewardsBefore === undefined) return false;
  // In this order: what no longer waits has arrived.
  const waiting = await countWithWaiting(user, WORKOUT_DONE.id);
  const { gameinfo } = await API.endPoints.GetProfile(dayOf(), false);
  return Math.max(waiting, Number(gameinfo?.actions?.[WORKOUT_DONE.id]) || 0) > rewardsBefore;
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
    if (isKnown) await changeDay(day, { isRewarded: true });
    if (isKnown === false && isSameUser()) await reward(day);
  }
}

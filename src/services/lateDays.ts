import { API } from '../api/API';
import { ACTION_IDS } from '../api/actionIds';
import type { FollowAnswer } from '../api/endPoints/ProgramCalls';
import type { ProfileAnswer, Sub } from '../api/records';
import { isKeptInVain } from '../api/refusals';
import { translate } from '../i18n';
import { dayOf } from '../platform/dates';
import { HttpFailure } from '../platform/http';
import { services } from '../runtime/services';
import { loadSubs, saveReminders, updateUserInfo } from '../store/actions';
import { followLate, sendDay, showDoneDays } from '../store/actions/dayReport';
import { isReporting } from '../store/actions/effortReports';
import { isPassing, isUnanswered } from '../store/actions/protocol';
import { countWithWaiting } from '../store/actions/waitingEfforts';
import { type DoneDay, hasArrived, isBeingEnded, isWaiting, programOf, readOwnDays } from '../store/doneDays';
import { errorText } from '../store/errorText';
import { reasonWords } from '../store/failureWords';
import { recordTogether } from '../store/recordTogether';
import { root } from '../store/root';
import { State } from '../store/state';
import { isInTrack, trainingDaysOf } from '../store/state/entries';
import { rememberUser } from '../store/state/rememberUser';
import { changeDay, forgetRunning, record, reopenWorkout, reward, WORKOUT_DONE } from './doneDay';

/**
 * The service has refused the day for good: tells the user why and opens the day again. What was trained still counts.
 */
async function refuse(day: DoneDay, reason: unknown): Promise<void> {
  // Only a day that was never celebrated goes back to being the running workout.
  const isOpen = day.workout && !State.getCurrentWorkoutDetails();
  await reopenWorkout(isOpen ? day : { ...day, place: undefined });
  if (!day.isChallenge) root.dispatch({ type: 'REOPEN_DAY', date: day.date });
  services.alert(translate('workout.late.refused'), reasonWords(errorText(reason)));
  await root.dispatch(loadSubs(false, false, 'home'));
}

/**
 * Rebuilds the answer to a report whose answer was lost: whether the day completed its week and earned the points for
 * that.
 */
function lostAnswer(day: DoneDay, { gameinfo }: ProfileAnswer, sub?: Sub): FollowAnswer {
  const workouts = trainingDaysOf(sub?.workout?.schedule, day.week);
  const isFull = workouts.length > 0 && workouts.every((entry) => isInTrack(sub?.user_info?.track, entry));
  // These points may be booked already, by this phone or by another one that ended the same day.
  const streaks = [
    State.getUserActionCount(ACTION_IDS.WORKOUT_STREAK),
    Number(gameinfo?.actions?.[ACTION_IDS.WORKOUT_STREAK]) || 0,
  ];
  return { workout_streak: isFull && Math.max(...streaks) === day.streaksBefore ? 1 : 0 };
}

async function report(day: DoneDay, profile: ProfileAnswer, isSameUser: () => boolean): Promise<void> {
  const sub = programOf(day, profile);
  const isGone = !day.isChallenge && !sub && profile.subs?.length;
  // A guest's day, and the new account still waits for its program.
  if (!day.isChallenge && !sub && !isGone && day.subId == null) return;
  let answer: FollowAnswer = {};
  try {
    // The user has another program now, in which the report would close a day that the user hasn't trained.
    if (!isGone)
      answer = hasArrived(day, profile)
        ? lostAnswer(day, profile, sub)
        : await sendDay({ ...day, subId: day.subId ?? sub?.id ?? null });
  } catch (reason) {
    if (!isSameUser()) return;
    // Without a connection the others would fail as well.
    if (isUnanswered(reason)) throw reason;
    const mayGoAgain = isPassing(reason) && !isKeptInVain(reason, day.endedAt);
    return mayGoAgain ? undefined : refuse(day, API.endPoints.GetErrorData(reason));
  }
  await recordTogether(() => {
    if (isSameUser()) {
      // In the new program that day is still open.
      if (isGone) root.dispatch({ type: 'REOPEN_DAY', date: day.date });
      else root.dispatch(followLate(answer, day));
    }
    return changeDay(day, { isInHand: undefined, reportedOn: dayOf() });
  });
  if (!isSameUser()) return;
  const { reminder } = day;
  if (reminder?.schedule && new Date(reminder.schedule).getTime() > Date.now())
    void root.dispatch(saveReminders({ next_workout: reminder }, updateUserInfo));
}

async function reportAll(days: DoneDay[], isSameUser: () => boolean): Promise<void> {
  if (!days.length) return;
  // Before the request, which fails without a connection.
  await root.dispatch(showDoneDays());
  const profile = await API.endPoints.GetProfile(dayOf(), false);
  for (const day of days) if (isSameUser()) await report(day, profile, isSameUser);
}

/** Whether the points were booked before the app ended, without a note of it. */
async function isBooked({ user, rewardsBefore }: DoneDay): Promise<boolean | undefined> {
  if (rewardsBefore === undefined) return false;
  // It may be this day's reward that is on its way: a full phone doesn't list it among the waiting efforts.
  if (isReporting()) return undefined;
  // In this order: an effort that has stopped waiting in between is in the profile.
  const waiting = await countWithWaiting(user, WORKOUT_DONE.id);
  const { gameinfo } = await API.endPoints.GetProfile(dayOf(), false);
  return Math.max(waiting, Number(gameinfo?.actions?.[WORKOUT_DONE.id]) || 0) > rewardsBefore;
}

/**
 * Once the celebration has begun, only the reward can be missing, and it doesn't have to wait until the day is
 * reported.
 */
const isRecorded = ({ workout, isChallenge }: DoneDay): boolean => !workout && !isChallenge;

/**
 * Finishes the days that an earlier run or a lost connection has left: reports those that the service lacks, oldest
 * first, then records and rewards where that is missing.
 */
export async function settleDoneDays(): Promise<void> {
  const { id } = State.getUser();
  if (id === undefined || !State.IsLoggedIn()) return;
  const isSameUser = rememberUser();
  const days = await readOwnDays(id);
  // The app may have ended between the two writes of `endWorkout`.
  for (const day of days) if (!isBeingEnded(day)) forgetRunning(day);
  // Tried again at the next start or connection.
  await reportAll(days.filter(isWaiting), isSameUser).catch((reason) => {
    if (reason instanceof Error && !(reason instanceof HttpFailure)) services.SentryManager.logError(reason);
  });
  const isDue = (day: DoneDay) => Boolean(day.reportedOn) || isRecorded(day);
  const left = (await readOwnDays(id)).filter((day) => isDue(day) && !isBeingEnded(day));
  for (const day of left) {
    if (!isSameUser()) return;
    record(day);
    if (day.isRewarded) continue;
    // Undefined without a connection or during a report: decided at the next start or connection.
    const isKnown = await isBooked(day).catch(() => undefined);
    if (isKnown) await changeDay(day, { isRewarded: true });
    if (isKnown === false && isSameUser()) await reward(day);
  }
}

import { API } from '../../api/API';
import type { FollowAnswer } from '../../api/endPoints/ProgramCalls';
import { saveUserLoggingSets } from '../../api/metricsClient';
import type { DayFeedback, Position, ProfileAnswer, Sub } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { HttpFailure } from '../../platform/http';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { addDoneDays, type DoneDay } from '../doneDays';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Action, Deferred, Dispatch } from '../types';
import { SubMatchAndChange } from './matching';
import { noteProgramChange } from './programChanges';
import { SubUpdateInfo } from './programEdits';
import { GetWorkouts } from './programParts';
import { later, request, showPopup } from './protocol';

/** `type` of a day of a quick-workout challenge; program days have 1. */
export const CHALLENGE_DAY = 8;
/** The effort of a week whose workouts are all done. */
export const WORKOUT_STREAK = 5;

export interface DayReport extends Position {
  /** None for a challenge day; without one, a program day belongs to the present program. */
  sub_id?: number | null;
  /** For a challenge day: the challenge. */
  program_id: number;
  type?: number;
  feedback?: DayFeedback | null;
  /** 2 for a rest day. */
  day_type?: number;
  workout_time?: number;
  /** The local day on which it is closed. */
  date?: string;
  /** Yesterday's workout is closed late. */
  restCase?: boolean;
}

/** "unanswered": it may have arrived or not. "dropped": its user has left. */
export type DayOutcome = 'accepted' | 'refused' | 'unanswered' | 'dropped';

/** Reports a finished day and brings up to date what depends on it. The user reads why the service refuses it. */
export const SubFollow =
  ({ type = 1, ...report }: DayReport): Deferred<Promise<DayOutcome>> =>
  async (dispatch) => {
    // Nobody waits in vain for an answer that can't come.
    if (!State.getNetworkState().isConnected) return 'unanswered';
    const { program_id, day, week, feedback = null, day_type = 1, workout_time } = report;
    dispatch({ type: 'Busy' });
    const isProgramDay = type !== CHALLENGE_DAY;
    const own = report.sub_id || State.getDefaultSub().id || runtime.currentSubId;
    const sub_id = isProgramDay ? (own ?? null) : null;
    if (isProgramDay) dispatch({ type: 'LastFollowDate', lastFollowDate: null });

    let outcome: DayOutcome = 'dropped';
    await request(dispatch, {
      call: () => API.SubFollow(sub_id, program_id, day, week, type, feedback, day_type, workout_time),
      onSuccess: (answer) => {
        outcome = 'accepted';
        noteProgramChange();
        dispatch({ type: 'RefreshAll' });
        if (isProgramDay) {
          dispatch({ type: 'SubFollow', sub_id, data: { day, week, ...answer } });
          followUp(dispatch, answer, report);
        } else {
          dispatch({ type: 'ChallengeSubFollow', data: { sub_id, program_id, day, week, ...answer } });
          dispatch({ type: 'RefreshAll' });
        }
        const { logs = {} } = State.getWorkoutsRecordsState();
        if (Object.keys(logs).length) saveUserLoggingSets(logs);
      },
      onFailure: (reason) => {
        // An answer without sense comes from something on the way: it tells no more than none.
        const isAnswered = reason instanceof HttpFailure && reason.response !== undefined;
        outcome = isAnswered ? 'refused' : 'unanswered';
        if (outcome === 'unanswered') dispatch({ type: 'RefreshAll' });
        else showPopup(dispatch)(API.endPoints.GetErrorData(reason));
      },
    });
    return outcome;
  };

/** Shows the days as done that the service hasn't heard of yet. */
export const showDoneDays = (): Deferred<Promise<void>> => async (dispatch) => {
  const sub = State.getDefaultSub();
  const { currentChallenges } = State.getFwsState();
  const subs = sub.id === undefined ? [] : [{ ...sub } as Sub];
  const program: Pick<ProfileAnswer, 'subs' | 'challenges'> = { subs, challenges: currentChallenges };
  const days = await addDoneDays(program);
  // A load that came in between has shown them itself.
  if (!days.length || State.getDefaultSub() !== sub) return;
  if (subs.length) dispatch({ type: 'UpdateSub', data: subs[0] });
  dispatch({ type: 'SET_CURRENT_CHALLENGES', data: program.challenges });
  for (const { isChallenge, date, day, week } of days) {
    if (!isChallenge) dispatch({ type: 'ENDED_DAYS', date, day, week });
  }
};

/** What follows from a program day that the service has only now. */
export const followLate =
  (answer: FollowAnswer, day: DoneDay): Deferred<void> =>
  (dispatch) => {
    noteProgramChange();
    if (!day.isChallenge) followUp(dispatch, answer, day, true);
  };

function followUp(
  dispatch: Dispatch,
  answer: FollowAnswer,
  { day, week, restCase, date = dayOf() }: Pick<DayReport, 'day' | 'week' | 'restCase' | 'date'>,
  isLate = false,
): void {
  const endsIntroWeek = week === 1 && State.isEndOfWeek({ day, week });
  // Members are asked for a rating after any day, others after every second one.
  const asksNow = State.isPremiumUser() || day % 2 === 0;
  if (!isLate) {
    dispatch({ type: 'ShowRate', data: State.canUserRate() && asksNow });
    dispatch({ type: 'USER_STARTED_WORKOUT', date: null });
  }
  if (endsIntroWeek && State.isIntroProgram()) dispatch({ type: 'ORIENTATION_WEEK_END', data: true });
  if (day === 2) dispatch({ type: 'SHOW_NUTR_POPUP', showNutrPopup: true });
  if (answer.workout_streak === 1) {
    services.ActionHandler.handleAction({ id: WORKOUT_STREAK, quantity: 1 });
  }

  // The loader stays until the reload ends it; only then does the calendar hear of the closed day.
  if (!isLate) dispatch({ type: 'Busy' });
  const closeDay: Action = restCase
    ? { type: 'LastFollowDate', lastFollowDate: 'REST_CASE' }
    : { type: 'ENDED_DAYS', date, day, week };
  dispatch(SubUpdateInfo({ nextRestDays: State.getRestDaysCountAfterDay(day, week) }));
  later(500, async () => {
    if (endsIntroWeek && State.isIntroProgram()) {
      const isSameUser = rememberUser();
      const inputs = { ...State.getWorkoutInfoFromUserInfo(), orient_status: 'finished' as const };
      if ((await dispatch(SubMatchAndChange(inputs, true, false))) || !isSameUser()) return;
      // There is no own program to celebrate yet: the finished week offers it again.
      dispatch({ type: 'ORIENTATION_WEEK_END', data: false });
    }
    dispatch(GetWorkouts(3, closeDay));
  });
}

import { API } from '../../api/API';
import type { FollowAnswer } from '../../api/endPoints/ProgramCalls';
import { saveUserLoggingSets } from '../../api/metricsClient';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { resetWorkoutStopWatchTime } from '../globalActions';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Action, Deferred, Dispatch } from '../types';
import { SubMatchAndChange } from './matching';
import { noteProgramChange } from './programChanges';
import { SubUpdateInfo } from './programEdits';
import { GetWorkouts } from './programParts';
import { later, request, showPopup } from './protocol';

/** `type` of a day of a quick-workout challenge; program days have 1. */
const CHALLENGE_DAY = 8;
const WORKOUT_STREAK = 5;

export interface DayFeedback {
  dailyworkoutevaluation: number;
  level: number;
}

/**
 * Reports a finished day and brings up to date what depends on it. For a challenge day `sub_id` is null and
 * `program_id` the challenge. `day_type` is 2 for a rest day. `restCase`: yesterday's workout was closed late.
 */
export const SubFollow =
  (
    sub_id: number | null | undefined,
    program_id: number,
    day: number,
    week: number,
    type: number,
    _navigation?: unknown,
    feedback: DayFeedback | null = null,
    day_type = 1,
    restCase = false,
  ): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: 'Busy' });
    const isProgramDay = type !== CHALLENGE_DAY;
    const subId = isProgramDay ? sub_id || State.getDefaultSub().id || runtime.currentSubId : sub_id;
    if (isProgramDay) dispatch({ type: 'LastFollowDate', lastFollowDate: null });

    return request(dispatch, {
      call: () => API.SubFollow(subId ?? null, program_id, day, week, type, feedback, day_type),
      onSuccess: (answer) => {
        // A refused day keeps its time for the next attempt.
        resetWorkoutStopWatchTime();
        noteProgramChange();
        dispatch({ type: 'RefreshAll' });
        if (isProgramDay) {
          dispatch({ type: 'SubFollow', sub_id: subId ?? null, data: { day, week, ...answer } });
          followUp(dispatch, answer, { day, week, restCase });
        } else {
          dispatch({ type: 'ChallengeSubFollow', data: { sub_id, program_id, day, week, ...answer } });
          dispatch({ type: 'RefreshAll' });
        }
        const { logs = {} } = State.getWorkoutsRecordsState();
        if (Object.keys(logs).length) saveUserLoggingSets(logs);
      },
      onFailure: showPopup(dispatch),
    });
  };

export const SubFollow_async = SubFollow;
export const subFollow = SubFollow;
export const async_subFollow = SubFollow;

function followUp(
  dispatch: Dispatch,
  answer: FollowAnswer,
  { day, week, restCase }: { day: number; week: number; restCase: boolean },
): void {
  const endsIntroWeek = week === 1 && State.isEndOfWeek({ day, week });
  // Members are asked for a rating after any day, others after every second one.
  const asksNow = State.isPremiumUser() || day % 2 === 0;
  dispatch({ type: 'ShowRate', data: State.canUserRate() && asksNow });
  dispatch({ type: 'USER_STARTED_WORKOUT', date: null });
  if (endsIntroWeek && State.isIntroProgram()) dispatch({ type: 'ORIENTATION_WEEK_END', data: true });
  if (day === 2) dispatch({ type: 'SHOW_NUTR_POPUP', showNutrPopup: true });
  if (answer.workout_streak === 1) {
    services.ActionHandler.handleAction({ id: WORKOUT_STREAK, quantity: 1 });
  }

  // The loader stays until the reload ends it; only then does the calendar hear of the closed day.
  dispatch({ type: 'Busy' });
  const closeDay: Action = restCase
    ? { type: 'LastFollowDate', lastFollowDate: 'REST_CASE' }
    : { type: 'ENDED_DAYS', date: State.getLastSelectedDay().date, day, week };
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

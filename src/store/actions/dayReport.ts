import { API } from '../../api/API';
import { ACTION_IDS } from '../../api/actionIds';
import type { FollowAnswer } from '../../api/endPoints/ProgramCalls';
import type { ProfileAnswer, Sub } from '../../api/records';
import { isOfMoment } from '../../api/refusals';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { addDoneDays, type DoneDay } from '../doneDays';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred, Dispatch } from '../types';
import { rebuildProgram } from './matching';
import { noteProgramChange } from './programChanges';
import { subUpdateInfo } from './programEdits';
import { getWorkouts } from './programParts';
import { later, request, showPopup } from './protocol';

/** "unanswered": the report has to be sent again, but may have arrived. "dropped": the user has left. */
export type DayOutcome = 'accepted' | 'refused' | 'unanswered' | 'dropped';

const PROGRAM_DAY = 1;
const CHALLENGE_DAY = 8;

export function sendDay({ subId, programId, day, week, isChallenge, feedback = null, seconds }: DoneDay) {
  const type = isChallenge ? CHALLENGE_DAY : PROGRAM_DAY;
  return API.SubFollow(subId, programId, day, week, type, feedback, seconds);
}

/** Reports a finished day and updates what depends on it. If the service refuses the day, the user is told why. */
export const subFollow =
  (done: DoneDay): Deferred<Promise<DayOutcome>> =>
  async (dispatch) => {
    // Without a connection, nobody should wait for an answer.
    if (!State.getNetworkState().isConnected) return 'unanswered';
    const { day, week, programId: program_id, isChallenge } = done;
    dispatch({ type: 'Busy' });
    const own = done.subId || State.getDefaultSub().id || runtime.currentSubId;
    const sub_id = isChallenge ? null : (own ?? null);
    if (!isChallenge) dispatch({ type: 'LastFollowDate', lastFollowDate: null });

    let outcome: DayOutcome = 'dropped';
    await request(dispatch, {
      call: () => sendDay({ ...done, subId: sub_id }),
      onSuccess: (answer) => {
        outcome = 'accepted';
        noteProgramChange();
        dispatch({ type: 'RefreshAll' });
        if (isChallenge) {
          dispatch({ type: 'ChallengeSubFollow', data: { sub_id, program_id, day, week, ...answer } });
          dispatch({ type: 'RefreshAll' });
        } else {
          dispatch({ type: 'SubFollow', sub_id, data: { day, week, ...answer } });
          followUp(dispatch, answer, done);
        }
      },
      onFailure: (reason) => {
        outcome = isOfMoment(reason) ? 'unanswered' : 'refused';
        if (outcome === 'unanswered') dispatch({ type: 'RefreshAll' });
        else showPopup(dispatch)(API.endPoints.GetErrorData(reason));
      },
    });
    return outcome;
  };

/** Shows finished days as done that the service doesn't have yet. */
export const showDoneDays = (): Deferred<Promise<void>> => async (dispatch) => {
  const sub = State.getDefaultSub();
  const { currentChallenges } = State.getFwsState();
  const subs = sub.id === undefined ? [] : [{ ...sub } as Sub];
  const program: Pick<ProfileAnswer, 'subs' | 'challenges'> = { subs, challenges: currentChallenges };
  const days = await addDoneDays(program);
  // The program was loaded anew meanwhile, and shows them already.
  if (!days.length || State.getDefaultSub() !== sub) return;
  if (subs.length) dispatch({ type: 'UpdateSub', data: subs[0] });
  dispatch({ type: 'SET_CURRENT_CHALLENGES', data: program.challenges });
  for (const { isChallenge, date, day, week } of days) {
    if (!isChallenge) dispatch({ type: 'ENDED_DAYS', date, day, week });
  }
};

/** Updates what depends on a program day that reached the service late. */
export const followLate =
  (answer: FollowAnswer, day: DoneDay): Deferred<void> =>
  (dispatch) => {
    noteProgramChange();
    if (!day.isChallenge) followUp(dispatch, answer, day, true);
  };

function followUp(dispatch: Dispatch, answer: FollowAnswer, done: DoneDay, isLate = false): void {
  const { day, week, date } = done;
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
    services.ActionHandler.handleAction({ id: ACTION_IDS.WORKOUT_STREAK, quantity: 1 });
  }

  // The reload ends the loader, and only then is the day closed in the calendar.
  if (!isLate) dispatch({ type: 'Busy' });
  dispatch(subUpdateInfo({ nextRestDays: State.getRestDaysCountAfterDay(day, week) }));
  later(500, async () => {
    if (endsIntroWeek && State.isIntroProgram()) {
      const isSameUser = rememberUser();
      const inputs = { ...State.getWorkoutInfoFromUserInfo(), orient_status: 'finished' as const };
      // If the service refuses the member's own program now, the finished week offers it again.
      if ((await dispatch(rebuildProgram(inputs, true))) || !isSameUser()) return;
    }
    dispatch(getWorkouts(3, { type: 'ENDED_DAYS', date, day, week }));
  });
}

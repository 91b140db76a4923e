import { API } from '../../api/API';
import type { SubUserInfo } from '../../api/records';
import { runtime } from '../../runtime/values';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred, Dispatch } from '../types';
import { isMarked, setMark } from './marks';
import { noteProgramChange } from './programChanges';
import { loadSubs } from './programLoad';
import { isRefusal, request, showPopup } from './protocol';

/** Saves the swapped days of the program. After a failure `startWorkoutSwap` stays "START". */
export const subUpdateInfo =
  (info: SubUserInfo): Deferred<Promise<boolean>> =>
  (dispatch) => {
    dispatch({ type: 'START_WORKOUT_SWAP', data: 'START' });
    return request(dispatch, {
      call: () => API.SubUpdateInfo(State.getDefaultSub().id ?? runtime.currentSubId, info),
      onSuccess: () => {
        noteProgramChange();
        void dispatch(loadSubs(false, false, 'swap', false));
      },
    });
  };

const currentWeek = () => State.getDefaultSub().range?.follow?.week;

/**
 * The request names no week, so sending it twice would skip one. If the stored program may be older than the last move,
 * it is reloaded first.
 */
async function moveOnce(dispatch: Dispatch): Promise<boolean> {
  const { id: sub_id, program } = State.getDefaultSub();
  const reload = () => dispatch(loadSubs(true, false, 'movenextweek'));
  const isMoved = isMarked('isWeekMoved');
  if (isMoved || isMarked('isWeekMoveLost')) {
    const week = currentWeek();
    if (!(await reload())) return false;
    if (isMoved || currentWeek() !== week) return true;
  }
  return request(dispatch, {
    async call() {
      const shown = currentWeek();
      const isSameUser = rememberUser();
      const { range } = await API.GetWorkouts();
      // The move would carry the token of whoever has signed in meanwhile.
      if (!isSameUser()) return;
      // The user may have moved on with another device.
      if (shown && range?.follow && range.follow.week > shown) return;
      await API.moveToNextWeek({ sub_id, program_id: program?.id, feedback: null });
    },
    onSuccess: () => {
      noteProgramChange();
      setMark(dispatch, 'isWeekMoved', true);
      void reload();
    },
    onFailure: (reason) => {
      if (!isRefusal(reason)) {
        noteProgramChange();
        setMark(dispatch, 'isWeekMoveLost', true);
        // Any later load may bring another week.
        setMark(dispatch, 'isServerScheduleDue', true);
      }
      showPopup(dispatch)(reason);
    },
  });
}

let running: { token: string; outcome: Promise<boolean> } | undefined;

/** Moves the program to its next week. Impatient presses count as one. */
export const moveToNextWeek = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const token = State.getAC();
  if (running?.token === token) return running.outcome;
  const own = { token, outcome: moveOnce(dispatch) };
  running = own;
  await own.outcome;
  if (running === own) running = undefined;
  return own.outcome;
};

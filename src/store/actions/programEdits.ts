import { API } from '../../api/API';
import type { SubUserInfo } from '../../api/records';
import { runtime } from '../../runtime/values';
import { State } from '../state';
import type { Deferred } from '../types';
import { loadSubs, Subs } from './programLoad';
import { request, showPopup } from './protocol';
import { isMoveUnseen, noteMove } from './weekMove';

/** Saves the swapped days of the program. A failure leaves `startWorkoutSwap` at "START". */
export const SubUpdateInfo =
  (info: SubUserInfo): Deferred<Promise<boolean>> =>
  (dispatch) => {
    dispatch({ type: 'START_WORKOUT_SWAP', data: 'START' });
    return request(dispatch, {
      call: () => API.SubUpdateInfo(State.getDefaultSub().id ?? runtime.currentSubId, info),
      onSuccess: () => dispatch(Subs(10, false, false, false, 'swap')),
    });
  };

let running: { token: string; outcome: Promise<boolean> } | undefined;

/**
 * Goes on to the program's next week. The request names no week, so a second one would skip a week: as long
 * as the stored program may still be the one from before the move, the user only gets a reload.
 */
export const moveToNextWeek =
  (
    sub_id = State.getDefaultSub().id,
    program_id = State.getDefaultSub().program?.id,
    feedback: unknown = null,
  ): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const token = State.getAC();
    if (running?.token === token) return running.outcome;
    const reload = () => dispatch(loadSubs(true, false, 'movenextweek'));
    if (isMoveUnseen()) {
      reload();
      return true;
    }

    const outcome = request(dispatch, {
      call: () => API.moveToNextWeek({ sub_id, program_id, feedback }),
      onSuccess: () => {
        noteMove(dispatch);
        reload();
      },
      onFailure: showPopup(dispatch),
    });
    const own = { token, outcome };
    running = own;
    await outcome;
    if (running === own) running = undefined;
    return outcome;
  };

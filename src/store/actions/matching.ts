import { API } from '../../api/API';
import type { UserInfo } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred } from '../types';
import { isInProfile, sendOrAsk } from './lostAnswers';
import { setMark } from './marks';
import { dropMeals } from './newMeals';
import { noteProgramChange } from './programChanges';
import { loadSubs } from './programLoad';
import {
  GENERAL_ERROR,
  isRefusal,
  NO_CONNECTION,
  NO_PROGRAM,
  request,
  showError,
  whyFailed,
} from './protocol';
import { refreshProfile } from './refreshProfile';
import { resetSingleStateValue } from './setters';

/** Loads the trainers that fit the answers of the quiz. */
export const trainers =
  (answers: object): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call: () => API.Trainers(answers),
      onSuccess: (data) => dispatch({ type: 'Trainers', data }),
      onFailure: () =>
        dispatch({ type: 'GlobalMessage', data: { title: GENERAL_ERROR, body: NO_CONNECTION } }),
    });

/** Finds the program that fits, with its trainer. */
export const programMatch =
  (payload: UserInfo): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call: () => API.ProgramMatch(payload),
      onSuccess: (program) => {
        dispatch({ type: 'PremiumProgram', data: program });
        dispatch({ type: 'Trainers', data: [program.trainer] });
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });

const WEEK = [1, 2, 3, 4, 5, 6, 7];

/**
 * Whether the service has rebuilt the program although no answer came: then the program, or one of the changed fields,
 * is new.
 */
async function isCarriedOut(sent: UserInfo, before: UserInfo, oldProgram?: number): Promise<boolean> {
  const [{ info = {} }, { program_id }] = await Promise.all([API.UserMe(), API.GetWorkouts()]);
  if (program_id && program_id !== oldProgram) return true;
  // `weekDays` is stored in several forms, so it can't be compared.
  const { weekDays: _, ...answers } = sent;
  return isInProfile(answers, before, info) === true;
}

/**
 * Loads a rebuilt program. `clearNut` also asks for new meals; `keep` takes the points too and empties the calendar.
 */
export const loadRebuilt =
  (clearNut = false, keep = false): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const isSameUser = rememberUser();
    dispatch({ type: 'Busy' });
    if (clearNut)
      await dropMeals(dispatch, {
        retries: 1,
        // Only the meals have failed; the new program counts.
        onFailure: () =>
          services.alert(services.translate('failure.error'), services.translate('failure.mealsKept')),
      });
    return isSameUser() && dispatch(loadSubs(keep, keep, 'matchandchange', false));
  };

/** Has the server rebuild the program. Missing fields are added to `info` itself. */
export const rebuildProgram = (info: UserInfo, reload = false): Deferred<Promise<boolean>> => {
  // Read now, because the program may be another one when this is dispatched.
  const before = { ...State.getUserInfo() };
  info.weekDays = WEEK.slice(0, info.days ?? WEEK.length);
  if (!('orient_status' in info)) info.orient_status = before.orient_status;
  const oldProgram = State.getDefaultSub().program?.id;

  return (dispatch) => {
    const noteChange = () => {
      noteProgramChange();
      setMark(dispatch, 'isRebuildDue', true);
      // Any later load may bring the new days.
      setMark(dispatch, 'isServerScheduleDue', true);
    };
    return request(dispatch, {
      busy: 'Busy',
      call: () =>
        sendOrAsk<unknown>(
          () => API.SubMatchAndChange(info),
          async () => {
            noteChange();
            return (await isCarriedOut(info, before, oldProgram)) || undefined;
          },
        ),
      onSuccess: () => {
        noteChange();
        dispatch({ type: 'SubMatchAndChange', subMatchAndChangeStatus: true });
        if (reload) void dispatch(loadRebuilt());
      },
      onFailure: (reason) => {
        showError(dispatch, whyFailed(reason, NO_PROGRAM))(reason);
        // The program may have been rebuilt all the same.
        if (!isRefusal(reason)) void dispatch(refreshProfile());
      },
    });
  };
};

/**
 * Like `rebuildProgram`, but the ended days are cleared at once, since they belong to the old program. If the rebuild
 * fails, they come back.
 */
export const subMatchAndChange =
  (info: UserInfo, reload = false): Deferred<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { endedDays, lastFollowDate } = getState().appState;
    const isSameUser = rememberUser();
    const outcome = dispatch(rebuildProgram(info, reload));
    dispatch({ type: 'LastFollowDate', lastFollowDate: 'REST_CASE' });
    const isRebuilt = await outcome;
    if (!isRebuilt && isSameUser()) {
      dispatch(resetSingleStateValue('endedDays', endedDays));
      dispatch(resetSingleStateValue('lastFollowDate', lastFollowDate));
    }
    return isRebuilt;
  };

/** Like `subMatchAndChange`, for screens that don't show the store's error: a failure appears as a message. */
export const rematch =
  (info: UserInfo): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const isMatched = await dispatch(subMatchAndChange(info, true));
    if (!isMatched && State.getError()) dispatch({ type: 'GlobalMessage', data: State.getError() });
    return isMatched;
  };

import { API } from '../../api/API';
import type { UserInfo } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Deferred } from '../types';
import { noteProgramChange } from './programChanges';
import { Subs } from './programLoad';
import { GENERAL_ERROR, NO_CONNECTION, NO_PROGRAM, request, showError } from './protocol';
import { resetSingleStateValue } from './setters';

/** The trainers that fit the answers of the quiz. */
export const Trainers =
  (answers: object): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call: () => API.Trainers(answers),
      onSuccess: (data) => dispatch({ type: 'Trainers', data }),
      onFailure: () =>
        dispatch({ type: 'GlobalMessage', data: { title: GENERAL_ERROR, body: NO_CONNECTION } }),
    });
export const trainers = Trainers;

/** The program that fits, with its trainer. */
export const ProgramMatch =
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
export const programMatch = ProgramMatch;

const WEEK = [1, 2, 3, 4, 5, 6, 7];

/**
 * Has the server rebuild the program from changed inputs; the given record is completed. `keep` reloads with
 * the points and an empty calendar.
 */
export const SubMatchAndChange = (
  info: UserInfo,
  reload = false,
  clearNut = false,
  keep = false,
): Deferred<Promise<boolean>> => {
  // Read now: by the time of the dispatch the program may be another one.
  info.weekDays = WEEK.slice(0, info.days ?? WEEK.length);
  if (!('orient_status' in info)) info.orient_status = State.getUserInfo().orient_status;
  const oldProgram = State.getDefaultSub().program?.id;

  return (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call: () => API.SubMatchAndChange(info),
      onSuccess: (program) => {
        noteProgramChange();
        if (oldProgram && program.id) {
          dispatch({ type: 'toolTipHint', payload: program.id !== oldProgram });
        }
        dispatch({ type: 'SubMatchAndChange', subMatchAndChangeStatus: true });
        if (!reload) return;
        if (!clearNut) {
          dispatch({ type: 'Busy' });
          dispatch(Subs(10, keep, keep, false, 'matchandchange'));
          return;
        }
        const load = () => dispatch(Subs(10, false, false, false, 'matchandchange'));
        request(dispatch, {
          busy: 'Busy',
          call: () => API.ClearNutCache(),
          onSuccess: load,
          // The new program stands all the same.
          onFailure: () => {
            void load();
            services.alert(services.translate('failure.error'), services.translate('failure.mealsKept'));
          },
        });
      },
      onFailure: showError(dispatch, NO_PROGRAM),
    });
};

/**
 * The same, and the ended days are gone at once: they belong to the old program. They come back when the server
 * keeps that one.
 */
export const subMatchAndChange =
  (info: UserInfo, reload = false, clearNut = false, keep = false): Deferred<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { endedDays, lastFollowDate } = getState().appState;
    const isSameUser = rememberUser();
    const outcome = dispatch(SubMatchAndChange(info, reload, clearNut, keep));
    dispatch({ type: 'LastFollowDate', lastFollowDate: 'REST_CASE' });
    const isRebuilt = await outcome;
    if (!isRebuilt && isSameUser()) {
      dispatch(resetSingleStateValue('endedDays', endedDays));
      dispatch(resetSingleStateValue('lastFollowDate', lastFollowDate));
    }
    return isRebuilt;
  };

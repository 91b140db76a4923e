import { dayOf } from '../../platform/dates';
import { State } from '../state';
import type { Deferred } from '../types';
import { updateUserInfo } from './userInfo';

/** "assign" draws today's quick workout, anything else takes it back. */
export const assignRandomFW =
  (mode: string, tools: string, muscle: string): Deferred<Promise<boolean>> =>
  (dispatch) => {
    // The draw may fall on the one that was finished last: it is to be done again.
    if (mode === 'assign') dispatch({ type: 'SET_LAST_FINISHED_RANDOM_FW' });
    const randomFW =
      mode === 'assign'
        ? { id: State.getRandomFastWorkout(tools, muscle), endAt: `${dayOf()} 23:59:59` }
        : {};
    return dispatch(updateUserInfo({ randomFW }));
  };

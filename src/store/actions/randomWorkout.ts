import { dayOf } from '../../platform/dates';
import { State } from '../state';
import type { Deferred } from '../types';
import { updateUserInfo } from './userInfo';

/** "assign" picks today's quick workout at random; any other mode removes it. */
export const assignRandomFW =
  (mode: string, tools: string, muscle: string): Deferred<Promise<boolean>> =>
  (dispatch) => {
    // The workout that was finished last may be picked again, and then isn't finished.
    if (mode === 'assign') dispatch({ type: 'SET_LAST_FINISHED_RANDOM_FW' });
    const randomFW =
      mode === 'assign'
        ? { id: State.getRandomFastWorkout(tools, muscle), endAt: `${dayOf()} 23:59:59` }
        : {};
    return dispatch(updateUserInfo({ randomFW }));
  };

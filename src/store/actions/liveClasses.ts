import { API } from '../../api/API';
import type { LiveClass } from '../../api/records';
import { State } from '../state';
import type { Deferred } from '../types';
import { rebuildLiveClassessNotifications } from './liveClassReminders';
import { GENERAL_ERROR, request, showError } from './protocol';

type ClassId = LiveClass['id'];

const realDay = ({ actual_day, day }: LiveClass): number => (actual_day || day) ?? 0;

/** Changes the classes in place to what the screens expect. */
function prepare(sessions: LiveClass[]): void {
  for (const session of sessions) {
    // A class that is offered all day comes once per day, always with the same id.
    if (session.allDay === true) session.id = `${session.id}#class-day-${realDay(session)}`;
  }
  const [first, second] = sessions;
  if (second) first.extra_days = Math.max(0, (second.day ?? 0) - (first.day ?? 0) - 1);
  else if (first) first.extra_days = 7 - realDay(first);
}

/** Loads the live and recorded classes if there are none yet or `reload` is set. */
export const getLiveClasses =
  (reload = false, premium = false, showBusy = true): Deferred<Promise<boolean>> =>
  async (dispatch) => {
    const stored = State.getLiveClasses();
    if (!reload && stored) {
      dispatch({ type: 'SET_LIVE_CLASSES', data: stored });
      dispatch({ type: 'RefreshAll' });
      return true;
    }
    dispatch({ type: 'SET_LIVE_CLASSES', data: {} });
    return request(dispatch, {
      busy: reload && !showBusy ? 'SilentBusy' : 'Busy',
      call: () => API.GetLiveClasses(),
      onSuccess: (answer) => {
        if (reload) {
          if (!answer.sessions) throw new Error('The answer lacks the classes');
          prepare(answer.sessions);
          rebuildLiveClassessNotifications(answer, premium);
          dispatch({ type: 'RESET_CLASSES_STATUS' });
        }
        dispatch({ type: 'SET_LIVE_CLASSES', data: answer });
        dispatch({ type: 'RefreshAll' });
      },
      onFailure: showError(dispatch, GENERAL_ERROR),
    });
  };

export const subscribeToSession =
  (sessionId: ClassId): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      busy: 'Busy',
      call: () => API.SubscribeToSession(sessionId),
      onSuccess: () => dispatch({ type: 'RefreshAll' }),
      onFailure: showError(dispatch, GENERAL_ERROR),
    });

export const setClassLabelStatus =
  (id: ClassId, status: string): Deferred =>
  (dispatch) => {
    dispatch({
      type: status === 'ended' ? 'SET_ENDED_CLASSES' : 'SET_CLASS_LABEL_STATUS',
      data: { id, status },
    });
    return dispatch({ type: 'RefreshAll' });
  };

export const setClassReminder =
  (id: ClassId, date: string): Deferred =>
  (dispatch) => {
    dispatch({ type: 'SET_CLASS_REMINDER', data: { id, date } });
    return dispatch({ type: 'RefreshAll' });
  };

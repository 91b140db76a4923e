import { State } from '../state';
import type { AppState, Dispatch } from '../types';

/** What is still to be done about the program. The store keeps it, since the app may end before it is done. */
type Mark = 'isMetricsRefreshDue' | 'isServerScheduleDue' | 'isWeekMoved';

export const isMarked = (mark: Mark): boolean => Boolean(State.getAppState()[mark]);

export function setMark<Name extends Mark>(dispatch: Dispatch, key: Name, resetValue: AppState[Name]): void {
  if (State.getAppState()[key] !== resetValue) {
    dispatch({ type: 'RESET_STATE_VALUE', data: { key, resetValue } });
  }
}

import { State } from '../state';
import type { Dispatch } from '../types';

/** What is still to be done about program and profile. It is stored, since the app may end before. */
type Mark =
  | 'isMealDropDue'
  | 'isMealPlanDue'
  | 'isMetricsRefreshDue'
  | 'isProfileDue'
  | 'isRebuildDue'
  | 'isServerScheduleDue'
  | 'isWeekMoved'
  | 'isWeekMoveLost';

export const isMarked = (mark: Mark): boolean => Boolean(State.getAppState()[mark]);

export function setMark(dispatch: Dispatch, mark: Mark, isDue: boolean): void {
  if (isMarked(mark) !== isDue) {
    dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: mark, resetValue: isDue } });
  }
}

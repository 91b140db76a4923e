import { services } from '../../runtime/services';
import { rememberUser } from '../state/rememberUser';
import type { Dispatch } from '../types';
import { isMarked, setMark } from './marks';

/** On a new day and at each start the metric values are out of date. The mark stays until they have been refreshed. */
export const noteOldMetrics = (dispatch: Dispatch): void => setMark(dispatch, 'isMetricsRefreshDue', true);

/** Whether a refresh is running for the user who is signed in now. */
let isRefreshing = () => false;

export function refreshMetricsIfDue(dispatch: Dispatch): void {
  if (!isMarked('isMetricsRefreshDue') || isRefreshing()) return;
  const isSameUser = rememberUser();
  isRefreshing = isSameUser;
  const end = (isDone: boolean) => {
    if (isRefreshing === isSameUser) isRefreshing = () => false;
    if (isDone && isSameUser()) setMark(dispatch, 'isMetricsRefreshDue', false);
  };
  services.metrics.fetchMetricsData().then(
    () => end(true),
    () => end(false),
  );
}

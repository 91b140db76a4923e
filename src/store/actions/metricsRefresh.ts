import { services } from '../../runtime/services';
import { rememberUser } from '../state/rememberUser';
import type { Dispatch } from '../types';
import { isMarked, setMark } from './marks';

/** A new day makes the metric values stale, and so does each start; the mark stays until they have been refreshed. */
export const noteOldMetrics = (dispatch: Dispatch): void => setMark(dispatch, 'isMetricsRefreshDue', true);

/** Whether the refresh under way is the present user's. */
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

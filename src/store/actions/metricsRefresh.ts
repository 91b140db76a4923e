import { services } from '../../runtime/services';
import { rememberUser } from '../state/rememberUser';
import type { Dispatch } from '../types';
import { isMarked, setMark } from './marks';

/** A new day makes the metric values stale; the mark stays until they have been refreshed. */
export function refreshMetricsIfDue(dispatch: Dispatch): void {
  if (!isMarked('isMetricsRefreshDue')) return;
  const isSameUser = rememberUser();
  services.metrics.fetchMetricsData(true).then(
    () => isSameUser() && setMark(dispatch, 'isMetricsRefreshDue', false),
    () => undefined,
  );
}

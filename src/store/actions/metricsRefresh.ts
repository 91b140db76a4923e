import { services } from '../../runtime/services';
import type { Dispatch } from '../types';
import { isMarked, setMark } from './marks';

/** A new day makes the metric values stale; the mark stays until they have been refreshed. */
export function refreshMetricsIfDue(dispatch: Dispatch): void {
  if (!isMarked('isMetricsRefreshDue')) return;
  services.metrics.fetchMetricsData(true).then(
    () => setMark(dispatch, 'isMetricsRefreshDue', false),
    () => undefined,
  );
}

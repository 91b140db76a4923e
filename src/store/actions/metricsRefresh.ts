import { services } from '../../runtime/services';
import { State } from '../state';
import type { Dispatch } from '../types';

/** A new day makes the metric values stale. The store keeps that in mind until they have been refreshed. */
export const setMetricsDue = (dispatch: Dispatch, isDue: boolean) =>
  dispatch({ type: 'RESET_STATE_VALUE', data: { key: 'isMetricsRefreshDue', resetValue: isDue } });

export function refreshMetricsIfDue(dispatch: Dispatch): void {
  if (!State.getAppState().isMetricsRefreshDue) return;
  services.metrics.fetchMetricsData(true).then(
    () => setMetricsDue(dispatch, false),
    () => undefined,
  );
}

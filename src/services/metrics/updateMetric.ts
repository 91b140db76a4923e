import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import { dayOf } from '../../platform/dates';
import { type MetricExtra, services } from '../../runtime/services';
import { root } from '../../store/root';
import { updateChallengeMetric } from './challengePoints';
import { isSent, updateLocalMetrics, withShortfall } from './localValues';
import { report } from './reports';

async function updateMetrics(at: string | undefined, ids: MetricId[], values: unknown[]): Promise<boolean> {
  const areSteps = ids.includes(METRIC_IDS.STEP_COUNT) || ids.includes(METRIC_IDS.STEP_DISTANCE);
  const notify = (data: boolean) => areSteps && root.dispatch({ type: 'SET_UPDATE_STEPS_BUSY', data });
  const sentIds = ids.filter(isSent);
  const sentValues = values.filter((_, position) => isSent(ids[position]));
  notify(true);
  try {
    return !sentIds.length || (await report(sentIds, sentValues, at));
  } finally {
    notify(false);
  }
}

/** The one way to record a measured value. See `Services`. */
export async function updateMetric(
  id: MetricId | MetricId[],
  value: unknown,
  _send = true,
  extra: MetricExtra = {},
): Promise<boolean> {
  const ids = [id].flat();
  let values = [value].flat();
  if (!extra.at || dayOf(extra.at) === dayOf()) {
    values = values.map((one, position) => withShortfall(ids[position], one));
    updateLocalMetrics(ids, values);
  }
  if (!(await updateMetrics(extra.at, ...updateChallengeMetric(ids, values, extra)))) return false;
  try {
    services.CloudMessagingManager.analyticsIdentify();
  } catch (error) {
    services.SentryManager.logError(error);
  }
  return true;
}

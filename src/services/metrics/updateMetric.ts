import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import { type MetricExtra, services } from '../../runtime/services';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { updateChallengeMetric } from './challengePoints';
import { updateLocalMetrics } from './localValues';
import { report } from './reports';

/** What the service keeps of people who aren't members. */
const OPEN_TO_ALL: readonly MetricId[] = [
  METRIC_IDS.WATER_LITERS,
  METRIC_IDS.CHALLENGE_WATER_POINTS,
  METRIC_IDS.WEIGHT,
  METRIC_IDS.CHALLENGE_WEIGHT_POINTS,
  METRIC_IDS.CHALLENGE_POINTS,
  METRIC_IDS.WORKOUT_DAYS,
  METRIC_IDS.WORKOUT_TIME,
];

/** Reports values as far as the service keeps them for this user. */
async function updateMetrics(ids: MetricId[], values: unknown[]): Promise<void> {
  const areSteps = ids.includes(METRIC_IDS.STEP_COUNT) || ids.includes(METRIC_IDS.STEP_DISTANCE);
  const notify = (data: boolean) => areSteps && root.dispatch({ type: 'SET_UPDATE_STEPS_BUSY', data });
  const isSent = ids.map((id) => State.isPremiumUser() || OPEN_TO_ALL.includes(id));
  const sentIds = ids.filter((_, position) => isSent[position]);
  const sentValues = values.filter((_, position) => isSent[position]);
  notify(true);
  try {
    if (sentIds.length) await report(sentIds, sentValues);
  } finally {
    notify(false);
  }
}

/** The one way to record what is measured: on the phone first, then on the service. */
export async function updateMetric(
  id: MetricId | MetricId[],
  value: unknown,
  _send = true,
  extra: MetricExtra = {},
): Promise<void> {
  const ids = [id].flat();
  const values = [value].flat();
  updateLocalMetrics(ids, values);
  await updateMetrics(...updateChallengeMetric(ids, values, extra));
  try {
    services.CloudMessagingManager.analyticsIdentify();
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

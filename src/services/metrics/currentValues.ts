import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import { getMetricsData } from '../../api/metricsClient';
import type { MetricValue } from '../../api/records';
import { type TextKey, translate } from '../../i18n';
import { services } from '../../runtime/services';
import { State } from '../../store/state';

const UNITS: Partial<Record<MetricId, TextKey>> = {
  [METRIC_IDS.WORKOUT_COUNT]: 'metricUnit.workout',
  [METRIC_IDS.CALORIES_NUT]: 'metricUnit.calorie',
  [METRIC_IDS.WATER_LITERS]: 'metricUnit.liter',
  [METRIC_IDS.CARB]: 'metricUnit.gram',
  [METRIC_IDS.PROTIEN]: 'metricUnit.gram',
  [METRIC_IDS.NUT_FAT]: 'metricUnit.gram',
  [METRIC_IDS.STEP_COUNT]: 'metricUnit.step',
  [METRIC_IDS.WORKOUT_TIME]: 'metricUnit.minute',
  [METRIC_IDS.CALORIES]: 'metricUnit.calorie',
};

const unitOf = (id: MetricId): string => {
  const key = UNITS[id];
  if (key) return translate(key);
  return id === METRIC_IDS.STEP_DISTANCE ? 'km' : '';
};

/** These have one reading for everybody. */
const FIXED: Partial<Record<MetricId, number>> = {
  [METRIC_IDS.CALORIES_WORKOUT]: 2000,
  [METRIC_IDS.WORKOUT_TIME]: 105,
  [METRIC_IDS.CALORIES]: 430,
};

const MEASURES: readonly MetricId[] = [METRIC_IDS.ARM, METRIC_IDS.WAIST, METRIC_IDS.THIGH];
export const OF_A_LIFETIME: readonly MetricId[] = [METRIC_IDS.WEIGHT, METRIC_IDS.FAT, ...MEASURES];

const MEASURED: readonly MetricId[] = [
  ...OF_A_LIFETIME,
  METRIC_IDS.WORKOUT_COUNT,
  METRIC_IDS.CALORIES_NUT,
  METRIC_IDS.WATER_LITERS,
  METRIC_IDS.CARB,
  METRIC_IDS.PROTIEN,
  METRIC_IDS.NUT_FAT,
  METRIC_IDS.STEP_COUNT,
  METRIC_IDS.STEP_DISTANCE,
];

/** What the phone itself counts, where it may. */
async function ownCount(id: MetricId): Promise<number | undefined> {
  if (!State.isStepsPermitted()) return undefined;
  if (id === METRIC_IDS.STEP_COUNT) return services.health.stepCountOfDay();
  return id === METRIC_IDS.STEP_DISTANCE ? services.health.distanceOfDay() : undefined;
}

/** What the profile says where the service has no value yet. */
function fromProfile(id: MetricId): number {
  const { weight, fat } = State.getUserInfo();
  return Number((id === METRIC_IDS.WEIGHT && weight) || (id === METRIC_IDS.FAT && fat) || 0);
}

async function readingOf(id: MetricId, reported: number): Promise<MetricValue> {
  const unit = unitOf(id);
  if (!MEASURED.includes(id)) return { value: FIXED[id] ?? 0, unit };
  // A count that can't be read leaves the service's.
  const own = await ownCount(id).catch(() => undefined);
  const reading = { value: own ?? (reported || fromProfile(id)), unit };
  return MEASURES.includes(id) ? { ...reading, date: new Date().toISOString() } : reading;
}

/** What stands now for each metric. Rejects when the service gives nothing. */
export async function getCurrentMetricsValues(
  ids: MetricId[],
  period = 'daily',
  showBusy = true,
): Promise<Partial<Record<MetricId, MetricValue>>> {
  const answer = await getMetricsData(ids, period, showBusy);
  const readings = ids.map(async (id) => [id, await readingOf(id, Number(answer[id]?.value) || 0)]);
  return Object.fromEntries(await Promise.all(readings));
}

export async function getCurrentMetricValue(id: MetricId, showBusy = true): Promise<MetricValue> {
  const period = OF_A_LIFETIME.includes(id) ? 'lifetime' : 'daily';
  return (await getCurrentMetricsValues([id], period, showBusy))[id]!;
}

import type { DateInput } from '../platform/dates';
import { root } from '../store/root';
import { listOf, recordOf } from './endPoints/answers';
import { type Form, type ListAnswer, metricsEndPoints } from './MetricsEndPoints';
import type { MetricId, ScreenId } from './metricIds';
import type { ChartData, DayRangeTexts } from './records';

/** Sets whether the goal-tracking screens are loading; `reason` names what is loaded. */
export function notifyBusy(isBusy: boolean, reason = ''): void {
  root.dispatch({ type: 'SET_GOAL_TRACKING_BUSY', data: { isBusy, reason } });
}

export function notifyMetricsBusy(payload: boolean): void {
  root.dispatch({ type: 'BUSY', payload });
}

type Notify = (isBusy: boolean) => void;

async function marked<Answer>(call: () => Promise<Answer>, notify?: Notify): Promise<Answer> {
  notify?.(true);
  try {
    return await call();
  } finally {
    notify?.(false);
  }
}

/** Resolves with the body of the answer. Rejects if it isn't an object or a list. */
async function load<Body extends object>(
  call: () => Promise<{ data: Body }>,
  notify?: Notify,
): Promise<Body> {
  const { data } = await marked(call, notify);
  if (typeof data !== 'object' || data === null) throw new Error('The answer holds no values');
  return data;
}

const busyWith = (reason: string) => (isBusy: boolean) => notifyBusy(isBusy, reason);

const itemsOf = <Item>({ status, data }: ListAnswer<Item>): Item[] =>
  status === true && Array.isArray(data) ? data : [];

/** A screen's data may contain any values, but one with labels or values must be a complete chart. */
const canBeDrawn = (value: unknown): boolean => {
  const { labels, values } = (value ?? {}) as Partial<ChartData>;
  return (labels === undefined && values === undefined) || (Array.isArray(labels) && Array.isArray(values));
};

export async function getMetricScreenData(id: ScreenId, from: DateInput, to: DateInput, periodType: string) {
  const call = () => metricsEndPoints.getMetricScreenData(id, from, to, periodType);
  const answer = recordOf(await load(call, busyWith(id)));
  if (!Object.values(answer).every(canBeDrawn)) throw new Error('The answer holds a chart without values');
  return answer;
}

/** Current values by metric id. */
export const getMetricsData = (metrics: MetricId | MetricId[], type = 'daily', showBusy = true) =>
  load(
    () => metricsEndPoints.getMetricsData(metrics, type),
    showBusy ? busyWith('getMetricsData') : undefined,
  );

/**
 * Reports values in the order of their metrics; `at` is the ISO time of the measurement. Resolves with false if the
 * answer was empty, which may come from the service or from a proxy.
 */
export async function updateMetricsData(
  metrics: MetricId[],
  values: unknown[],
  at = new Date().toISOString(),
  showBusy = true,
): Promise<boolean> {
  const { data } = await marked(
    () => metricsEndPoints.updateMetricsData(metrics, values, undefined, at),
    showBusy ? busyWith(metrics.join(',')) : undefined,
  );
  return Boolean(data);
}

export const getMetricChartData = (metric: MetricId, from: DateInput, to: DateInput) =>
  load(() => metricsEndPoints.getMetricChartData(metric, from, to), busyWith(metric));

export const getMetricHistoryData = async (metric: MetricId, limit?: number, showBusy = true) => {
  const call = () => metricsEndPoints.getMetricHistoryData(metric, limit);
  return listOf(await load(call, showBusy ? busyWith(metric) : undefined));
};

/** The change of a metric between two days, which are given by their number in the year. */
export const getChallengeMetric = (
  metricId: MetricId,
  fromDay: number,
  fromYear: number,
  toDay: number,
  toYear: number,
  token?: string,
) => load(() => metricsEndPoints.getMetricProgressData(metricId, fromDay, fromYear, toDay, toYear, token));

/** `ac`: an access token to use instead of the stored one. */
type RangeWithToken = DayRangeTexts & { ac?: string };

export const getMetricValuePerDayRange = async (range: RangeWithToken & { metricId: MetricId }) => {
  const { metricId, fromDayNumber, toDayNumber, fromYear, toYear, ac } = range;
  const call = () =>
    metricsEndPoints.getMetricValuePerDayRange(metricId, fromDayNumber, toDayNumber, fromYear, toYear, ac);
  return listOf(await load(call));
};

/** The trained muscles with their colours. */
export const getHeatedMapMuscles = async (range: RangeWithToken) => {
  const { fromDayNumber, toDayNumber, fromYear, toYear, ac } = range;
  const answer = await load(() =>
    metricsEndPoints.getHeatedMapMuscles(fromDayNumber, toDayNumber, fromYear, toYear, ac),
  );
  return answer.data;
};

export const getMusclesRecordedWorkouts = async (form: Form) =>
  itemsOf(await load(() => metricsEndPoints.getMusclesDetails(form), notifyMetricsBusy));

export const getWorkoutDetails = async (form: Form) =>
  itemsOf(await load(() => metricsEndPoints.getWorkoutDetails(form), notifyMetricsBusy));

export const getUserFirstAndLastRecordOfElement = (elementId: number, token?: string) =>
  load(() => metricsEndPoints.getUserFirstAndLastRecordOfElement(elementId, token));

export const getUserSetsRange = (
  elementIds: number[],
  fromDay: number,
  toDay: number,
  fromYear: string,
  toYear: string,
  token?: string,
) => load(() => metricsEndPoints.getUserSetsRange(elementIds, fromDay, toDay, fromYear, toYear, token));

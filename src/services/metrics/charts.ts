import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import { getMetricChartData, getMetricHistoryData, getMetricValuePerDayRange } from '../../api/metricsClient';
import type { ChartData, MetricValue } from '../../api/records';
import { dateRangeOf, dayNumbers, type Period } from '../../helpers/periods';
import { date, dayOf } from '../../platform/dates';
import { services } from '../../runtime/services';
import { updateMetricLastPeriodInDays } from '../../store/actions/metrics';
import { State } from '../../store/state';
import { rememberUser } from '../../store/state/rememberUser';
import { loadReported } from './reports';
import { chartWithWaiting, type Range, waitingOf } from './withWaiting';

/** The weight or body fat at sign-up, with which a chart begins if that day lies in its range. */
export function startIn(id: MetricId, { from, to }: Range): { day: string; value: number } | undefined {
  const { org_weight, org_fat } = State.getUserInfo();
  const value = Number((id === METRIC_IDS.WEIGHT && org_weight) || (id === METRIC_IDS.FAT && org_fat));
  const { createdAt } = State.getUser();
  if (!value || !createdAt) return undefined;
  const day = dayOf(createdAt);
  return day >= dayOf(from) && day <= dayOf(to) ? { day, value } : undefined;
}

export function addStart(id: MetricId, chart: ChartData, range: Range): ChartData {
  const start = startIn(id, range);
  if (!start) return chart;
  return {
    labels: [date(start.day).format('MMM D'), ...chart.labels],
    values: [start.value, ...chart.values],
  };
}

/** Undefined if the load fails or the user has changed meanwhile. */
export async function orNothing<Answer>(load: () => Promise<Answer>): Promise<Answer | undefined> {
  const isSameUser = rememberUser();
  try {
    const answer = await load();
    return isSameUser() ? answer : undefined;
  } catch (error) {
    services.SentryManager.logInfo('Metrics could not be read', String(error), 'metrics');
    return undefined;
  }
}

async function loadChart(id: MetricId, range: Range): Promise<ChartData> {
  const { answer, waiting } = await loadReported(() => getMetricChartData(id, range.from, range.to));
  return chartWithWaiting(answer, id, range, waiting);
}

export const getMetricChart = (id: MetricId, period: Period = 'monthly') =>
  orNothing(async () => {
    const range = dateRangeOf(period);
    return addStart(id, await loadChart(id, range), range);
  });

/** The values of a metric by chart label. Also stored in the state. */
export async function getMetricLastPeriodInDays(
  id: MetricId,
  period: Period = 'weekly',
): Promise<Record<string, number> | undefined> {
  const days = await orNothing(async () => {
    const { labels, values } = await loadChart(id, dateRangeOf(period));
    return Object.fromEntries(labels.map((label, position) => [label, values[position]]));
  });
  if (days) updateMetricLastPeriodInDays(id, days, period);
  return days;
}

export async function getMetricRecords(id: MetricId, period: Period): Promise<{ value?: number }[]> {
  const range = dateRangeOf(period);
  const load = () => getMetricValuePerDayRange({ metricId: id, ...dayNumbers(range.from, range.to) });
  const { answer, waiting } = await loadReported(load);
  return [...answer, ...waitingOf(id, range, waiting)];
}

/** Newest first. Rejects when it can't be loaded. */
export const getMetricHistory = (id: MetricId, limit?: number): Promise<MetricValue[]> =>
  getMetricHistoryData(id, limit);

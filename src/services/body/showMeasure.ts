import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { ChartData, MetricValue } from '../../api/records';
import { date } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { root } from '../../store/root';
import { State } from '../../store/state';

const SIZES: Partial<Record<MetricId, string>> = {
  [METRIC_IDS.ARM]: 'arm',
  [METRIC_IDS.WAIST]: 'waist',
  [METRIC_IDS.THIGH]: 'thigh',
};
const CHARTS: Partial<Record<MetricId, string>> = {
  [METRIC_IDS.WEIGHT]: 'weightChartData',
  [METRIC_IDS.FAT]: 'fatChartData',
};

/** The chart with a value of today as its last one. Its first one may be that of the sign-up. */
function endWith(value: number, { labels, values }: ChartData): ChartData {
  const today = date().format('MMM D');
  const kept = labels.length > 1 && labels.at(-1) === today ? labels.length - 1 : labels.length;
  return { labels: [...labels.slice(0, kept), today], values: [...values.slice(0, kept), value] };
}

/** The last arm, waist or thigh that is known; 0 without one. */
export function lastSize(id: MetricId): number {
  const record = State.getMetricsState()[SIZES[id] ?? ''] as MetricValue | undefined;
  return Number(record?.value) || 0;
}

/** Shows a new measure of today among the others at once: they may come from the service much later. */
export function showMeasure(id: MetricId, value: number): void {
  const size = SIZES[id];
  const chart = CHARTS[id];
  const stored = chart && (State.getMetricsState()[chart] as ChartData | undefined);
  if (size) updateMetricsValues({ [size]: { value, date: new Date().toISOString() } });
  if (chart && stored) updateMetricsValues({ [chart]: endWith(value, stored) });
  // The app may end at once.
  void root.flush();
}

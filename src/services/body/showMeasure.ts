import { type BodyMeasure, isProfileMeasure } from '../../api/metricIds';
import type { ChartData, MetricValue } from '../../api/records';
import { date } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { METRICS } from '../metrics/table';

/**
 * The chart with a new value for today, in place of an earlier one of today. The first point stays: it may be the
 * weight at sign-up.
 */
function endWith(value: number, { labels, values }: ChartData): ChartData {
  const today = date().format('MMM D');
  const kept = labels.length > 1 && labels.at(-1) === today ? labels.length - 1 : labels.length;
  return { labels: [...labels.slice(0, kept), today], values: [...values.slice(0, kept), value] };
}

/** The last known measure of arm, waist or thigh; 0 without one. */
export function lastSize(id: BodyMeasure): number {
  const { field } = METRICS[id];
  const record = field ? (State.getMetricsState()[field] as MetricValue | undefined) : undefined;
  return Number(record?.value) || 0;
}

/** Shows a new measure at once, since the service's own figures may come much later. */
export function showMeasure(id: BodyMeasure, value: number): void {
  const { field } = METRICS[id];
  if (!field) return;
  if (isProfileMeasure(id)) {
    const chart = State.getMetricsState()[field] as ChartData | undefined;
    if (chart) updateMetricsValues({ [field]: endWith(value, chart) });
  } else updateMetricsValues({ [field]: { value, date: new Date().toISOString() } });
  // Writes the state to the phone now, since the app may end at any moment.
  void root.flush();
}

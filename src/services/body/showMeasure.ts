import { type BodyMeasure, isProfileMeasure, type ProfileMeasure } from '../../api/metricIds';
import type { ChartData, MetricValue } from '../../api/records';
import { date } from '../../platform/dates';
import { updateMetricsValues } from '../../store/actions/metrics';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { startIn } from '../metrics/charts';
import { METRICS } from '../metrics/table';

/** The chart with a new value for today, in place of an earlier one of today. The value at sign-up stays. */
function endWith(value: number, id: ProfileMeasure, { labels, values }: ChartData): ChartData {
  const now = date();
  const today = now.format('MMM D');
  const first = startIn(id, { from: now, to: now }) ? 1 : 0;
  const kept = labels.length > first && labels.at(-1) === today ? labels.length - 1 : labels.length;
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
    if (chart) updateMetricsValues({ [field]: endWith(value, id, chart) });
  } else updateMetricsValues({ [field]: { value, date: new Date().toISOString() } });
  // Writes the state to the phone now, since the app may end at any moment.
  void root.flush();
}

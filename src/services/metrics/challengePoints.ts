import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { MetricExtra } from '../../runtime/services';
import { State } from '../../store/state';
import { METRICS } from './table';

/** The challenge points for a value; negative for gained weight. */
export function calMetricPoints(id: MetricId, value: unknown, extra: MetricExtra = {}): number {
  const points = Number(METRICS[id].points?.worth(value, extra));
  return Number.isFinite(points) ? points : 0;
}

/** Adds the points that the values earn in a running challenge: one metric for each kind, and one for the total. */
export function updateChallengeMetric(
  ids: MetricId[],
  values: unknown[],
  extra: MetricExtra = {},
): [MetricId[], unknown[]] {
  if (!State.shouldUpateMetricPoints()) return [ids, values];
  const earned = ids.flatMap((id, position) => {
    const { points } = METRICS[id];
    return points ? [{ id: points.id, points: calMetricPoints(id, values[position], extra) }] : [];
  });
  const total = earned.reduce((sum, { points }) => sum + points, 0);
  if (total !== 0) earned.push({ id: METRIC_IDS.CHALLENGE_POINTS, points: total });
  return [
    [...ids, ...earned.map(({ id }) => id)],
    [...values, ...earned.map(({ points }) => points)],
  ];
}

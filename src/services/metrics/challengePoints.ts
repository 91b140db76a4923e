import { METRIC_IDS, type MetricId } from '../../api/metricIds';
import type { MetricExtra } from '../../runtime/services';
import { State } from '../../store/state';

/** The metrics that earn points while a joined challenge runs, and what their points are recorded as. */
const POINTS: Partial<Record<MetricId, MetricId>> = {
  [METRIC_IDS.WORKOUT_COUNT]: METRIC_IDS.CHALLENGE_WORKOUT_POINTS,
  [METRIC_IDS.CALORIES_NUT]: METRIC_IDS.CHALLENGE_NUTRITION_POINTS,
  [METRIC_IDS.WATER_LITERS]: METRIC_IDS.CHALLENGE_WATER_POINTS,
  [METRIC_IDS.WEIGHT]: METRIC_IDS.CHALLENGE_WEIGHT_POINTS,
};

const CUPS_PER_LITER = 4;

function worthOf(id: MetricId, value: unknown, { old_weight }: MetricExtra): number {
  const { pointsPerKg, pointsPerWaterDay, pointsPerWorkout, pointsPerMeal } =
    State.getChallengesState().scoreSchema ?? {};
  switch (id) {
    case METRIC_IDS.WORKOUT_COUNT:
      return pointsPerWorkout || 5;
    case METRIC_IDS.CALORIES_NUT:
      return pointsPerMeal || 1;
    case METRIC_IDS.WATER_LITERS: {
      const perDay = pointsPerWaterDay || 2;
      return Math.min((perDay / State.getRequiredWaterCups()) * Number(value) * CUPS_PER_LITER, perDay);
    }
    case METRIC_IDS.WEIGHT: {
      const lost = Number(old_weight || State.getUserInfo().weight || 0) - Number(value || 0);
      return lost * (pointsPerKg || 200);
    }
    default:
      return 0;
  }
}

/** The challenge points of one value. Weight that was gained costs points. */
export function calMetricPoints(id: MetricId, value: unknown, extra: MetricExtra = {}): number {
  // The scores may come as texts.
  const points = Number(worthOf(id, value, extra));
  return Number.isFinite(points) ? points : 0;
}

/** Adds the points that the values earn in a running challenge, each kind by itself and all together. */
export function updateChallengeMetric(
  ids: MetricId[],
  values: unknown[],
  extra: MetricExtra = {},
): [MetricId[], unknown[]] {
  if (!State.shouldUpateMetricPoints()) return [ids, values];
  const earned = ids.flatMap((id, position) => {
    const pointsId = POINTS[id];
    return pointsId ? [{ id: pointsId, points: calMetricPoints(id, values[position], extra) }] : [];
  });
  const total = earned.reduce((sum, { points }) => sum + points, 0);
  if (total !== 0) earned.push({ id: METRIC_IDS.CHALLENGE_POINTS, points: total });
  return [
    [...ids, ...earned.map(({ id }) => id)],
    [...values, ...earned.map(({ points }) => points)],
  ];
}

import { METRIC_IDS, type MetricId } from '../../../api/metricIds';
import type { ChartData, MetricValue } from '../../../api/records';
import type { ScreenAnswer } from '../../../services/metrics';

/** What a metric's screen shows of one period. */
export interface Figures {
  value: number;
  /** The value of the previous period. */
  prevValue: number;
  workoutsCount: number;
  workoutsCalories: number;
  workoutsTime: number;
  chart: ChartData;
}

/** A day's sum is below 0 if two devices have taken back the same glass of water. */
const notNegative = (value: unknown) => Math.max(Number(value) || 0, 0);

/** The figures in an answer of the service. Without an answer, all are 0. */
export function figuresOf(answer: ScreenAnswer | null): Figures {
  const read = (field: string) => notNegative((answer?.[field] as MetricValue | undefined)?.value);
  const chart = (answer?.chartData ?? {}) as Partial<ChartData>;
  return {
    value: read('value'),
    prevValue: read('prevValue'),
    workoutsCount: read('workoutsCount'),
    workoutsCalories: read('workoutsCalories'),
    workoutsTime: read('workoutsTime'),
    chart: { labels: chart.labels ?? [], values: (chart.values ?? []).map(notNegative) },
  };
}

/**
 * Replaces today's figures by those in the store, which all screens show. The store has this answer, and also what was
 * recorded since.
 */
export function withStored(
  figures: Figures,
  metric: MetricId,
  valueOfToday: (id: MetricId) => number,
  today: string,
): Figures {
  const value = valueOfToday(metric);
  const { labels, values } = figures.chart;
  // The chart of a single day has one bar, which must show the new value.
  const isOutdated = values.length <= 1 && value !== figures.value;
  return {
    value,
    prevValue: figures.prevValue,
    workoutsCount: valueOfToday(METRIC_IDS.WORKOUT_COUNT),
    workoutsCalories: valueOfToday(METRIC_IDS.CALORIES_WORKOUT),
    workoutsTime: valueOfToday(METRIC_IDS.WORKOUT_TIME),
    chart: isOutdated ? { labels: [labels[0] ?? today], values: [value] } : figures.chart,
  };
}

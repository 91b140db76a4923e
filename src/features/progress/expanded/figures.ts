import { METRIC_IDS, type MetricId } from '../../../api/metricIds';
import type { ChartData, MetricValue } from '../../../api/records';
import type { ScreenAnswer } from '../../../services/metrics';

/** What a metric's screen shows of one period. */
export interface Figures {
  value: number;
  /** In the period before. */
  prevValue: number;
  workoutsCount: number;
  workoutsCalories: number;
  workoutsTime: number;
  chart: ChartData;
}

/** The figures in an answer of the service; without one there are none. */
export function figuresOf(answer: ScreenAnswer | null): Figures {
  const read = (field: string) => Number((answer?.[field] as MetricValue | undefined)?.value) || 0;
  const chart = (answer?.chartData ?? {}) as Partial<ChartData>;
  return {
    value: read('value'),
    prevValue: read('prevValue'),
    workoutsCount: read('workoutsCount'),
    workoutsCalories: read('workoutsCalories'),
    workoutsTime: read('workoutsTime'),
    chart: { labels: chart.labels ?? [], values: chart.values ?? [] },
  };
}

/** Today's figures as all pages have them: an answer has gone into the store, and what came since is there, too. */
export function withStored(
  figures: Figures,
  metric: MetricId,
  valueOfToday: (id: MetricId) => number,
  today: string,
): Figures {
  const value = valueOfToday(metric);
  const { labels, values } = figures.chart;
  // The day's only bar is the day's value.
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

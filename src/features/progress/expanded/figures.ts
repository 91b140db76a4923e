import { SCREEN_IDS, type ScreenId } from '../../../api/metricIds';
import type { ChartData, MetricValue } from '../../../api/records';
import type { ScreenAnswer } from '../../../services/metrics';
import type { DailyField } from '../../../store/state/goalTracking';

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

type Stored = Partial<Record<Exclude<keyof Figures, 'chart' | 'prevValue'>, DailyField>>;

/** Where the store keeps today's values of a screen. */
const STORED: Partial<Record<ScreenId, Stored>> = {
  [SCREEN_IDS.WATER]: { value: 'consumedWater' },
  [SCREEN_IDS.NUT]: { value: 'caloriesIntake' },
  [SCREEN_IDS.STEPS]: { value: 'stepsValue' },
  [SCREEN_IDS.DISTANCE]: { value: 'stepsDistance' },
  [SCREEN_IDS.WORKOUTS]: {
    value: 'workoutsCount',
    workoutsCount: 'workoutsCount',
    workoutsCalories: 'workoutsCalories',
    workoutsTime: 'workoutsTime',
  },
};

/** The figures in an answer of the service; without one there are none. */
export function figuresOf(answer: ScreenAnswer | null): Figures {
  const read = (field: string) => Number((answer?.[field] as MetricValue | undefined)?.value) || 0;
  const { labels = [], values = [] } = (answer?.chartData ?? {}) as Partial<ChartData>;
  return {
    value: read('value'),
    prevValue: read('prevValue'),
    workoutsCount: read('workoutsCount'),
    workoutsCalories: read('workoutsCalories'),
    workoutsTime: read('workoutsTime'),
    chart: { labels, values },
  };
}

/** Today's figures as all pages have them: an answer has gone into the store, and what came since is there, too. */
export function withStored(
  figures: Figures,
  id: ScreenId,
  valueOfToday: (field: DailyField) => number,
  today: string,
): Figures {
  const whole = { ...figures };
  for (const [name, field] of Object.entries(STORED[id] ?? {}) as [keyof Stored, DailyField][])
    whole[name] = valueOfToday(field);
  const { labels, values } = figures.chart;
  // The day's only bar is the day's value.
  if (values.length <= 1 && whole.value !== figures.value)
    whole.chart = { labels: [labels[0] ?? today], values: [whole.value] };
  return whole;
}

import { METRIC_IDS, type MetricId, SCREEN_IDS, type ScreenId } from '../../api/metricIds';
import type { ChartData, MetricValue } from '../../api/records';
import { roundNumber } from '../../helpers/numbers';
import { type DateInput, date, dayOf } from '../../platform/dates';
import { DAILY_FIELDS } from './localValues';
import { isCount, type Report } from './waitingReports';

interface Range {
  from: DateInput;
  to: DateInput;
}

/** What the value and the chart of a screen show. */
const SHOWN: Partial<Record<ScreenId, MetricId>> = {
  [SCREEN_IDS.WORKOUTS]: METRIC_IDS.WORKOUT_COUNT,
  [SCREEN_IDS.NUT]: METRIC_IDS.CALORIES_NUT,
  [SCREEN_IDS.WATER]: METRIC_IDS.WATER_LITERS,
  [SCREEN_IDS.STEPS]: METRIC_IDS.STEP_COUNT,
  [SCREEN_IDS.DISTANCE]: METRIC_IDS.STEP_DISTANCE,
};

/** As the service names the days of its charts. */
const labelOf = (day: DateInput) => date(day).format('MMM D');

const sumOf = ({ values }: ChartData) => values.reduce((sum, value) => sum + value, 0);

/** The days of a range in their order. */
function labelsOf({ from, to }: Range): string[] {
  const labels: string[] = [];
  for (let day = date(from); dayOf(day) <= dayOf(to); day = day.add(1, 'day')) labels.push(labelOf(day));
  return labels;
}

/** A chart with what the service hasn't taken yet of its metric. */
export function chartWithWaiting(chart: ChartData, id: MetricId, range: Range, waiting: Report[]): ChartData {
  const own = waiting.filter(
    ({ ids, at }) => ids.includes(id) && dayOf(at) >= dayOf(range.from) && dayOf(at) <= dayOf(range.to),
  );
  if (!own.length) return chart;
  const days = new Map(chart.labels.map((label, position) => [label, Number(chart.values[position]) || 0]));
  for (const { ids, values, at } of own) {
    const value = Number(values[ids.indexOf(id)]) || 0;
    const known = days.get(labelOf(at)) ?? 0;
    days.set(labelOf(at), isCount(id) ? Math.max(known, value) : roundNumber(known + value, 2));
  }
  const order = labelsOf(range);
  const sorted = [...days].sort(([one], [other]) => order.indexOf(one) - order.indexOf(other));
  return { labels: sorted.map(([label]) => label), values: sorted.map(([, value]) => value) };
}

/** Adds to a screen's answer what the service hasn't taken yet, so that the user misses nothing. */
export function addWaiting(
  answer: Record<string, unknown>,
  screen: ScreenId,
  range: Range,
  waiting: Report[],
): void {
  const raise = (field: string, id: MetricId, chart: ChartData): ChartData => {
    const whole = chartWithWaiting(chart, id, range, waiting);
    const value = (answer[field] ?? {}) as Partial<MetricValue>;
    const raised = (Number(value.value) || 0) + sumOf(whole) - sumOf(chart);
    if (whole !== chart) answer[field] = { ...value, value: roundNumber(raised, 2) };
    return whole;
  };
  for (const id of new Set(waiting.flatMap(({ ids }) => ids))) {
    const field = DAILY_FIELDS[id];
    if (field && answer[field]) {
      // Counts come this way only for a single day.
      const { value } = answer[field] as MetricValue;
      raise(field, id, { labels: [labelOf(range.to)], values: [Number(value) || 0] });
    }
    if (SHOWN[screen] === id) {
      const { labels = [], values = [] } = (answer.chartData ?? {}) as Partial<ChartData>;
      answer.chartData = raise('value', id, { labels, values });
    }
  }
}

import { isProfileMeasure, type MetricId } from '../../api/metricIds';
import type { ChartData, MetricValue } from '../../api/records';
import { roundNumber } from '../../helpers/numbers';
import { type DateInput, date, dayOf, daysBetween } from '../../platform/dates';
import { isSent } from './localValues';
import { fieldOfDay, isCount } from './table';
import type { Report } from './waitingReports';

export interface Range {
  from: DateInput;
  to: DateInput;
}

/** Has to match the labels of the service's charts. */
const labelOf = (day: DateInput) => date(day).format('MMM D');

const sumOf = ({ values }: ChartData) => values.reduce((sum, value) => sum + value, 0);

/** The labels of a range in order, with a day more at each end: the service may be a day ahead or behind. */
function labelsOf({ from, to }: Range): string[] {
  const length = daysBetween(from, to) + 3;
  return Array.from({ length }, (_, position) => labelOf(date(from).add(position - 1, 'day')));
}

function rangeBefore({ from, to }: Range): Range {
  const length = daysBetween(from, to) + 1;
  return { from: date(from).subtract(length, 'day'), to: date(from).subtract(1, 'day') };
}

export function waitingOf(id: MetricId, range: Range, waiting: Report[]): { value: number; at: string }[] {
  const [from, to] = [dayOf(range.from), dayOf(range.to)];
  return waiting
    .filter(({ ids, at }) => ids.includes(id) && dayOf(at) >= from && dayOf(at) <= to)
    .map(({ ids, values, at }) => ({ value: Number(values[ids.indexOf(id)]) || 0, at }))
    .sort((one, other) => one.at.localeCompare(other.at));
}

export function chartWithWaiting(chart: ChartData, id: MetricId, range: Range, waiting: Report[]): ChartData {
  const own = waitingOf(id, range, waiting);
  if (!own.length) return chart;
  // Counts, and metrics that aren't sent for this user, wait as today's total.
  const isTotal = isCount(id) || !isSent(id);
  const days = new Map(chart.labels.map((label, position) => [label, Number(chart.values[position]) || 0]));
  for (const { value, at } of own) {
    const known = days.get(labelOf(at)) ?? 0;
    const sum = isTotal ? Math.max(known, value) : roundNumber(known + value, 2);
    days.set(labelOf(at), isProfileMeasure(id) ? value : sum);
  }
  const order = labelsOf(range);
  const sorted = [...days].sort(([one], [other]) => order.indexOf(one) - order.indexOf(other));
  return { labels: sorted.map(([label]) => label), values: sorted.map(([, value]) => value) };
}

/** Adds the waiting values to a screen's answer, so that it shows everything that was logged. */
export function addWaiting(
  answer: Record<string, unknown>,
  shows: MetricId | null,
  range: Range,
  waiting: Report[],
): void {
  const raise = (field: string, id: MetricId, days: Range, chart?: ChartData): ChartData | undefined => {
    const value = (answer[field] ?? {}) as Partial<MetricValue>;
    const total = Number(value.value) || 0;
    // Without a chart, the total counts as the last day's. That is wrong for a count over several days, so leave it
    // out.
    if (!chart && isCount(id) && dayOf(days.from) !== dayOf(days.to)) return undefined;
    const known = chart ?? { labels: [labelOf(days.to)], values: [total] };
    const whole = chartWithWaiting(known, id, days, waiting);
    if (whole !== known)
      answer[field] = { ...value, value: roundNumber(total + sumOf(whole) - sumOf(known), 2) };
    return whole;
  };
  for (const id of new Set(waiting.flatMap(({ ids }) => ids))) {
    const field = fieldOfDay(id);
    if (!field) continue;
    if (answer[field]) raise(field, id, range);
    if (shows === id) {
      const { labels = [], values = [] } = (answer.chartData ?? {}) as Partial<ChartData>;
      answer.chartData = raise('value', id, range, { labels, values });
      raise('prevValue', id, rangeBefore(range));
    }
  }
}

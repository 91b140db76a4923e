import type { ChartData } from '../../src/api/records';
import { date, dayOf } from '../../src/platform/dates';

export interface Reading {
  metric: string;
  value: number;
  /** ISO time. */
  at: string;
}

/** First and last local day, "YYYY-MM-DD". */
export interface Range {
  from: string;
  to: string;
}

/** A new value replaces the day's earlier one, as it does for body values. All other metrics add up. */
const REPLACED = ['step_count', 'step_distance'];
const isBodyValue = (metric: string) => metric.startsWith('current_');

export const rangeBefore = ({ from, to }: Range): Range => {
  const length = date(to).diff(from, 'day') + 1;
  return { from: dayOf(date(from).subtract(length, 'day')), to: dayOf(date(from).subtract(1, 'day')) };
};

/** The app sends a day as its year and its number there, from 1. */
export const dayNumberRange = (pairs: Record<string, unknown>): Range => {
  const dayIn = (year: unknown, day: unknown) => dayOf(date(`${year}-01-01`).add(Number(day) - 1, 'day'));
  return { from: dayIn(pairs.fromYear, pairs.fromDayNumber), to: dayIn(pairs.toYear, pairs.toDayNumber) };
};

export const isWithin = ({ from, to }: Range, day: string): boolean => day >= from && day <= to;

export class Readings {
  /** `dayAt` tells the user's local day at a moment, or today. */
  constructor(
    private readonly all: Reading[],
    private readonly dayAt: (at?: string) => string,
  ) {}

  add(metric: string, value: number, at: string): void {
    this.all.push({ metric, value, at });
  }

  /** Newest first. */
  history = (metric: string): Reading[] =>
    this.all.filter((reading) => reading.metric === metric).sort((a, b) => (a.at < b.at ? 1 : -1));

  last = (metric: string, until = this.dayAt()): Reading | undefined =>
    this.history(metric).find(({ at }) => this.dayAt(at) <= until);

  /** One value for each day that has any. */
  daily(metric: string, range: Range): Map<string, number> {
    const days = new Map<string, number>();
    for (const { value, at } of this.history(metric).reverse()) {
      const day = this.dayAt(at);
      if (!isWithin(range, day)) continue;
      const before = REPLACED.includes(metric) || isBodyValue(metric) ? 0 : (days.get(day) ?? 0);
      days.set(day, before + value);
    }
    return days;
  }

  /** The change of a body value between the first and the last day of the range that have one. */
  change(metric: string, range: Range): number {
    const days = [...this.daily(metric, range).values()];
    return Math.round(((days.at(-1) ?? 0) - (days[0] ?? 0)) * 10) / 10;
  }

  /** The sum within the range. For a body value, the latest one at the end of the range. */
  value(metric: string, range: Range): number {
    if (isBodyValue(metric)) return this.last(metric, range.to)?.value ?? 0;
    const total = [...this.daily(metric, range).values()].reduce((sum, value) => sum + value, 0);
    return Math.round(total * 100) / 100;
  }

  chart(metric: string, range: Range): ChartData {
    const days = this.daily(metric, range);
    return { labels: [...days.keys()].map((day) => date(day).format('MMM D')), values: [...days.values()] };
  }
}

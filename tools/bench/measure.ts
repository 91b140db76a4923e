// The one that tests get on phones counts whole milliseconds.
import { performance } from 'node:perf_hooks';

/** One measured figure and what it may be at most. */
export interface Figure {
  what: string;
  value: number;
  limit: number;
}

/** Some figures of one subject, measured in this run. */
export type Bench = () => Figure[] | Promise<Figure[]>;

export const median = (values: number[]): number =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)];

/** The milliseconds that a job takes. */
export async function timeOf(job: () => unknown): Promise<number> {
  const start = performance.now();
  await job();
  return performance.now() - start;
}

/**
 * How many times as long the first job takes as the second. They take turns, so that whatever else the
 * machine does hits both.
 */
export async function ratioOf(
  job: () => Promise<number>,
  yardstick: () => Promise<number>,
  rounds = 60,
): Promise<number> {
  const times: [number, number][] = [];
  for (let round = 0; round < rounds; round++) times.push([await job(), await yardstick()]);
  // The first rounds still run code that isn't optimised.
  const warm = times.slice(Math.floor(rounds / 4));
  return median(warm.map(([time]) => time)) / median(warm.map(([, time]) => time));
}

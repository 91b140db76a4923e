// The global `performance` of these tests only counts whole milliseconds.
import { performance } from 'node:perf_hooks';

export interface Figure {
  what: string;
  value: number;
  limit: number;
}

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
 * How many times as long the first job takes as the second. They alternate, so that other load on the machine affects
 * both.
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

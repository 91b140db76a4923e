import { dispatch } from './dispatch';
import { firstVisit } from './firstVisit';
import { gran } from './gran';
import type { Bench } from './measure';
import { player } from './player';
import { restore } from './restore';
import { returning } from './returning';
import { writes } from './writes';

// A Jest test, because Jest transforms the app's code and replaces the phone's modules.
const benches: Record<string, Bench> = { dispatch, writes, restore, gran, firstVisit, returning, player };

test.each(Object.entries(benches))(
  '%s',
  async (_name, bench) => {
    const figures = await bench();
    for (const { what, value, limit } of figures)
      process.stdout.write(
        `${value > limit ? 'OVER' : 'ok  '} ${value.toFixed(2).padStart(6)} (at most ${limit}) ${what}\n`,
      );
    expect(figures.filter(({ value, limit }) => !(value <= limit))).toEqual([]);
  },
  300_000,
);

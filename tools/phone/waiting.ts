// Waits for what shows, as people do, and not for fixed times.
import { pause } from './timers';

const LOOK_EVERY = 20;
const PATIENCE = 10_000;
/** Milliseconds. Longer timers are clocks and notices, which don't change the screen right now. */
const SHORT = 700;
/** Number of checks in a row that must find nothing going on. */
const STILL = 3;

interface Parts {
  /** The requests that have no answer yet. */
  requests(): string[];
  shortTimers(most: number): number;
}

type Truthy<Found> = Exclude<Found, false | undefined | null>;
export type Waiting = ReturnType<typeof createWaiting>;

export function createWaiting({ requests, shortTimers }: Parts) {
  /** Resolves with the first truthy result of `sign`. Fails with the text of `told` after `patience` milliseconds. */
  async function until<Found>(
    sign: () => Found,
    told: () => string,
    patience = PATIENCE,
  ): Promise<Truthy<Found>> {
    for (const end = Date.now() + patience; ; await pause(LOOK_EVERY)) {
      const found = sign();
      if (found) return found as Truthy<Found>;
      if (Date.now() > end) throw new Error(`After ${patience / 1000} s: ${told()}`);
    }
  }
  function goingOn() {
    const timers = shortTimers(SHORT);
    return [...requests(), ...(timers ? [`${timers} short timers`] : [])];
  }

  return {
    until,
    /** Waits until the app has nothing more to do for now. */
    rest(patience?: number) {
      let still = 0;
      return until(
        () => {
          still = goingOn().length ? 0 : still + 1;
          return still >= STILL;
        },
        () => `the app doesn't come to rest: ${goingOn().join(', ')}`,
        patience,
      ).then(() => undefined);
    },
  };
}

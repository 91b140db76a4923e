import { SoundManager } from '../../ui';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

/** The warning sound comes so many seconds before the end. */
export const WARNING = 3;

export interface CountdownOptions {
  /** Its full length in seconds. */
  length: number;
  /** Where an earlier one for the same thing stood; without it the countdown begins at its full length. */
  from?: number;
  /** Told what is left whenever it begins to run, and each second: another countdown can go on from there. */
  onSecond?: (left: number) => void;
  /** Seconds that were added since it was last asked. */
  takeAdded?: () => number;
  /** At 0, and each second again while it stands there. */
  onEnd: () => void;
}

export interface Countdown {
  readonly left: Reading<number>;
  /** Until the returned function is called. */
  run(): () => void;
  /** Back to its full length. */
  startOver(): void;
}

/** Counts the seconds of an exercise or a rest down to 0. */
export function createCountdown(options: CountdownOptions): Countdown {
  const { length, from, onSecond, takeAdded, onEnd } = options;
  const left = createReading(from || length);
  const ticker = createTicker(() => {
    if (left.get()) {
      const now = left.get() - 1 + (takeAdded?.() ?? 0);
      onSecond?.(now);
      if (now === WARNING) void SoundManager.playNotification('gran_end');
      left.set(now);
    }
    if (!left.get()) onEnd();
  });
  return {
    left,
    run() {
      onSecond?.(left.get());
      ticker.start();
      return ticker.stop;
    },
    startOver: () => left.set(length),
  };
}

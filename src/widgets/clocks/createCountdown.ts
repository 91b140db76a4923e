import { SoundManager } from '../../ui';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

/** Seconds before the end at which the warning sound plays. */
export const WARNING = 3;

export interface CountdownOptions {
  /** Its full length in seconds. */
  length: number;
  /** The seconds left on an earlier countdown that this one continues. By default the full length. */
  from?: number;
  /** Called with the seconds left, at each start and each second, so that another countdown can continue from there. */
  onSecond?: (left: number) => void;
  /** Returns the seconds added since the last call. */
  takeAdded?: () => number;
  /** Called at 0, and again each second for as long as the countdown runs. */
  onEnd: () => void;
}

export interface Countdown {
  readonly left: Reading<number>;
  /** Runs until the returned function is called. */
  run(): () => void;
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

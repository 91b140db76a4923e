import { SoundManager } from '../../ui';
import { WARNING } from './createCountdown';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

export interface TimerOptions {
  seconds: number;
  /** While true no new minute begins. */
  isOnHold?: () => boolean;
  /** Told each second what was shown until then. */
  onSecond?: (left: number) => void;
  /** Once, a second after 00:00 came up. */
  onEnd: () => void;
}

export interface Timer {
  /** Nothing once it has run out. */
  readonly left: Reading<number | undefined>;
  /** Every start and every stop takes a second off, except on the full minute. */
  play(isPlaying: boolean): void;
  /** Whoever made it goes away. */
  stop(): void;
}

/** Counts whole minutes of work down, as EMOM and AMRAP do. */
export function createTimer({ seconds, isOnHold, onSecond, onEnd }: TimerOptions): Timer {
  const left = createReading<number | undefined>(seconds);
  let isPlaying = false;

  function show(value: number): void {
    left.set(value);
    if (isPlaying && value === WARNING) void SoundManager.playNotification('gran_end');
  }
  const ticker = createTicker(() => {
    const before = left.get();
    if (before === undefined) return;
    onSecond?.(before);
    if (before === 0) {
      ticker.stop();
      left.set(undefined);
      onEnd();
    } else if (before % 60 || !isOnHold?.()) show(before - 1);
    // A pause on the full minute still lets the next one begin.
    if (!isPlaying) ticker.stop();
  });
  return {
    left,
    play(now) {
      isPlaying = now;
      const shown = left.get();
      if (shown === undefined) return;
      const isFullMinute = shown % 60 === 0;
      if (!isFullMinute) show(shown - 1);
      if (isPlaying && isFullMinute) ticker.start();
      else if (isPlaying) ticker.restart();
      else if (!isFullMinute || shown === 0) ticker.stop();
    },
    stop: ticker.stop,
  };
}

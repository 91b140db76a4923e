import { SoundManager } from '../../ui';
import { WARNING } from './createCountdown';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

export interface TimerOptions {
  seconds: number;
  /** While this returns true, no new minute begins. */
  isOnHold?: () => boolean;
  /** Called once, a second after 00:00 was shown. */
  onEnd: () => void;
}

export interface Timer {
  /** Undefined once the time is over. */
  readonly left: Reading<number | undefined>;
  /** Starts or pauses. Each call takes a second off, except on a full minute. */
  play(isPlaying: boolean): void;
  /** For when the timer is no longer needed. */
  stop(): void;
}

/** Counts down whole minutes of work, as in EMOM workouts. */
export function createTimer({ seconds, isOnHold, onEnd }: TimerOptions): Timer {
  const left = createReading<number | undefined>(seconds);
  let isPlaying = false;

  function show(value: number): void {
    left.set(value);
    if (isPlaying && value === WARNING) void SoundManager.playNotification('gran_end');
  }
  const ticker = createTicker(() => {
    const before = left.get();
    if (before === undefined) return;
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

import { setWorkoutStopWatchTime } from '../../store/globalActions';
import { keepWorkoutTime } from '../../store/runningWorkout';
import { State } from '../../store/state';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

const SECOND = 1000;

/** What the screens around the stopwatch of a workout can do with it. */
export interface StopWatchHandle {
  isPaused(): boolean;
  setPause(isPaused: boolean): void;
  /** Stops at 0. The next start continues from the seconds that the stopwatch was created with. */
  reset(): void;
  /** Continues from the stored seconds, which another stopwatch may have counted. */
  resumeAfterIncreasePausedTime(): void;
}

export interface StopWatch extends StopWatchHandle {
  readonly seconds: Reading<number>;
}

const keptSeconds = () => State.getStopWatchTime().totalTime || 0;

/**
 * Measures how long a workout has run. It uses the device's clock, and the ticks only refresh what is shown, so no time
 * is lost on a sleeping or busy phone. It starts from the stored seconds and updates them each second; with `isSaved`
 * they also survive the end of the app.
 */
export function createStopWatch(isSaved = false): StopWatch {
  const offset = keptSeconds();
  const seconds = createReading(offset);
  let isPaused = false;
  let isRunning = false;
  let elapsed = 0;
  /** Timestamps, or 0. */
  let startedAt = 0;
  let pausedAt = 0;

  const ticker = createTicker(() => {
    const now = Date.now();
    if (pausedAt) {
      startedAt += now - pausedAt;
      pausedAt = 0;
      return;
    }
    // The phone's clock was set back: the time must not go down.
    if (now - startedAt < elapsed) startedAt = now - elapsed;
    elapsed = now - startedAt;
    const shown = Math.floor(elapsed / SECOND);
    setWorkoutStopWatchTime(shown);
    if (isSaved) keepWorkoutTime();
    seconds.set(shown);
  });

  function run(): void {
    isRunning = true;
    ticker.restart();
  }
  function stop(): void {
    isRunning = false;
    ticker.stop();
  }
  return {
    seconds,
    isPaused: () => isPaused,
    setPause(flag) {
      isPaused = flag;
      if (flag) {
        stop();
        if (elapsed > 0) pausedAt ||= Date.now();
      } else if (!isRunning) {
        startedAt ||= Date.now() - offset * SECOND;
        run();
      }
    },
    reset() {
      stop();
      elapsed = 0;
      startedAt = 0;
      pausedAt = 0;
      seconds.set(0);
    },
    resumeAfterIncreasePausedTime() {
      pausedAt = 0;
      startedAt = Date.now() - keptSeconds() * SECOND;
      run();
    },
  };
}

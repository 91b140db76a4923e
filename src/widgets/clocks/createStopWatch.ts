import { setWorkoutStopWatchTime } from '../../store/globalActions';
import { keepWorkoutTime } from '../../store/runningWorkout';
import { State } from '../../store/state';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

const SECOND = 1000;
/** After a longer gap between two ticks, the workout was forgotten, and only this much of the gap counts. */
const LONGEST_GAP = 3600 * SECOND;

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
 * Measures how long a workout has run. It uses the device's clock: what passes between two ticks on a busy phone, with the
 * screen off or in another app counts, too. It starts from the stored seconds and updates them each second; with `isSaved`
 * they also survive the end of the app.
 */
export function createStopWatch(isSaved = false): StopWatch {
  const offset = keptSeconds();
  const seconds = createReading(offset);
  let isPaused = false;
  let isRunning = false;
  /** Milliseconds, up to the timestamp `countedAt`, which is 0 before the first start. */
  let elapsed = offset * SECOND;
  let countedAt = 0;

  function count(): void {
    const now = Date.now();
    // Negative if the phone's clock was set back.
    elapsed += Math.min(Math.max(now - countedAt, 0), LONGEST_GAP);
    countedAt = now;
  }

  const ticker = createTicker(() => {
    count();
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
        if (isRunning) count();
        stop();
      } else if (!isRunning) {
        // The first second after a pause doesn't count.
        countedAt = Date.now() + (countedAt ? SECOND : 0);
        run();
      }
    },
    reset() {
      stop();
      elapsed = offset * SECOND;
      countedAt = 0;
      seconds.set(0);
    },
    resumeAfterIncreasePausedTime() {
      elapsed = keptSeconds() * SECOND;
      countedAt = Date.now();
      run();
    },
  };
}

import { setWorkoutStopWatchTime } from '../../store/globalActions';
import { keepWorkoutTime } from '../../store/runningWorkout';
import { State } from '../../store/state';
import { createTicker } from './createTicker';
import { createReading, type Reading } from './reading';

const SECOND = 1000;

/** The stopwatch of a workout, as the screens around it steer it. */
export interface StopWatchHandle {
  isPaused(): boolean;
  setPause(isPaused: boolean): void;
  /** Stands at 0; it goes on from the seconds that it first began with. */
  reset(): void;
  /** Goes on from the seconds that the app keeps, which another stopwatch may have counted. */
  resumeAfterIncreasePausedTime(): void;
}

export interface StopWatch extends StopWatchHandle {
  readonly seconds: Reading<number>;
}

const keptSeconds = () => State.getStopWatchTime().totalTime || 0;

/**
 * How long a workout has run. The device's clock measures it, and ticks only refresh what is shown: a sleeping phone
 * and a busy one lose nothing. It goes on from what the app has kept, and keeps every second that it shows; `isSaved`:
 * also for an app that ends.
 */
export function createStopWatch(isSaved = false): StopWatch {
  const offset = keptSeconds();
  const seconds = createReading(offset);
  let isPaused = false;
  let isRunning = false;
  let elapsed = 0;
  /** Moments of the device's clock, or 0. */
  let startedAt = 0;
  let pausedAt = 0;

  const ticker = createTicker(() => {
    const now = Date.now();
    if (pausedAt) {
      startedAt += now - pausedAt;
      pausedAt = 0;
      return;
    }
    // The phone's clock was put back: nothing of the workout is undone.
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

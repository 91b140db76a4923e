import { currentAppState, watchAppState } from '../../platform/appState';
import { services } from '../../runtime/services';

const SECOND = 1000;
/** If a tick is this late, the phone has slept or its clock was changed. */
const LONG_GAP = 5 * SECOND;

export interface Ticker {
  /** Starts or continues. The part of a second that had passed before a stop counts. */
  start(): void;
  stop(): void;
  /** Starts with a whole second until the next tick. */
  restart(): void;
}

/**
 * Calls back once a second, measured with the device's clock: if a busy phone delays a tick, the next one comes sooner.
 * While the app is in the background there are no ticks, and they aren't made up for afterwards.
 */
export function createTicker(onTick: () => void): Ticker {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unwatch: (() => void) | undefined;
  /** `due`: when the next tick comes. `wait`: milliseconds from the next start to its first tick. */
  let due = 0;
  let wait = SECOND;

  function fire(): void {
    const late = Date.now() - due;
    due += Math.abs(late) < LONG_GAP ? SECOND : late + SECOND;
    timer = setTimeout(fire, Math.max(due - Date.now(), 0));
    try {
      onTick();
    } catch (error) {
      // An error in `onTick` must not stop the clock.
      services.SentryManager.logError(error);
    }
  }
  function go(): void {
    if (timer !== undefined) return;
    due = Date.now() + wait;
    timer = setTimeout(fire, wait);
  }
  function stand(): void {
    if (timer === undefined) return;
    clearTimeout(timer);
    timer = undefined;
    wait = Math.min(Math.max(due - Date.now(), 0), SECOND);
  }
  function start(): void {
    if (unwatch) return;
    const state = currentAppState();
    unwatch = watchAppState(state, { onReturn: go, onLeave: stand });
    if (state !== 'background') go();
  }
  function stop(): void {
    stand();
    unwatch?.();
    unwatch = undefined;
  }
  return {
    start,
    stop,
    restart() {
      stop();
      wait = SECOND;
      start();
    },
  };
}

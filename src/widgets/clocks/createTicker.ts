import { currentAppState, watchAppState } from '../../platform/appState';
import { services } from '../../runtime/services';

const SECOND = 1000;
/** After a gap like this the phone has slept, or its clock was set. */
const LONG_GAP = 5 * SECOND;

export interface Ticker {
  /** Runs, or goes on: the part of a second that had passed before counts. */
  start(): void;
  stop(): void;
  /** Runs, with a whole second until the next tick. */
  restart(): void;
}

/**
 * Calls back once a second, measured with the device's clock: a tick that a busy phone delays shortens the wait for
 * the next one. It stands while the app is in the background, and makes up for nothing afterwards.
 */
export function createTicker(onTick: () => void): Ticker {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unwatch: (() => void) | undefined;
  /** When the next tick is due, and while the ticker stands, how long after going on. */
  let due = 0;
  let wait = SECOND;

  function fire(): void {
    const late = Date.now() - due;
    due += Math.abs(late) < LONG_GAP ? SECOND : late + SECOND;
    timer = setTimeout(fire, Math.max(due - Date.now(), 0));
    try {
      onTick();
    } catch (error) {
      // The clock goes on.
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

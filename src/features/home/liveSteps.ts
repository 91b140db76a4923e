import { dayOf } from '../../platform/dates';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { showSteps } from '../../services/metrics';
import { State } from '../../store/state';

export interface LiveSteps {
  /** Reads today's steps once. If that fails, the last count stays. */
  read(): Promise<void>;
  /** Reads today's steps whenever the phone counts some, if the user allows it. Repeated calls change nothing. */
  start(): Promise<void>;
  stop(): void;
}

async function read(): Promise<void> {
  const day = dayOf();
  try {
    const steps = Math.round(await services.health.stepCountOfDay());
    const kilometres = await services.health.distanceOfDay();
    // Around midnight, the count may still be yesterday's.
    if (day === dayOf()) showSteps(steps, kilometres);
  } catch {
    // The health store can't be read: the last count stays.
  }
}

/** The only reader of today's steps in the phone's health store. All pages take them from the app's own store. */
export function createLiveSteps(): LiveSteps {
  let observer: { stop?: () => void } | undefined;
  return {
    read,
    async start() {
      if (observer || !State.isStepsPermitted()) return;
      const own: { stop?: () => void } = {};
      observer = own;
      await services.health.connectHealthStore();
      // Stopped meanwhile.
      if (observer !== own) return;
      if (!runtime.isStepsPermitted) {
        observer = undefined;
        return;
      }
      void read();
      own.stop = services.health.observeSteps(() => void read());
    },
    stop() {
      const { stop } = observer ?? {};
      observer = undefined;
      stop?.();
    },
  };
}

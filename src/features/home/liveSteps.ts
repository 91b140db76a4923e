import { dayOf } from '../../platform/dates';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { showSteps } from '../../services/metrics';
import { State } from '../../store/state';

export interface LiveSteps {
  /** Counts once. What can't be read stays as it is. */
  read(): Promise<void>;
  /** From now on counts whenever the phone does, if the user lets it; a further call changes nothing. */
  start(): Promise<void>;
  stop(): void;
}

async function read(): Promise<void> {
  const day = dayOf();
  try {
    const steps = Math.round(await services.health.stepCountOfDay());
    const kilometres = await services.health.distanceOfDay();
    // A count of yesterday is none of today's.
    if (day === dayOf()) showSteps(steps, kilometres);
  } catch {
    // The store refuses: the last count stands.
  }
}

/** The one place that follows today's steps in the phone's health store. All pages read them from ours. */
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

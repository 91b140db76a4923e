import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { State } from '../../store/state';

export interface StepsNow {
  liveSteps: number;
  /** In kilometres. */
  liveDistance: number;
}

export interface LiveSteps {
  now(): StepsNow;
  subscribe(listener: () => void): () => void;
  /** Counts once. What can't be read stays as it is. */
  read(): Promise<void>;
  /** From now on counts whenever the phone does, if the user lets it; a further call changes nothing. */
  start(): Promise<void>;
  stop(): void;
}

/** The one place that follows today's steps in the phone's health store. */
export function createLiveSteps(): LiveSteps {
  let now: StepsNow = { liveSteps: 0, liveDistance: 0 };
  let observer: { stop?: () => void } | undefined;
  const listeners = new Set<() => void>();

  async function read(): Promise<void> {
    try {
      const liveSteps = Math.round(await services.health.stepCountOfDay());
      const liveDistance = await services.health.distanceOfDay();
      if (liveSteps === now.liveSteps && liveDistance === now.liveDistance) return;
      now = { liveSteps, liveDistance };
      for (const listener of listeners) listener();
    } catch {
      // The store refuses: the last count stands.
    }
  }

  return {
    now: () => now,
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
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

import { keyValueStore } from './keyValueStore';
import { timely } from './timely';

type Step = () => Promise<unknown>;

const steps = new Set<Step>();

/** What has to be finished before the app's code is thrown away, such as a pending save. */
export const beforeRestart = {
  add(step: Step): () => void {
    steps.add(step);
    return () => steps.delete(step);
  },
  /** A step that fails, or never ends, must not keep the app from restarting. */
  async run(): Promise<void> {
    await Promise.allSettled([...steps].map((step) => timely(step())));
    // What they have kept may wait with what belongs to it.
    await keyValueStore.writing;
  },
};

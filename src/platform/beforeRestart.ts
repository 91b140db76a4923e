import { keyValueStore } from './keyValueStore';
import { timely } from './timely';

type Step = () => Promise<unknown>;

const steps = new Set<Step>();

/** Work that must finish before the app's code is reloaded, such as a pending save. */
export const beforeRestart = {
  add(step: Step): () => void {
    steps.add(step);
    return () => steps.delete(step);
  },
  /** Resolves even if a step fails or never ends. */
  async run(): Promise<void> {
    await Promise.allSettled([...steps].map((step) => timely(step())));
    // What the steps have stored may still wait to be written together with other entries.
    await keyValueStore.writing;
  },
};

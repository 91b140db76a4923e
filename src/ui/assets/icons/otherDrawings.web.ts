import { useSyncExternalStore } from 'react';
import type { Drawing } from './drawings';

type Drawings = Record<string, Drawing>;

const RETRY_MS = 3000;

let drawings: Drawings | undefined;
let isLoading = false;
const listeners = new Set<() => void>();

/** Tries until it succeeds: unlike a screen, an icon can't offer to try again. */
async function load(): Promise<void> {
  if (isLoading) return;
  isLoading = true;
  while (!drawings) {
    try {
      drawings = (await import('../../../../assets/icons/others.json')).default;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    }
  }
  for (const listener of listeners) listener();
}

function wait(listener: () => void): () => void {
  listeners.add(listener);
  void load();
  return () => listeners.delete(listener);
}

const needNothing = () => () => undefined;

/** The drawings that the first screens don't need. Loaded with the first icon that needs one, undefined until then. */
export const useOtherDrawings = (isNeeded: boolean): Drawings | undefined =>
  // The drawings may arrive between an icon's render and its effects.
  useSyncExternalStore(isNeeded ? wait : needNothing, () => drawings);

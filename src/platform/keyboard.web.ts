import { useSyncExternalStore } from 'react';

/** A smaller difference is one of the browser's own bars. */
const SMALLEST_KEYBOARD = 100;

/**
 * What the keyboard covers at the page's lower end. Browsers lay it over the page, which keeps its size, and may
 * have moved the page up to the field.
 */
function coveredHeight(): number {
  const seen = window.visualViewport;
  // Whoever has zoomed in sees a part of the page without any keyboard.
  if (!seen || seen.scale > 1.01) return 0;
  const hidden = document.documentElement.clientHeight - seen.height;
  return hidden < SMALLEST_KEYBOARD ? 0 : Math.max(0, Math.round(hidden - seen.offsetTop));
}

/** Kept, since whoever reads it while the page changes makes the browser lay everything out at once. */
let covered = 0;
const listeners = new Set<() => void>();

function look(): void {
  const now = coveredHeight();
  if (now === covered) return;
  covered = now;
  for (const listener of listeners) listener();
}

window.visualViewport?.addEventListener('resize', look);
window.visualViewport?.addEventListener('scroll', look);

function watch(listener: () => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const watchNothing = () => () => undefined;
const nothing = () => 0;
const current = () => covered;

export const useKeyboardHeight = (isWatching: boolean): number =>
  useSyncExternalStore(isWatching ? watch : watchNothing, isWatching ? current : nothing);

import { useSyncExternalStore } from 'react';

/** In pixels. A smaller difference is one of the browser's own bars. */
const SMALLEST_KEYBOARD = 100;

/**
 * The height of the page's lower part that the keyboard covers. Browsers lay it over the page without resizing that,
 * and may have moved the page up to the text field.
 */
function coveredHeight(): number {
  const seen = window.visualViewport;
  // After zooming in, only a part of the page is visible, even without a keyboard.
  if (!seen || seen.scale > 1.01) return 0;
  const hidden = document.documentElement.clientHeight - seen.height;
  return hidden < SMALLEST_KEYBOARD ? 0 : Math.max(0, Math.round(hidden - seen.offsetTop));
}

/** Cached: reading the height while the page changes would force the browser to compute the layout at once. */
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

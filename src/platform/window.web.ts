import { useSyncExternalStore } from 'react';
import type { WindowSize } from './window';

/** A desktop browser shows the app in a phone's frame, and the frame counts as the window. */
export const FRAME: WindowSize = { width: 430, height: 932 };

let last: WindowSize = { width: 0, height: 0 };
let isMeasured = false;

/**
 * Measured on the page itself: react-native-web's own figure shrinks with the open keyboard, and styles that
 * are built at that moment would stay small. Once for each size of the page: the browser lays the whole page out for
 * an answer, and every length on it asks.
 */
export function windowSize(): WindowSize {
  if (isMeasured) return last;
  const { clientWidth, clientHeight } = document.documentElement;
  const width = Math.min(clientWidth, FRAME.width);
  const height = clientWidth > FRAME.width ? Math.min(clientHeight, FRAME.height) : clientHeight;
  if (width !== last.width || height !== last.height) last = { width, height };
  // A page that has no size yet is asked again.
  isMeasured = width > 0 && height > 0;
  return last;
}

// Before anybody else hears of a new size.
window.addEventListener('resize', () => {
  isMeasured = false;
});

function onResize(listener: () => void): () => void {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
}

export const useWindowSize = (): WindowSize => useSyncExternalStore(onResize, windowSize);

import { useSyncExternalStore } from 'react';
import type { WindowSize } from './window';

/** On wide pages the app is shown in a frame of at most this size, which counts as the window. */
export const FRAME: WindowSize = { width: 430, height: 932 };

let last: WindowSize = { width: 0, height: 0 };
let isMeasured = false;

/**
 * Measured on the page: react-native-web's own figure shrinks while the keyboard is open, and styles that are created
 * then would stay small. Cached until the page is resized, since the browser computes the layout for each measurement,
 * and every length needs one.
 */
export function windowSize(): WindowSize {
  if (isMeasured) return last;
  const { clientWidth, clientHeight } = document.documentElement;
  const width = Math.min(clientWidth, FRAME.width);
  const height = clientWidth > FRAME.width ? Math.min(clientHeight, FRAME.height) : clientHeight;
  if (width !== last.width || height !== last.height) last = { width, height };
  // Measured again if the page has no size yet.
  isMeasured = width > 0 && height > 0;
  return last;
}

// Registered first, so that all later listeners get the new size.
window.addEventListener('resize', () => {
  isMeasured = false;
});

function onResize(listener: () => void): () => void {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
}

export const useWindowSize = (): WindowSize => useSyncExternalStore(onResize, windowSize);

import { useSyncExternalStore } from 'react';
import type { WindowSize } from './window';

/** A desktop browser shows the app in a phone's frame, and the frame counts as the window. */
export const FRAME: WindowSize = { width: 430, height: 932 };

let last: WindowSize = { width: 0, height: 0 };

/**
 * Measured on the page itself: react-native-web's own figure shrinks with the open keyboard, and styles that
 * are built at that moment would stay small.
 */
export function windowSize(): WindowSize {
  const { clientWidth, clientHeight } = document.documentElement;
  const width = Math.min(clientWidth, FRAME.width);
  const height = clientWidth > FRAME.width ? Math.min(clientHeight, FRAME.height) : clientHeight;
  if (width !== last.width || height !== last.height) last = { width, height };
  return last;
}

function onResize(listener: () => void): () => void {
  window.addEventListener('resize', listener);
  return () => window.removeEventListener('resize', listener);
}

export const useWindowSize = (): WindowSize => useSyncExternalStore(onResize, windowSize);

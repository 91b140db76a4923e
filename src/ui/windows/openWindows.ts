import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** From bottom to top. Inside a layer, windows lie by their `order`, and then as they were opened. */
export const LAYERS = [
  'rating',
  'connectivity',
  'screens',
  'notice',
  'message',
  'update',
  'offline',
  'alert',
] as const;

export type Layer = (typeof LAYERS)[number];

/** Milliseconds of the opening animation, unless the window has its own. */
export const COMING = 280;

export interface WindowLook {
  /** By default the layer of the window from which this one was opened, or else "screens". */
  layer?: Layer;
  /**
   * For busy overlays: lies directly over the window or screen that opened it, and below whatever else lies over that.
   */
  isOverOwner?: boolean;
  /** False if the screen below stays usable, as with strips, bars and bubbles. */
  isModal?: boolean;
  /** How it comes and goes; `slide` is up from the bottom edge. */
  motion?: 'fade' | 'slide' | 'none';
  /** Milliseconds of the opening and of the closing animation. */
  duration?: number;
  /** Milliseconds of the closing animation, if different. */
  leavingDuration?: number;
  /** The colour over everything below the window. */
  backdrop?: string;
  onBackdropPress?: () => void;
  /** Called by the back key, Escape and the browser's back button. Without it, a modal window ignores them. */
  onBackKey?: () => void;
  /** The content reaches under the phone's own bars, and keeps texts and buttons clear of them by itself. */
  isUnderBars?: boolean;
  /** Notices wait until the window has closed. */
  isUndisturbed?: boolean;
  /** Places the content inside the window. */
  style?: StyleProp<ViewStyle>;
  /** The name for screen readers. */
  label?: string;
  testID?: string;
}

export interface OpenWindow extends WindowLook {
  id: string;
  /** The window that it was opened from. */
  owner?: string;
  layer: Layer;
  order?: number;
  /** False during the closing animation, when the window no longer takes touches or keys. */
  isOpen: boolean;
  content: ReactNode;
}

let windows: readonly OpenWindow[] = [];
const listeners = new Set<() => void>();

function change(next: readonly OpenWindow[]): void {
  windows = next;
  for (const listener of listeners) listener();
}

export const openWindows = () => windows;

export function watchWindows(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const isModal = (window: Pick<OpenWindow, 'isOpen' | 'isModal'>): boolean =>
  window.isOpen && window.isModal !== false;

/** The window that has the user's touches and keys, if any. */
export const frontWindow = (): OpenWindow | undefined => windows.findLast(isModal);

/** More than 0 if `one` belongs over `other`. */
const compare = (one: OpenWindow, other: OpenWindow): number =>
  LAYERS.indexOf(one.layer) - LAYERS.indexOf(other.layer) || (one.order ?? 0) - (other.order ?? 0);

function placeOf(window: OpenWindow): number {
  if (!window.isOverOwner) return windows.findLastIndex((other) => compare(other, window) <= 0) + 1;
  const owner = windows.findIndex(({ id }) => id === window.owner);
  if (owner >= 0) return owner + 1;
  const first = windows.findIndex((other) => compare(other, window) >= 0);
  return first < 0 ? windows.length : first;
}

/** Opens a window, or changes the one of the same id. */
export function putWindow(window: Omit<OpenWindow, 'isOpen'>): void {
  const open = { ...window, isOpen: true };
  const index = windows.findIndex(({ id }) => id === window.id);
  const place = index < 0 ? placeOf(open) : index;
  change([...windows.slice(0, place), open, ...windows.slice(index < 0 ? place : place + 1)]);
}

export function removeWindow(id: string): void {
  if (windows.some((window) => window.id === id)) change(windows.filter((window) => window.id !== id));
}

/** Called when the host is unmounted: without it, no closing animation would ever end. */
export const forgetWindows = () => change([]);

/** Starts the closing animation, with the content that the window had. */
export function closeWindow(id: string): void {
  const closed = windows.find((window) => window.id === id);
  if (!closed?.isOpen) return;
  if (closed.motion === 'none') removeWindow(id);
  else change(windows.map((window) => (window === closed ? { ...closed, isOpen: false } : window)));
}

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** From the bottom. Inside a layer, windows lie by their order, and else as they were opened. */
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

export interface WindowLook {
  /** Where a window lies: that of the window it was opened from, or else "screens". */
  layer?: Layer;
  /** Lies right over the window or the screen that opened it, under whatever else is open: a busy overlay. */
  isOverOwner?: boolean;
  /** False for what leaves the screen below in use: strips, bars, bubbles. */
  isModal?: boolean;
  /** How it comes and goes; `slide` is up from the bottom edge. */
  motion?: 'fade' | 'slide' | 'none';
  /** Milliseconds of the way in and of the way out. */
  duration?: number;
  /** Of the way out alone. */
  leavingDuration?: number;
  /** The colour of the veil over what lies below. */
  backdrop?: string;
  onBackdropPress?: () => void;
  /** The back key, Escape and the browser's back button. Without it a modal window holds out against them. */
  onBackKey?: () => void;
  /** The content reaches under the phone's own bars, and keeps texts and buttons clear of them by itself. */
  isUnderBars?: boolean;
  /** Notices wait until it has gone. */
  isUndisturbed?: boolean;
  /** Places the content, which has all the window for itself. */
  style?: StyleProp<ViewStyle>;
  /** What screen readers call it. */
  label?: string;
  testID?: string;
}

export interface OpenWindow extends WindowLook {
  id: string;
  /** The window that it was opened from. */
  owner?: string;
  layer: Layer;
  order?: number;
  /** False while it leaves: it no longer takes touches or keys. */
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

export const isModal = (window: OpenWindow): boolean => window.isOpen && window.isModal !== false;

/** The window that has the user's touches and keys, if any. */
export const frontWindow = (): OpenWindow | undefined => windows.findLast(isModal);

/** More than 0 if the first one belongs over the other. */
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

/** Without a host nothing can leave. */
export const forgetWindows = () => change([]);

/** Lets it leave in its own way, with the content that it had. */
export function closeWindow(id: string): void {
  const closed = windows.find((window) => window.id === id);
  if (!closed?.isOpen) return;
  if (closed.motion === 'none') removeWindow(id);
  else change(windows.map((window) => (window === closed ? { ...closed, isOpen: false } : window)));
}

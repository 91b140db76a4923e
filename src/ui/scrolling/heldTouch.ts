import type { GestureResponderEvent } from 'react-native';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

export const ALL_WAYS: readonly SwipeDirection[] = ['up', 'down', 'left', 'right'];

let held: readonly SwipeDirection[] = [];

/** Called by what the finger goes down on: drags in these directions belong to it, not to what lies around it. */
export function holdTouch(directions: readonly SwipeDirection[]): void {
  held = [...held, ...directions];
}

/**
 * For what moves as a whole under a finger, called as a touch begins: tells from then on whether something inside
 * has that touch for itself. On phones a scroll view stands still once something around it follows the finger.
 */
export function watchTouch(_start: GestureResponderEvent, direction: SwipeDirection): () => boolean {
  held = [];
  return () => held.includes(direction);
}

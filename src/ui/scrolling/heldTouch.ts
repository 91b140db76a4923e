import type { GestureResponderEvent } from 'react-native';

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

export const ALL_WAYS: readonly SwipeDirection[] = ['up', 'down', 'left', 'right'];

let held: readonly SwipeDirection[] = [];

/**
 * Called by a component that a finger touches: drags in these directions belong to it, not to the components around it.
 */
export function holdTouch(directions: readonly SwipeDirection[]): void {
  held = [...held, ...directions];
}

/**
 * For components that follow the finger as a whole, such as a sheet. Call it when a touch begins: the returned function
 * tells whether something inside has claimed the drag with `holdTouch`. On phones, a scroll view stops as soon as a
 * component around it follows the finger.
 */
export function watchTouch(_start: GestureResponderEvent, direction: SwipeDirection): () => boolean {
  held = [];
  return () => held.includes(direction);
}

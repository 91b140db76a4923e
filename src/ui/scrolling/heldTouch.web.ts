import type { GestureResponderEvent } from 'react-native';
import type { SwipeDirection } from './heldTouch';

export const ALL_WAYS: readonly SwipeDirection[] = [];

/** Not needed in a browser: `holdsDrag` looks at the elements under the finger. */
export const holdTouch = (): void => undefined;

const FIELDS = 'input:not([type=checkbox]),textarea,[contenteditable=true]';

/** Whether the element can still scroll when a finger moves this way. */
export function canScroll(element: Element, direction: SwipeDirection): boolean {
  const { overflowX, overflowY, direction: reading } = getComputedStyle(element);
  const isUpright = direction === 'up' || direction === 'down';
  if (!/auto|scroll/.test(isUpright ? overflowY : overflowX)) return false;
  const room = isUpright
    ? element.scrollHeight - element.clientHeight
    : element.scrollWidth - element.clientWidth;
  // `passed` counts from the top or from the left edge.
  const left = reading === 'rtl' ? room + element.scrollLeft : element.scrollLeft;
  const passed = isUpright ? element.scrollTop : left;
  // 1 rather than 0, since positions may be fractions.
  return direction === 'down' || direction === 'right' ? passed >= 1 : room - passed >= 1;
}

/** Whether a drag that starts on `target` belongs to a field or to a list somewhere inside `box`. */
export function holdsDrag(target: EventTarget | null, box: Element, direction: SwipeDirection): boolean {
  if (!(target instanceof Element)) return false;
  if (target.closest(FIELDS)) return true;
  for (
    let element: Element | null = target;
    element && box.contains(element);
    element = element.parentElement
  )
    if (canScroll(element, direction)) return true;
  return false;
}

export function watchTouch(start: GestureResponderEvent, direction: SwipeDirection): () => boolean {
  const { target, currentTarget } = start as unknown as { target: EventTarget; currentTarget: Element };
  const isHeld = holdsDrag(target, currentTarget, direction);
  return () => isHeld;
}

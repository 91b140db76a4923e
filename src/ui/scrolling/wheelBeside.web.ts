import { canScroll } from './heldTouch.web';

/** Pixels in a line, the unit in which some browsers count. */
const LINE = 20;
/** Pixels from the edge of the frame, where pages scroll as a whole. */
const INSIDE = 4;

/** What the wheel scrolls from beside a place: nothing under a window, and no value that would change. */
function scrollerAt(x: number, y: number, way: 'up' | 'down'): Element | undefined {
  for (let element = document.elementFromPoint(x, y); element; element = element.parentElement)
    if (canScroll(element, way) && !element.closest('[role=slider]')) return element;
  return undefined;
}

/** On a wide page, the wheel also scrolls the app while the mouse is beside its frame. */
export function scrollFromBeside(event: WheelEvent): void {
  const { target, clientX, clientY, ctrlKey, deltaY, deltaMode } = event;
  const frame = document.querySelector('[data-frame]');
  // With the Ctrl key, the wheel zooms.
  if (!frame || frame.contains(target as Node) || ctrlKey || !deltaY) return;
  const { left, right, top, bottom } = frame.getBoundingClientRect();
  const way = deltaY > 0 ? 'up' : 'down';
  const edge = clientX < left ? left + INSIDE : right - INSIDE;
  const middle = (left + right) / 2;
  const y = Math.min(Math.max(clientY, top + INSIDE), bottom - INSIDE);
  const scroller =
    scrollerAt(edge, y, way) ?? scrollerAt(middle, y, way) ?? scrollerAt(middle, (top + bottom) / 2, way);
  if (!scroller) return;
  // For whoever listens to the user's scrolling.
  scroller.dispatchEvent(new WheelEvent('wheel', { deltaY }));
  scroller.scrollBy(0, deltaY * [1, LINE, scroller.clientHeight][deltaMode]);
}

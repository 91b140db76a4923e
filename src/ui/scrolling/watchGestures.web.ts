/*
 * Feeds the touch, wheel, key and scroll events of one element to a gesture tracker, which passes
 * what it makes of them to the caller's listeners. The DOM listeners share one abort signal, so
 * the returned function removes them together before it ends the tracker.
 */
import { createScrollGestures, type ScrollListeners } from './gestures';
import { withMouse } from './mouse.web';

const SCROLL_KEYS = /^(Arrow.*|Page.*|Home|End|Tab| )$/;

/** Reports how the user scrolls this element, which a mouse can pull along `pulled`. Returns a function that ends it. */
export function watchGestures(
  node: HTMLElement,
  pulled: 'x' | 'y' | undefined,
  listeners: ScrollListeners,
): () => void {
  const gestures = createScrollGestures(listeners);
  const end = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => node.addEventListener(name, listener, { passive: true, signal: end.signal });

  // `touches` holds the fingers still on the screen: a second finger starts nothing, and lifting
  // one of two ends nothing.
  on('touchstart', ({ touches }) => touches.length === 1 && gestures.touchStart());
  on('touchend', ({ touches }) => touches.length === 0 && gestures.touchEnd());
  on('touchcancel', gestures.touchEnd);
  on('wheel', gestures.nudge);
  on('keydown', ({ key }) => SCROLL_KEYS.test(key) && gestures.nudge());
  on('scroll', gestures.scroll);
  if (pulled) withMouse(({ letMousePull }) => letMousePull(node, pulled, gestures, end.signal), end.signal);

  return () => {
    end.abort();
    gestures.end();
  };
}

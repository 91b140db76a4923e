/*
 * Plays browser input into the scroll gestures and compares the order of the events that come out.
 * `watch` records them in `seen`, and fake timers let `wait` skip exactly the pause after which
 * scrolling counts as ended.
 */
import { createScrollGestures, SETTLE_MS } from './gestures';

function watch() {
  const seen: string[] = [];
  const gestures = createScrollGestures({
    beginDrag: () => seen.push('drag'),
    endDrag: () => seen.push('release'),
    beginMomentum: () => seen.push('momentum'),
    endMomentum: () => seen.push('rest'),
  });
  return { ...gestures, seen, wait: () => jest.advanceTimersByTime(SETTLE_MS) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a finger drags, lets go, and the content rolls out', () => {
  const { seen, wait, ...finger } = watch();
  finger.touchStart();
  finger.scroll();
  // A finger that rests on the screen is still dragging: no timer runs until it is lifted.
  wait();
  finger.scroll();
  finger.touchEnd();
  expect(seen).toEqual(['drag', 'release']);
  finger.scroll();
  finger.scroll();
  wait();
  expect(seen).toEqual(['drag', 'release', 'momentum', 'rest']);
});

test('a finger stops the rolling content', () => {
  const { seen, wait, ...finger } = watch();
  finger.touchStart();
  finger.scroll();
  finger.touchEnd();
  finger.scroll();
  finger.touchStart();
  // The new touch ends the momentum at once, without waiting for the timer. As it moves nothing,
  // it adds no events of its own.
  expect(seen).toEqual(['drag', 'release', 'momentum', 'rest']);
  finger.touchEnd();
  wait();
  expect(seen).toHaveLength(4);
});

test('a wheel or a key is one short drag with momentum, however many steps it takes', () => {
  const { seen, wait, ...wheel } = watch();
  for (let step = 0; step < 3; step++) {
    // Only the first step reports anything; the later ones find the content rolling and just
    // restart the timer.
    wheel.nudge();
    wheel.scroll();
  }
  wait();
  expect(seen).toEqual(['drag', 'release', 'momentum', 'rest']);
});

test('says nothing of taps, of keys that move nothing and of scrolling by the app', () => {
  const { seen, wait, ...other } = watch();
  other.touchStart();
  other.touchEnd();
  other.nudge();
  wait();
  // The key press has been forgotten after the pause, so this step counts as the app's.
  other.scroll();
  wait();
  expect(seen).toEqual([]);
});

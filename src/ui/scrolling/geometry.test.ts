/*
 * Checks that reading an offset, converting it to the other edge and scrolling back to it agree
 * for both origins.
 */
import { fromOtherEnd, mirrorScrollMethods, type Origin, scrollEvent } from './geometry.web';

/** A row of 1000 in a view of 300 that reads from right to left, moved on by 100. */
const row = () =>
  ({
    scrollLeft: -100,
    scrollTop: 0,
    scrollWidth: 1000,
    clientWidth: 300,
    offsetWidth: 300,
    scroll: jest.fn(),
  }) as unknown as HTMLElement & { scrollTo(target: object): void };

test.each<[Origin, number]>([
  ['first', 100],
  ['left', 600],
])('offsets from the %s edge', (origin, offset) => {
  // The row has 1000 - 300 = 700 to scroll. At `scrollLeft` -100 that is 100 from the first item
  // and 700 - 100 = 600 from the left.
  const node = row();
  const event = scrollEvent(node, true, origin);
  expect(event.nativeEvent.contentOffset.x).toBe(offset);
  expect(fromOtherEnd(event).nativeEvent.contentOffset.x).toBe(700 - offset);
  mirrorScrollMethods(node, origin);
  node.scrollTo({ x: offset, animated: false });
  expect(node.scroll).toHaveBeenCalledWith({ left: -100, behavior: 'auto' });
});

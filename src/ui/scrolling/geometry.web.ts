import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Where the horizontal offset of a right-to-left row counts from: on phones the left edge, in lists the first item. The
 * browser itself counts from the right edge, in negative numbers.
 */
export type Origin = 'left' | 'first';

const room = (node: HTMLElement) => node.scrollWidth - node.clientWidth;

const toOffset = (node: HTMLElement, origin: Origin) =>
  origin === 'first' ? -node.scrollLeft : room(node) + node.scrollLeft;

const toScrollLeft = (node: HTMLElement, origin: Origin, offset: number) =>
  origin === 'first' ? -offset : offset - room(node);

export const scrollEvent = (node: HTMLElement, mirrored: boolean, origin: Origin): ScrollEvent =>
  ({
    nativeEvent: {
      contentOffset: { x: mirrored ? toOffset(node, origin) : node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
    },
    timeStamp: Date.now(),
  }) as ScrollEvent;

/** Converts a scroll event from one `Origin` to the other. */
export function fromOtherEnd(event: ScrollEvent): ScrollEvent {
  const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
  const x = contentSize.width - layoutMeasurement.width - contentOffset.x;
  return { ...event, nativeEvent: { ...event.nativeEvent, contentOffset: { ...contentOffset, x } } };
}

interface ScrollTarget {
  x?: number;
  y?: number;
  animated?: boolean;
}

/** Replaces the scroll methods of a right-to-left row by ones whose offsets count from `origin`. */
export function mirrorScrollMethods(node: HTMLElement, origin: Origin): void {
  const go = (left: number, animated = true) => node.scroll({ left, behavior: animated ? 'smooth' : 'auto' });
  Object.assign(node, {
    scrollTo: ({ x = 0, animated }: ScrollTarget = {}) => go(toScrollLeft(node, origin, x), animated),
    scrollToEnd: ({ animated }: ScrollTarget = {}) => go(-room(node), animated),
  });
}

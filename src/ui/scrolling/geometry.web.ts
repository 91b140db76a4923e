import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Where an offset of a row counts from. In a row that reads from right to left the browser counts from the
 * right edge and below zero, phones count from the left edge, and lists from their first item.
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

/** The same event for a row's other origin. */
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

/** Gives the control's own methods the offsets that its users mean. */
export function mirrorScrollMethods(node: HTMLElement, origin: Origin): void {
  const go = (left: number, animated = true) => node.scroll({ left, behavior: animated ? 'smooth' : 'auto' });
  Object.assign(node, {
    scrollTo: ({ x = 0, animated }: ScrollTarget = {}) => go(toScrollLeft(node, origin, x), animated),
    scrollToEnd: ({ animated }: ScrollTarget = {}) => go(-room(node), animated),
  });
}

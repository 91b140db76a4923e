import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { device } from '../../platform/device';
import { direction } from '../../platform/direction';
import { offsetFromStart } from '../../ui';
import { distanceOf, type Ruler, rangeOf, STEP, valueAt, withinRuler } from './ruler';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Scroll positions count from the left edge in both writing directions. */
const positionOf = (ruler: Ruler, distance: number) =>
  direction.isRightToLeft() ? rangeOf(ruler) - distance : distance;

/** Keeps the ruler and the caller's `value` in step, whichever of them changes. */
export function useRuler(ruler: Ruler, value: number, onChange: (value: number) => void) {
  const { min, max } = ruler;
  const scroller = useRef<ScrollView>(null);
  /** The value under the line. */
  const current = useRef(value);
  /** Values that the caller was told. They may come back as `value` when the ruler has already moved on. */
  const told = useRef(new Set<number>());
  /** A scroll to `value` that waits until the ruler has its new length. */
  const pending = useRef<{ animated: boolean } | undefined>({ animated: false });
  /** Where the ruler is scrolling by itself. The values that it passes aren't reported. */
  const goal = useRef<number>(undefined);
  /** Where keys or a screen reader have sent the ruler, until it is there: the next step counts from here. */
  const sentTo = useRef<number>(undefined);
  const drawn = useRef(ruler);
  const [start] = useState(() => {
    const distance = distanceOf(ruler, value);
    // `contentOffset` is the only position that iPhones count from the start edge.
    return { x: device.platform === 'ios' ? distance : positionOf(ruler, distance), y: 0 };
  });

  function scrollTo(target: number, animated: boolean): void {
    scroller.current?.scrollTo({ x: positionOf(ruler, distanceOf(ruler, target)), y: 0, animated });
  }

  /** Puts the nearest value under the line; where the platform snaps, it is there already. */
  function settle({ nativeEvent }: ScrollEvent): void {
    const distance = offsetFromStart(nativeEvent);
    const nearest = valueAt(ruler, distance);
    if (Math.abs(distanceOf(ruler, nearest) - distance) >= 1) scrollTo(nearest, true);
  }

  function position(): void {
    if (!pending.current) return;
    const { animated } = pending.current;
    pending.current = undefined;
    sentTo.current = undefined;
    current.current = value;
    goal.current = animated ? distanceOf(ruler, value) : undefined;
    scrollTo(value, animated);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new value or ruler moves it
  useEffect(() => {
    const before = drawn.current;
    drawn.current = { min, max };
    const isOtherRuler = before.min !== min || before.max !== max;
    if (value === current.current) told.current.clear();
    else if (!told.current.has(value)) pending.current = { animated: true };
    // The same value has another position on the new ruler.
    if (isOtherRuler) pending.current ??= { animated: false };
    const hasItsLength = rangeOf(before) === rangeOf(ruler);
    if (hasItsLength && (isOtherRuler || pending.current?.animated)) position();
  }, [value, min, max]);

  return {
    scroller,
    start,
    onContentSizeChange: position,
    onScrollBeginDrag: () => {
      goal.current = undefined;
      sentTo.current = undefined;
    },
    onScroll({ nativeEvent }: ScrollEvent): void {
      if (pending.current) return;
      const distance = offsetFromStart(nativeEvent);
      if (goal.current !== undefined) {
        if (Math.abs(distance - goal.current) < STEP / 2) goal.current = undefined;
        return;
      }
      const next = valueAt(ruler, distance);
      if (next === sentTo.current) sentTo.current = undefined;
      if (next === current.current) return;
      current.current = next;
      told.current.add(next);
      onChange(next);
    },
    onMomentumScrollEnd(event: ScrollEvent): void {
      pending.current = undefined;
      goal.current = undefined;
      sentTo.current = undefined;
      settle(event);
    },
    settle,
    step(by: number): void {
      const next = Math.round(withinRuler(ruler, (sentTo.current ?? current.current) + by));
      sentTo.current = next === current.current ? undefined : next;
      scrollTo(next, true);
    },
  };
}

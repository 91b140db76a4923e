/*
 * Renders react-native-web's scroll view and adds to it from outside. `attach` keeps the element
 * in `node`, which the effects then read: one turns browser input into drag and momentum events,
 * the other keeps the view within reach of the keyboard. In a right-to-left row, events and scroll
 * methods are converted with the same `origin`, so an offset taken from an event can be passed
 * back to `scrollTo`.
 */
import { type Ref, use, useEffect, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, type ViewStyle } from 'react-native';
import { direction } from '../../platform/direction';
import { mirrorScrollMethods, type Origin, scrollEvent } from './geometry.web';
import { keepInKeyboardReach } from './keyboardReach.web';
import { ScrollPortContext } from './scrollPort';
import { watchGestures } from './watchGestures.web';

export type ScrollerProps = ScrollViewProps & { ref?: Ref<ScrollView>; origin?: Origin };

/** Items have to snap behind the padding before the first one. */
function snapInset(style: ScrollViewProps['contentContainerStyle'], horizontal: boolean): object {
  const { padding, paddingStart, paddingHorizontal, paddingTop, paddingVertical } =
    StyleSheet.flatten(style) ?? ({} as ViewStyle);
  // The most specific padding wins: `{ padding: 8, paddingStart: 16 }` gives a row an inset of 16.
  return horizontal
    ? { scrollPaddingInlineStart: paddingStart ?? paddingHorizontal ?? padding }
    : { scrollPaddingTop: paddingTop ?? paddingVertical ?? padding };
}

/**
 * react-native-web's scroll view with what it lacks compared to phones: events for drags and momentum, snapping to
 * items, and offsets that count from the same edge.
 */
export function Scroller({ ref, origin = 'left', ...props }: ScrollerProps) {
  const { horizontal, onScroll, pagingEnabled, snapToInterval, snapToOffsets, style } = props;
  const mirrored = Boolean(horizontal) && direction.isRightToLeft();
  const snaps = Boolean(pagingEnabled || snapToInterval || snapToOffsets);
  const latest = useRef(props);
  // Handlers may change with each render. Reading them from here spares the effect from starting
  // its listeners anew, which could cut a gesture short.
  latest.current = props;
  const node = useRef<HTMLElement>(null);
  const outer = use(ScrollPortContext);

  useEffect(() => {
    if (!node.current) return;
    const scroller = node.current;
    const report = (
      name: 'ScrollBeginDrag' | 'ScrollEndDrag' | 'MomentumScrollBegin' | 'MomentumScrollEnd',
    ) => latest.current[`on${name}`]?.(scrollEvent(scroller, mirrored, origin));
    // What snaps upright is a wheel.
    const upright = snaps ? 'y' : undefined;
    return watchGestures(scroller, horizontal ? 'x' : upright, {
      beginDrag: () => report('ScrollBeginDrag'),
      endDrag: () => report('ScrollEndDrag'),
      beginMomentum: () => report('MomentumScrollBegin'),
      endMomentum: () => report('MomentumScrollEnd'),
    });
  }, [horizontal, snaps, mirrored, origin]);

  // A `tabIndex` set by the caller is left alone: `keepInKeyboardReach` would add or remove the
  // same attribute.
  const hasOwnStop = props.tabIndex !== undefined;
  useLayoutEffect(
    () => (node.current && !hasOwnStop ? keepInKeyboardReach(node.current) : undefined),
    [hasOwnStop],
  );

  function attach(control: ScrollView | null): void {
    node.current = control as unknown as HTMLElement | null;
    // Comes before the caller's ref is filled, which then gets an element whose offsets already
    // count from `origin`.
    if (node.current && mirrored) mirrorScrollMethods(node.current, origin);
    if (typeof ref === 'function') ref(control);
    else if (ref) ref.current = control;
  }

  // What follows `{...props}` overrides the caller's values, while the throttle before it is only
  // a default.
  return (
    <ScrollPortContext value={horizontal ? outer : node}>
      <ScrollView
        scrollEventThrottle={16}
        {...props}
        ref={attach}
        pagingEnabled={snaps}
        style={[snaps && snapInset(props.contentContainerStyle, Boolean(horizontal)), style]}
        onScroll={
          onScroll && mirrored
            ? () => node.current && onScroll(scrollEvent(node.current, mirrored, origin))
            : onScroll
        }
      />
    </ScrollPortContext>
  );
}

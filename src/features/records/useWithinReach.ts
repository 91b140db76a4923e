import { useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

/**
 * Keeps a button of a scrolling list within reach: it stands at its place in the list, and at the lower edge while
 * that place lies further down. One item, such as the one being edited, stays in sight above it, also when the
 * keyboard makes the list smaller.
 */
export function useWithinReach(buttonHeight: number) {
  const scroller = useRef<ScrollView>(null);
  const [scrolled] = useState(() => new Animated.Value(0));
  const offset = useRef(0);
  const height = useRef(0);
  const items = useRef<Record<string, { y: number; height: number }>>({});
  const wanted = useRef('');
  const [room, setRoom] = useState<number>();
  const [place, setPlace] = useState<number>();

  function reveal(): void {
    const item = items.current[wanted.current];
    if (!item || !height.current) return;
    const lowest = item.y + item.height + buttonHeight - height.current;
    const y = Math.min(Math.max(offset.current, lowest), item.y);
    if (y !== offset.current) scroller.current?.scrollTo({ y, animated: true });
  }

  const isKnown = room !== undefined && place !== undefined;
  const lowest = (room ?? 0) - buttonHeight;
  const turn = (place ?? 0) - lowest;
  const translateY = scrolled.interpolate({
    inputRange: [turn, turn + 1],
    outputRange: [lowest, lowest - 1],
    extrapolateLeft: 'clamp',
  });

  return {
    scrollerProps: {
      ref: scroller,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
        scrolled.setValue(offset.current);
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
        setRoom(height.current);
        reveal();
      },
    },
    itemProps: (name: string) => ({
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        items.current[name] = nativeEvent.layout;
        if (name === wanted.current) reveal();
      },
    }),
    /** Also one that comes or moves only with the next drawing. */
    keepInSight: (name: string) => {
      wanted.current = name;
      reveal();
    },
    /** Of what stands in the list in place of the button. */
    placeProps: {
      style: { height: buttonHeight },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => setPlace(nativeEvent.layout.y),
    },
    buttonStyle: isKnown
      ? { top: 0, height: buttonHeight, transform: [{ translateY }] }
      : { bottom: 0, height: buttonHeight },
  };
}

import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

interface Place {
  y: number;
  height: number;
}

/**
 * Keeps a button of a scrolling list within reach: it stands at its place in the list, and over the lower edge
 * while that place lies further down. One item, such as the one being edited, stays in sight above it, also when
 * the keyboard makes the list smaller.
 */
export function useWithinReach(buttonHeight: number) {
  const scroller = useRef<ScrollView>(null);
  const items = useRef<Record<string, Place>>({});
  const wanted = useRef('');
  const view = useRef<Place>({ y: 0, height: 0 });
  const buttonPlace = useRef(0);
  const [isOverEdge, setOverEdge] = useState(false);

  function reveal(): void {
    const item = items.current[wanted.current];
    const { y: offset, height } = view.current;
    if (!item || !height) return;
    const lowest = item.y + item.height + buttonHeight - height;
    const y = Math.min(Math.max(offset, lowest), item.y);
    if (y !== offset) scroller.current?.scrollTo({ y, animated: true });
  }

  function place(): void {
    const { y, height } = view.current;
    setOverEdge(height > 0 && buttonPlace.current + buttonHeight > y + height + 1);
  }

  return {
    isOverEdge,
    scrollerProps: {
      ref: scroller,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        view.current.y = nativeEvent.contentOffset.y;
        place();
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        view.current.height = nativeEvent.layout.height;
        place();
        reveal();
      },
    },
    itemProps: (name: string) => ({
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        items.current[name] = nativeEvent.layout;
        if (name === wanted.current) reveal();
      },
    }),
    /** Of what holds the button's place in the list. */
    placeProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        buttonPlace.current = nativeEvent.layout.y;
        place();
      },
    },
    /** Also one that comes or moves only with the next drawing. */
    keepInSight: (name: string) => {
      wanted.current = name;
      reveal();
    },
  };
}

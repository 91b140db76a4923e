import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

interface Place {
  y: number;
  height: number;
}

/** Names the end of the items, where others are added. */
const END = '';

/**
 * Keeps the button below the items of a scrolling list within reach: it stands at its place, and over the list's
 * lower edge while that place lies further down. One item, such as the one being edited, stays in sight above it,
 * also when the keyboard makes the list smaller. The items stand first in the list.
 */
export function useWithinReach(buttonHeight: number) {
  const scroller = useRef<ScrollView>(null);
  const view = useRef<Place>({ y: 0, height: 0 });
  const items = useRef<Record<string, Place>>({});
  const wanted = useRef<string>(undefined);
  const [isOverEdge, setOverEdge] = useState(false);

  function reveal(): void {
    const item = items.current[wanted.current ?? 'none'];
    const { y: offset, height } = view.current;
    if (!item || !height) return;
    const lowest = item.y + item.height + buttonHeight - height;
    const y = Math.min(Math.max(offset, lowest), item.y);
    if (y !== offset) scroller.current?.scrollTo({ y, animated: true });
  }

  function placeButton(): void {
    const { y, height } = view.current;
    const end = items.current[END];
    // A pixel may go by rounding.
    setOverEdge(Boolean(end && height) && end.y + buttonHeight > y + height + 1);
  }

  function keepInSight(name: string): void {
    wanted.current = name;
    reveal();
  }

  return {
    isOverEdge,
    scrollerProps: {
      ref: scroller,
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        view.current.y = nativeEvent.contentOffset.y;
        placeButton();
      },
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        view.current.height = nativeEvent.layout.height;
        placeButton();
        reveal();
      },
    },
    /** Of the box around all items. A browser tells only new sizes, not new places. */
    itemsProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        items.current[END] = { y: nativeEvent.layout.height, height: 0 };
        placeButton();
        if (wanted.current === END) reveal();
      },
    },
    itemProps: (name: string) => ({
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        items.current[name] = nativeEvent.layout;
      },
    }),
    keepInSight,
    /** Also the one that comes with the next drawing. */
    keepEndInSight: () => keepInSight(END),
  };
}

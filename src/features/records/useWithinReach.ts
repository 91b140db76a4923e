import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

interface Place {
  y: number;
  height: number;
}

/** The name of the end of the items, where new ones are added. */
const END = '';

/**
 * Keeps the button below the items of a scrolling list within reach. While its place is further down than the visible
 * part, `isOverEdge` is true, and the button belongs over the list's lower edge. One item, such as the one being
 * edited, stays visible above the button, also when the keyboard makes the list smaller. The items must be the first
 * content of the list.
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
    // Allows for a pixel of rounding.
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
    /**
     * For the box around all items. Its height gives their end, because browsers only report new sizes, not new
     * positions.
     */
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
    /** Also for an item that was just added and isn't rendered yet. */
    keepEndInSight: () => keepInSight(END),
  };
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { ScrollView, ScrollViewProps, View } from 'react-native';

const MARGIN = 8;

/**
 * Scrolls to the card that is due, so that nobody has to look for it. Once for each value of `due`, which identifies
 * that card. If the user has scrolled before the first value was known, nothing moves.
 */
export function useShowNext(due?: string | number) {
  const scroll = useRef<ScrollView>(null);
  const card = useRef<View>(null);
  const offset = useRef(0);
  const shown = useRef<typeof due>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (due === undefined || shown.current === due) return undefined;
      // After the layout.
      const frame = requestAnimationFrame(() => {
        const port = scroll.current as unknown as View | null;
        port?.measureInWindow?.((_x, top, _width, height) =>
          card.current?.measureInWindow((_left, cardTop, _cardWidth, cardHeight) => {
            if (!cardHeight) return;
            const isLooking = shown.current === undefined && offset.current > 0;
            shown.current = due;
            const isInSight = cardTop >= top && cardTop + cardHeight <= top + height;
            if (isInSight || isLooking) return;
            scroll.current?.scrollTo({ y: offset.current + cardTop - top - MARGIN, animated: false });
          }),
        );
      });
      return () => cancelAnimationFrame(frame);
    }, [due]),
  );
  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  return { card, scrollProps: { scrollRef: scroll, onScroll, scrollEventThrottle: 50 } };
}

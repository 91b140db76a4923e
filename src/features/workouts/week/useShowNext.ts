import { useCallback, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

const MARGIN = 16;

/**
 * Brings the workout that is due into sight when the week first shows, so that nobody has to look for it. The first
 * reference is for the scroll view, the second for the card.
 */
export function useShowNext(isDue: boolean) {
  const scroll = useRef<ScrollView>(null);
  const hasShown = useRef(false);
  const card = useCallback(
    (view: View | null) => {
      if (!view || !isDue || hasShown.current) return;
      // Once everything has its place.
      requestAnimationFrame(() => {
        const frame = scroll.current as unknown as View | null;
        frame?.measureInWindow?.((_x, top, _width, height) =>
          view.measureInWindow((_left, cardTop, _cardWidth, cardHeight) => {
            if (hasShown.current || !cardHeight) return;
            hasShown.current = true;
            const hidden = cardTop + cardHeight + MARGIN - (top + height);
            if (hidden > 0) scroll.current?.scrollTo({ y: hidden, animated: true });
          }),
        );
      });
    },
    [isDue],
  );
  return [scroll, card] as const;
}

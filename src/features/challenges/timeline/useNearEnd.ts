import { useMemo, useRef } from 'react';
import type { FlatListProps } from 'react-native';

/** The end of a list is near when it is this many window heights away. */
const NEAR = 0.5;

type Reports = Pick<FlatListProps<unknown>, 'onScroll' | 'onLayout' | 'onContentSizeChange'>;

/**
 * Calls `onNear` whenever the end of a list is near, by scrolling or because the list is short. `onAnew` is called
 * while the end is far away, and when the user begins to drag.
 */
export function useNearEnd(onNear: () => void, onAnew: () => void) {
  const at = useRef({ offset: 0, window: 0, content: 0 }).current;
  return useMemo(() => {
    const isNear = () => at.window > 0 && at.content > 0 && at.offset + at.window * (1 + NEAR) >= at.content;
    const look = () => (isNear() ? onNear() : onAnew());
    return {
      /** The event handlers for the list. `own` are those of its screen, which are called first. */
      watch: (own: Reports = {}) =>
        ({
          onScroll: (event) => {
            own.onScroll?.(event);
            const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
            // In browsers, a page that is covered reports a height of 0.
            if (!layoutMeasurement.height) return;
            Object.assign(at, {
              offset: contentOffset.y,
              window: layoutMeasurement.height,
              content: contentSize.height,
            });
            look();
          },
          onScrollBeginDrag: onAnew,
          // At the very end, dragging causes no scroll events.
          onScrollEndDrag: look,
          onLayout: (event) => {
            own.onLayout?.(event);
            at.window = event.nativeEvent.layout.height || at.window;
          },
          onContentSizeChange: (width, height) => {
            own.onContentSizeChange?.(width, height);
            at.content = height || at.content;
          },
          // Called once the last row is drawn. Until then the list seems shorter than it is.
          onEndReached: () => isNear() && onNear(),
          onEndReachedThreshold: NEAR,
        }) satisfies Partial<FlatListProps<unknown>>,
    };
  }, [at, onNear, onAnew]);
}

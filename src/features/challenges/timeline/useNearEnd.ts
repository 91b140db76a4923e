import { useMemo, useRef } from 'react';
import type { FlatListProps } from 'react-native';

/** So many heights of the window before its end a list is near it. */
const NEAR = 0.5;

type Reports = Pick<FlatListProps<unknown>, 'onScroll' | 'onLayout' | 'onContentSizeChange'>;

/**
 * Calls back whenever the end of a list is near, however the list came there: thrown, dragged, short from the start, or
 * shorter than before. `onAnew` comes first when the user has been away from the end, or pulls at it once more.
 */
export function useNearEnd(onNear: () => void, onAnew: () => void) {
  const at = useRef({ offset: 0, window: 0, content: 0 }).current;
  return useMemo(() => {
    const isNear = () => at.window > 0 && at.content > 0 && at.offset + at.window * (1 + NEAR) >= at.content;
    const look = () => (isNear() ? onNear() : onAnew());
    return {
      /** What the list reports; its screen hears it first. */
      watch: (own: Reports = {}) =>
        ({
          onScroll: (event) => {
            own.onScroll?.(event);
            const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
            // A browser takes a page that is covered for one without any height.
            if (!layoutMeasurement.height) return;
            Object.assign(at, {
              offset: contentOffset.y,
              window: layoutMeasurement.height,
              content: contentSize.height,
            });
            look();
          },
          onScrollBeginDrag: onAnew,
          // At the very end a finger moves nothing.
          onScrollEndDrag: look,
          onLayout: (event) => {
            own.onLayout?.(event);
            at.window = event.nativeEvent.layout.height || at.window;
          },
          onContentSizeChange: (width, height) => {
            own.onContentSizeChange?.(width, height);
            at.content = height || at.content;
          },
          // Once the last row is drawn: until then the list seems shorter than it is.
          onEndReached: () => isNear() && onNear(),
          onEndReachedThreshold: NEAR,
        }) satisfies Partial<FlatListProps<unknown>>,
    };
  }, [at, onNear, onAnew]);
}

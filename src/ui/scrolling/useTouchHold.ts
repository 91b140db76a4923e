import { useRef } from 'react';
import type {
  GestureResponderEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewProps,
} from 'react-native';
import { holdTouch } from './heldTouch';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Properties with which a scroll view claims the drags that it can still follow, see `watchTouch`. */
export function useTouchHold(props: ScrollViewProps): ScrollViewProps {
  const { horizontal, contentOffset, onScroll, onScrollEndDrag, onMomentumScrollEnd, onTouchStart } = props;
  const passed = useRef(contentOffset?.y ?? 0);
  const follow = (report?: (event: ScrollEvent) => void) => (event: ScrollEvent) => {
    passed.current = event.nativeEvent.contentOffset.y;
    report?.(event);
  };
  return {
    // Only with `onScroll` does a phone report each scroll step. Otherwise the end of a movement is enough here.
    ...(onScroll && { onScroll: follow(onScroll) }),
    onScrollEndDrag: follow(onScrollEndDrag),
    onMomentumScrollEnd: follow(onMomentumScrollEnd),
    onTouchStart: (event: GestureResponderEvent) => {
      if (horizontal) holdTouch(['left', 'right']);
      else holdTouch(passed.current > 0 ? ['up', 'down'] : ['up']);
      onTouchStart?.(event);
    },
  };
}

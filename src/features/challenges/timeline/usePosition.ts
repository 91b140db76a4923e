import { useEffect, useRef, useState } from 'react';
import type {
  Animated,
  FlatList,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
} from 'react-native';
import type { FeedPost } from '../../../api/records';
import { Responsive } from '../../../ui';
import { FOOT_HEIGHT } from './ListFoot';

/** The height of the bar that covers the top of the list. */
const COVERED = Responsive.rh(100);

/** The lowest part of the list header, which a floating button may cover. */
const MARGIN = Responsive.rh(16);

/** Tracks whether the posts below the list header are in sight, and scrolls to a new one. */
export function usePosition(newest?: FeedPost, scroll?: Animated.Value) {
  const list = useRef<FlatList<FeedPost>>(null);
  const at = useRef({ header: 0, window: 0, offset: 0 }).current;
  const [arePostsInSight, setInSight] = useState(true);

  // Scrolls to a post that was just shared. Before that, the user may have been far below.
  useEffect(() => {
    if (newest) list.current?.scrollToOffset({ offset: Math.max(at.header - COVERED, 0), animated: false });
  }, [newest, at]);

  const look = () => {
    if (at.header && at.window) setInSight(at.header - at.offset <= at.window - FOOT_HEIGHT + MARGIN);
  };
  // In browsers, a page that is covered reports a height of 0.
  const measure =
    (part: 'header' | 'window') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      at[part] = nativeEvent.layout.height || at[part];
      look();
    };
  return {
    list,
    arePostsInSight,
    measureHeader: measure('header'),
    measureWindow: measure('window'),
    follow: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      at.offset = nativeEvent.contentOffset.y;
      scroll?.setValue(at.offset);
      look();
    },
  };
}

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

/** What lies over the top of the list. */
const COVERED = Responsive.rh(100);

/** At the end of the header, which may lie under a button that floats over the posts. */
const MARGIN = Responsive.rh(16);

/** Follows where the posts stand under their header. */
export function usePosition(newest?: FeedPost, scroll?: Animated.Value) {
  const list = useRef<FlatList<FeedPost>>(null);
  const at = useRef({ header: 0, window: 0, offset: 0 }).current;
  const [arePostsInSight, setInSight] = useState(true);

  // Brings a post that was just shared into sight: its writer may have left from far below.
  useEffect(() => {
    if (newest) list.current?.scrollToOffset({ offset: Math.max(at.header - COVERED, 0), animated: false });
  }, [newest, at]);

  const look = () => {
    if (at.header && at.window) setInSight(at.header - at.offset <= at.window - FOOT_HEIGHT + MARGIN);
  };
  // A browser takes a page that is covered for one without any height.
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

import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** Milliseconds that a smooth scroll takes at most. */
const SCROLLING = 500;

/**
 * Keeps the end of the conversation visible above the answer panel. `panel` is that panel's height, 0 while there is
 * none. When the panel closes, its space stays and is filled by the next bubbles, so that the conversation doesn't move
 * back.
 */
export function useFollowing(panel: number) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const size = useRef({ window: 0, talk: 0 });
  const [room, setRoom] = useState(0);

  const follow = useCallback(() => {
    const end = size.current.talk - size.current.window;
    const y = panel ? end + panel : Math.max(end, offset.current);
    scroller.current?.scrollTo({ y: Math.max(y, 0), animated: true });
  }, [panel]);

  useEffect(() => {
    follow();
    if (!panel) return undefined;
    setRoom((before) => Math.max(before, panel));
    // If this space were reduced while it is visible, the bubbles would jump.
    const timer = setTimeout(() => setRoom(panel), SCROLLING);
    return () => clearTimeout(timer);
  }, [panel, follow]);

  const measure = (part: 'window' | 'talk') => (event: LayoutChangeEvent) => {
    size.current[part] = event.nativeEvent.layout.height;
    follow();
  };

  return {
    scroller,
    room,
    follow,
    onWindowLayout: measure('window'),
    onTalkLayout: measure('talk'),
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void {
      offset.current = event.nativeEvent.contentOffset.y;
    },
  };
}

import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';
import type { Box } from './placeBubble';

const LOOK_MS = 100;

export interface Anchor {
  target: Box;
  room: { width: number; height: number };
}

const isSame = (one: Anchor | undefined, other: Anchor) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Where the target lies inside the room, once it has come to rest: screens slide in, and lists grow above it.
 * It is followed for as long as the bubble shows.
 */
export function useAnchor(target: RefObject<View | null>, room: RefObject<View | null>): Anchor | undefined {
  const [anchor, setAnchor] = useState<Anchor>();
  useEffect(() => {
    let last: Anchor | undefined;
    const look = () =>
      room.current?.measureInWindow((left, top, roomWidth, roomHeight) =>
        target.current?.measureInWindow((x, y, width, height) => {
          const now = {
            target: { x: x - left, y: y - top, width, height },
            room: { width: roomWidth, height: roomHeight },
          };
          if (isSame(last, now)) setAnchor((shown) => (isSame(shown, now) ? shown : now));
          last = now;
        }),
      );
    look();
    const timer = setInterval(look, LOOK_MS);
    return () => clearInterval(timer);
  }, [target, room]);
  return anchor;
}

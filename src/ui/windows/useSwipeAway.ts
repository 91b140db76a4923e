import { use, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { type SwipeDirection, watchTouch } from '../scrolling/heldTouch';
import { useNativeDriver } from './animations';
import { OwnerContext } from './Window';

const WAYS = { up: ['dy', -1], down: ['dy', 1], left: ['dx', -1], right: ['dx', 1] } as const;

/** Points in a millisecond: such a short swipe counts as well. */
const FLICK = 0.5;

interface Swipe {
  direction: SwipeDirection | null;
  onSwipe?: () => void;
  /** The way from which on letting go counts. */
  distance?: number;
  /** The way from which on a touch is a swipe. */
  start?: number;
}

/**
 * Lets what lies in a window follow the finger and reports a completed swipe. The window stays if its owner lets
 * it. A drag that starts in a field, or in something that can still scroll that way, is none.
 */
export function useSwipeAway({ direction, onSwipe, distance = 80, start = 6 }: Swipe) {
  const isOpen = use(OwnerContext)?.isOpen !== false;
  const [way] = useState(() => new Animated.Value(0));
  const latest = useRef({ isOpen, onSwipe });
  useEffect(() => {
    latest.current = { isOpen, onSwipe };
  });
  // It may be called back while it is on its way out.
  useEffect(() => {
    if (isOpen) way.setValue(0);
  }, [isOpen, way]);

  const { panHandlers } = useMemo(() => {
    const [axis, sign] = WAYS[direction ?? 'down'];
    const across = axis === 'dy' ? 'dx' : 'dy';
    const goBack = () => {
      if (latest.current.isOpen) Animated.spring(way, { toValue: 0, bounciness: 0, useNativeDriver }).start();
    };
    let isHeld = () => false;
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: (start) => {
        isHeld = watchTouch(start, direction ?? 'down');
        return false;
      },
      onMoveShouldSetPanResponder: (_, move) =>
        direction !== null &&
        !isHeld() &&
        move[axis] * sign > start &&
        Math.abs(move[axis]) > Math.abs(move[across]),
      onPanResponderMove: (_, move) => way.setValue(Math.max(0, move[axis] * sign) * sign),
      onPanResponderRelease: (_, move) => {
        const isFlick = move[axis === 'dy' ? 'vy' : 'vx'] * sign > FLICK;
        if (isFlick || move[axis] * sign > distance) latest.current.onSwipe?.();
        // By then the owner has had its say.
        requestAnimationFrame(goBack);
      },
      onPanResponderTerminate: goBack,
    });
  }, [direction, distance, start, way]);

  const isUpright = direction === null || WAYS[direction][0] === 'dy';
  return {
    panHandlers,
    style: { transform: [isUpright ? { translateY: way } : { translateX: way }] },
  };
}

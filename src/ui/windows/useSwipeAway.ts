import { use, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { type SwipeDirection, watchTouch } from '../scrolling/heldTouch';
import { useNativeDriver } from './animations';
import { OwnerContext } from './Window';

const WAYS = { up: ['dy', -1], down: ['dy', 1], left: ['dx', -1], right: ['dx', 1] } as const;

/** Points per millisecond. A swipe this fast counts even if it is short. */
const FLICK = 0.5;

interface Swipe {
  direction: SwipeDirection | null;
  onSwipe?: () => void;
  /** The distance from which a swipe counts when the user lets go. */
  distance?: number;
  /** The distance from which a touch becomes a swipe. */
  start?: number;
}

/**
 * Lets the content of a window follow the finger, and calls `onSwipe` after a completed swipe. If the owner doesn't
 * close the window then, it moves back. Drags that start in a text field, or in something that can still scroll that
 * way, don't count.
 */
export function useSwipeAway({ direction, onSwipe, distance = 80, start = 6 }: Swipe) {
  const isOpen = use(OwnerContext)?.isOpen !== false;
  const [way] = useState(() => new Animated.Value(0));
  const latest = useRef({ isOpen, onSwipe });
  useEffect(() => {
    latest.current = { isOpen, onSwipe };
  });
  // The window may open again during its closing animation.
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
        // One frame later, once the owner has had the chance to close the window.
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

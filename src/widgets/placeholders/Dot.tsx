/*
 * Draws a round dot whose colour switches at once when `active` changes, while its size glides to
 * the new scale.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '../../ui';

export interface DotProps {
  active?: boolean;
  /** Its diameter. */
  size?: number;
  background?: string;
  activeBackground?: string;
  /** Free space on each side. */
  dotMargin?: number;
  /** Milliseconds of each change of size. */
  animationDuration?: number;
  /**
   * The factor applies to the drawing, not the layout: at 1.4 a dot of 7 looks 9.8 wide, and its
   * neighbours don't move.
   */
  animationScale?: number;
}

/** Grows while it is active. */
export function Dot({
  active = false,
  size = 7,
  background = '#EEEEEE',
  activeBackground = '#fff',
  dotMargin = 5,
  animationDuration = 400,
  animationScale = 1.4,
}: DotProps) {
  // Created once and kept, so redraws don't reset the size.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const toValue = active ? animationScale : 1;
    const run = Animated.timing(scale, { toValue, duration: animationDuration, useNativeDriver });
    run.start();
    // Ends a run that a newer change or unmounting overtakes; the next one goes on from the size
    // reached.
    return () => run.stop();
  }, [active, animationScale, animationDuration, scale]);
  return (
    <Animated.View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        marginHorizontal: dotMargin,
        backgroundColor: active ? activeBackground : background,
        transform: [{ scale }],
      }}
    />
  );
}

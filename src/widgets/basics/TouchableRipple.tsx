/*
 * Wraps its child in a pressable and animates the child's size. A press only sets a flag; the
 * effect then moves progress towards scale, or back to 0 on release, and the interpolation turns
 * progress into a size.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { TrivonaPressable, useNativeDriver } from '../../ui';

const MOVE_MS = 100;
/** How much of its size the child loses at `scale` 1. */
const LOSS = 0.1;

export interface TouchableRippleProps {
  onPress?: () => void;
  /** 0.2 shrinks the child to 98 %. */
  scale: number;
  children?: ReactNode;
}

/** Its child shrinks while it is pressed. */
export function TouchableRipple({ onPress, scale, children }: TouchableRippleProps) {
  const [isPressed, setPressed] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    const toValue = isPressed ? scale : 0;
    const run = Animated.timing(progress, { toValue, duration: MOVE_MS, easing, useNativeDriver });
    run.start();
    // Ends the running move before the next one starts, so an early release turns back from the
    // size reached so far.
    return () => run.stop();
  }, [isPressed, scale, progress]);
  // With a scale of 0.5 progress ends at 0.5, which gives 1 - 0.5 * 0.1 = 0.95. The clamp holds
  // the size at 0.9 for any scale above 1.
  const size = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [1, 1 - LOSS],
    extrapolate: 'clamp',
  });
  return (
    <TrivonaPressable
      accessibilityRole="button"
      onPress={onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
    >
      <Animated.View style={{ transform: [{ scale: size }] }}>{children}</Animated.View>
    </TrivonaPressable>
  );
}

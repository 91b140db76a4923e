import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { windowSize } from '../../platform/window';
import { useNativeDriver } from './animations';
import { DOUBLE_TAP_MS } from './useSecondTap';

/**
 * Lies over a window that has just opened, and catches the second half of a double tap: it would press whatever has
 * come up under the finger. It slides away at once, without drawing the window anew.
 */
export function Shield() {
  const [isAway] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(isAway, { toValue: 1, delay: DOUBLE_TAP_MS, duration: 0, useNativeDriver });
    run.start();
    return () => run.stop();
  }, [isAway]);
  const translateY = isAway.interpolate({ inputRange: [0, 1], outputRange: [0, windowSize().height] });
  return <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]} />;
}

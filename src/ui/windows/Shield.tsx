import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { windowSize } from '../../platform/window';
import { useNativeDriver } from './animations';
import { DOUBLE_TAP_MS } from './useSecondTap';

/**
 * Covers a window for a moment after it has opened, so that the second half of a double tap doesn't press what has come
 * up under the finger. An animation moves it away, without a new render of the window.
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

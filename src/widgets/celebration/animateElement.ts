import { Animated } from 'react-native';
import { useNativeDriver as canUseNativeDriver } from '../../ui/windows/animations';

interface Entrance {
  initialValue: Animated.Value;
  /** Milliseconds. */
  delay?: number;
  duration?: number;
  toValue?: number;
  /** Not called if the entrance was stopped. */
  onFinish?: () => void;
  useNativeDriver?: boolean;
  type?: 'timing' | 'spring';
}

/** Starts one step of a celebration's staged entrance. The returned function stops it. */
export function animateElement(entrance: Entrance): () => void {
  const { initialValue, delay = 0, duration, toValue = 1, onFinish, type = 'timing' } = entrance;
  const common = {
    toValue,
    delay,
    useNativeDriver: (entrance.useNativeDriver ?? true) && canUseNativeDriver,
  };
  const run =
    type === 'spring'
      ? Animated.spring(initialValue, { ...common, bounciness: 16 })
      : Animated.timing(initialValue, { ...common, duration });
  run.start(({ finished }) => finished && onFinish?.());
  return () => run.stop();
}

import { Animated, Platform } from 'react-native';

/** Browsers have no native animation driver. */
export const useNativeDriver = Platform.OS !== 'web';

type Finish = (result: { finished: boolean }) => void;

const run = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver });

/** Animates from the current value: `_start` has no effect. `onDone` is also called if the animation is stopped. */
export function sliding(
  value: Animated.Value,
  _start: number,
  target: number,
  duration: number,
  onDone?: Finish,
): void {
  run(value, target, duration).start(onDone);
}

/** Animates back and forth until the value's animation is stopped. */
export function fading(value: Animated.Value, first: number, second: number, duration: number): void {
  const pulse = Animated.sequence([run(value, first, duration), run(value, second, duration)]);
  // By default each round would begin with a jump to where the first one started.
  Animated.loop(pulse, { resetBeforeIteration: false }).start();
}

/** Animates from `start` to `end` again and again, until the value's animation is stopped. */
export function loading(value: Animated.Value, start: number, end: number, duration: number): void {
  run(value, end, duration).start(({ finished }) => {
    if (!finished) return;
    value.setValue(start);
    loading(value, start, end, duration);
  });
}

import { Animated, Platform } from 'react-native';

/** A browser has no animation driver of its own. */
export const useNativeDriver = Platform.OS !== 'web';

type Finish = (result: { finished: boolean }) => void;

const run = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver });

/** Runs from where the value stands. `onDone` comes at the end, reached or not. */
export function sliding(
  value: Animated.Value,
  _start: number,
  target: number,
  duration: number,
  onDone?: Finish,
): void {
  run(value, target, duration).start(onDone);
}

/** There and back until the value's animation is stopped. */
export function fading(value: Animated.Value, first: number, second: number, duration: number): void {
  const pulse = Animated.sequence([run(value, first, duration), run(value, second, duration)]);
  // A reset would make it jump to the value that it was created with.
  Animated.loop(pulse, { resetBeforeIteration: false }).start();
}

/** Over and over from the start until the value's animation is stopped. */
export function loading(value: Animated.Value, start: number, end: number, duration: number): void {
  run(value, end, duration).start(({ finished }) => {
    if (!finished) return;
    value.setValue(start);
    loading(value, start, end, duration);
  });
}

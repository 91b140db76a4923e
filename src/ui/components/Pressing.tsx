/*
 * Wraps `Pressable` with feedback for a press: a ripple on Android, a lower opacity elsewhere.
 */
import type { Ref } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { useTouchRoom } from '../touchRoom';

const RIPPLE = { color: 'rgba(255, 255, 255, .3)' };
/**
 * False on Android, where the ripple does the job; a style list skips it.
 */
const PRESSED = Platform.OS !== 'android' && { opacity: 0.75 };

interface PressingProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  /**
   * Not a function, unlike in `Pressable`, because it becomes part of a list.
   */
  style?: StyleProp<ViewStyle>;
}

/** A button that shows a press as the platform's own buttons do. */
export const Pressing = ({ style, ...others }: PressingProps) => (
  <Pressable
    accessibilityRole="button"
    android_ripple={RIPPLE}
    {...others}
    {...useTouchRoom(others)}
    style={({ pressed }) => [style, pressed && PRESSED]}
  />
);

import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Keyboard, type KeyboardEvent, StyleSheet, TextInput } from 'react-native';
import { windowSize } from '../platform/window';
import { useNativeDriver } from '../ui';

const DURATION = 100;

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, start: 0, width: '100%', height: '100%' },
});

/** Moves its content up as far as the keyboard would cover the focused field. Only iOS needs it. */
export function KeyboardShift({ children }: { children: () => ReactNode }) {
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    let place = 0;
    const moveTo = (toValue: number) => {
      place = toValue;
      Animated.timing(shift, { toValue, duration: DURATION, useNativeDriver }).start();
    };
    const clear = ({ endCoordinates }: KeyboardEvent) =>
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
        const gap = windowSize().height - endCoordinates.height - (y + height);
        // The user may come here from another field, with the content moved up already.
        if (gap < 0) moveTo(place + gap);
      });
    const notices = [
      Keyboard.addListener('keyboardWillShow', clear),
      Keyboard.addListener('keyboardWillHide', () => moveTo(0)),
    ];
    return () => {
      for (const notice of notices) notice.remove();
    };
  }, [shift]);
  return (
    <Animated.View style={[styles.layer, { transform: [{ translateY: shift }] }]}>{children()}</Animated.View>
  );
}

import { useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  Platform,
  StyleSheet,
  View,
} from 'react-native';

const styles = StyleSheet.create({ whole: { flex: 1 } });

/**
 * Ends above the keyboard. Only needed on iOS. React Native's own view mistakes its position in its parent for that on
 * the screen, so the real one is measured.
 */
export function TrivonaKeyboardAvoidingView({ style, ...others }: KeyboardAvoidingViewProps) {
  const box = useRef<View>(null);
  const [top, setTop] = useState(0);
  const measure = () => box.current?.measureInWindow((_x, y) => setTop(y));
  return (
    <View ref={box} collapsable={false} style={style} onLayout={measure}>
      <KeyboardAvoidingView
        enabled={Platform.OS === 'ios'}
        behavior="padding"
        keyboardVerticalOffset={top}
        {...others}
        style={styles.whole}
      />
    </View>
  );
}

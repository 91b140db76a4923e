import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { useKeyboardHeight } from '../../platform/keyboard';
import { windowSize } from '../../platform/window';

const isIPhone = Platform.OS === 'ios';

const styles = StyleSheet.create({ whole: { flex: 1 } });

/** The next change of the layout takes as long as the keyboard does. */
function useKeyboardPace(): void {
  useEffect(() => {
    if (!isIPhone) return undefined;
    const notices = (['keyboardWillShow', 'keyboardWillHide'] as const).map((notice) =>
      Keyboard.addListener(notice, Keyboard.scheduleLayoutAnimation),
    );
    return () => {
      for (const notice of notices) notice.remove();
    };
  }, []);
}

/**
 * Ends above the keyboard. Only needed on iOS. React Native's own view mistakes its position in its parent for that on
 * the screen, and doesn't take a correction while the keyboard is open.
 */
export function TrivonaKeyboardAvoidingView({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const box = useRef<View>(null);
  const keyboard = useKeyboardHeight(isIPhone);
  /** The height of the window below this view: the keyboard covers that first. */
  const [below, setBelow] = useState(0);
  const measure = () =>
    box.current?.measureInWindow((_x, y, _width, height) => setBelow(windowSize().height - y - height));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page may have moved since its layout
  useEffect(() => {
    if (keyboard) measure();
  }, [keyboard]);
  useKeyboardPace();
  const paddingBottom = keyboard && Math.max(keyboard - below, 0);
  return (
    <View ref={box} collapsable={false} style={style} onLayout={measure}>
      <View style={[styles.whole, { paddingBottom }]}>{children}</View>
    </View>
  );
}

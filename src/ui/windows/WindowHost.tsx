import { type ReactNode, use, useEffect, useSyncExternalStore } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onBackKey } from '../../platform/backKey';
import { useKeyboardHeight } from '../../platform/keyboard';
import { Covered } from './Covered';
import { forgetWindows, frontWindow, isModal, openWindows, watchWindows } from './openWindows';
import { ReturnShield } from './ReturnShield';
import { WindowFrame } from './WindowFrame';

const styles = StyleSheet.create({ screens: { flex: 1 } });

function pressBackKey(): boolean {
  const front = frontWindow();
  front?.onBackKey?.();
  return front !== undefined;
}

interface WindowHostProps {
  /** The insets of the phone's own bars in the root view. By default those of the surrounding context. */
  insets?: EdgeInsets | null;
  children?: ReactNode;
}

/**
 * Draws all windows of the app over its children, the screens. It has to be directly inside the root view, so that
 * windows reach under the phone's own bars. Tests of components with windows have to render it around them.
 */
export function WindowHost({ insets, children }: WindowHostProps) {
  const windows = useSyncExternalStore(watchWindows, openWindows, openWindows);
  const front = windows.findLastIndex(isModal);
  // A busy overlay closes without a touch, so it needs no `ReturnShield`.
  const isAsking = windows.some((window) => isModal(window) && !window.isOverOwner);
  const around = use(SafeAreaInsetsContext);
  const bars = insets ?? around;
  // On Android the root view itself ends above the keyboard.
  const keyboard = useKeyboardHeight(Platform.OS !== 'android');
  useEffect(() => onBackKey(pressBackKey), []);
  useEffect(() => forgetWindows, []);
  const frames = windows.map((window, index) => (
    <WindowFrame key={window.id} window={window} isCovered={index < front} keyboard={keyboard} />
  ));
  return (
    <>
      <Covered style={styles.screens} isCovered={front >= 0}>
        {children}
        <ReturnShield isCovered={isAsking} />
      </Covered>
      <SafeAreaInsetsContext value={keyboard && bars ? { ...bars, bottom: 0 } : bars}>
        {frames}
      </SafeAreaInsetsContext>
    </>
  );
}

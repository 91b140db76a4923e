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
  /** What the phone's own bars cover of the root view. */
  insets?: EdgeInsets | null;
  children?: ReactNode;
}

/**
 * Draws all windows of the app over its children, the screens. It belongs directly into the root view: there
 * windows reach under the phone's own bars too. Tests that look into windows draw it around what they test.
 */
export function WindowHost({ insets, children }: WindowHostProps) {
  const windows = useSyncExternalStore(watchWindows, openWindows, openWindows);
  const front = windows.findLastIndex(isModal);
  // A busy overlay closes without a touch.
  const isAsking = windows.some((window) => isModal(window) && !window.isOverOwner);
  const around = use(SafeAreaInsetsContext);
  const bars = insets ?? around;
  // On Android the root view itself ends above it.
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

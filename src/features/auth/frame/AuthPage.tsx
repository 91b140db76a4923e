import { type ReactNode, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { device } from '../../../platform/device';
import { useKeyboardHeight } from '../../../platform/keyboard';
import { resetSingleStateValue } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { COLORS, Loading, Responsive, TrivonaScrollView, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  content: { flexGrow: 1, gap: rh(16), paddingHorizontal: rw(24), paddingVertical: rh(12) },
});

interface AuthPageProps {
  header: ReactNode;
  /** Stays at the bottom, hidden while the user types on Android. */
  footer?: ReactNode;
  children: ReactNode;
}

/** Frame of the sign-in and sign-up screens. A spinner covers it while the store is busy. */
export function AuthPage({ header, footer, children }: AuthPageProps) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // On Android the page ends above the keyboard, and the field and its button need the remaining room.
  const isTyping = useKeyboardHeight(device.platform === 'android') > 0;
  // Otherwise the screen below would show the same error.
  useLayoutEffect(() => () => void root.dispatch(resetSingleStateValue('error', '')), []);
  return (
    <TrivonaView style={styles.page}>
      {header}
      <TrivonaScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </TrivonaScrollView>
      {!isTyping && footer}
      <Loading active={isBusy} />
    </TrivonaView>
  );
}

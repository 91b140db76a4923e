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
  /** Stays at the bottom. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the screens that sign in and up: they wait as long as the store is busy. */
export function AuthPage({ header, footer, children }: AuthPageProps) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // On Android the page ends above the keyboard: the room that is left belongs to the field and its button.
  const isTyping = useKeyboardHeight(device.platform === 'android') > 0;
  // The screen that comes back shows the same error text of the store.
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

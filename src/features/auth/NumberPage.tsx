import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, Responsive, TrivonaScrollView, TrivonaView } from '../../ui';
import { SecondaryHeader } from './parts/SecondaryHeader';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  content: { alignItems: 'center', gap: rh(24), padding: rw(24) },
});

interface NumberPageProps {
  /** Shown inside another frame, which has a header and scrolls. */
  isEmbedded?: boolean;
  title: string;
  onBack: () => void;
  children: ReactNode;
}

/** Frame of the screens that ask for a mobile number and for its code. */
export const NumberPage = ({ isEmbedded, title, onBack, children }: NumberPageProps) =>
  isEmbedded ? (
    <TrivonaView style={styles.content}>{children}</TrivonaView>
  ) : (
    <TrivonaView style={styles.page}>
      <SecondaryHeader centerTitle={title} startSidePress={onBack} hideEndSide />
      <TrivonaScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </TrivonaScrollView>
    </TrivonaView>
  );

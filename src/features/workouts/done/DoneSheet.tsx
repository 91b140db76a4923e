import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, COLORS, Responsive, TrivonaView, Window } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  close: { alignSelf: 'flex-start', padding: 11, marginStart: rw(8) },
});

/** Keeps clear of the phone's bars by itself, because the shade of a button at the bottom has to reach under them. */
function Page({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <TrivonaView style={[styles.page, { paddingTop: top + rh(8), paddingBottom: bottom + rh(16) }]}>
      {children}
    </TrivonaView>
  );
}

interface DoneSheetProps {
  label: string;
  /** Milliseconds for sliding in or out. */
  duration?: number;
  onPressClose: () => void;
  children: ReactNode;
}

/** A page that slides up after a workout. Only its close icon and its own buttons close it. */
export function DoneSheet({ label, duration, onPressClose, children }: DoneSheetProps) {
  return (
    <Window isUnderBars isUndisturbed motion="slide" duration={duration} label={label}>
      <Page>
        <CloseButton
          size={rw(26)}
          color={COLORS.text.t900}
          style={styles.close}
          onPress={() => onPressClose()}
        />
        {children}
      </Page>
    </Window>
  );
}

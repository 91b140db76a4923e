import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, Responsive, TrivonaPressable, Window } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  window: { paddingTop: rh(8), paddingBottom: rh(16), backgroundColor: '#fff' },
  close: { alignSelf: 'flex-start', padding: 11, marginStart: rw(8) },
});

interface DoneSheetProps {
  label: string;
  /** Milliseconds of its way in and out. */
  duration?: number;
  onPressClose: () => void;
  children: ReactNode;
}

/** A page that slides up after a workout. Only its close icon and its own buttons lead on. */
export function DoneSheet({ label, duration, onPressClose, children }: DoneSheetProps) {
  return (
    <Window motion="slide" duration={duration} label={label} style={styles.window}>
      <TrivonaPressable
        accessibilityRole="button"
        accessibilityLabel={translate('screen.close')}
        style={styles.close}
        onPress={() => onPressClose()}
      >
        <SVG.CloseIconSVG width={rw(26)} height={rw(26)} fill={COLORS.text.t900} />
      </TrivonaPressable>
      {children}
    </Window>
  );
}

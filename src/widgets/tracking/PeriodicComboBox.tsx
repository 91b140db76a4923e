/*
 * Draws a button with the name of the chosen period and an arrow. It keeps no choice itself: the
 * caller passes `period`, and has to open the selection in `onPress` and hand back the new period.
 */
import { StyleSheet } from 'react-native';
import { type Period, TIME_SPANS } from '../../helpers/periods';
import { translate } from '../../i18n';
import { AppColors, Glyph, letters, Responsive, TrivonaPressable, TrivonaText } from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(4),
    paddingVertical: rh(6),
    paddingHorizontal: rw(8),
    borderRadius: rw(6),
    backgroundColor: '#f3f3f3',
  },
  pressed: { opacity: 0.6 },
  label: letters('SemiBold', 13, AppColors.primaryJetBlack),
  arrow: { fontSize: rw(12), color: AppColors.dimGray },
});

interface PeriodicComboBoxProps {
  period: Period;
  onPress: () => void;
}

/** Shows the chosen period; a press lets the user choose another one. */
export function PeriodicComboBox({ period, onPress }: PeriodicComboBoxProps) {
  // Looked up on each render, not once at load, so the name is the one that `TIME_SPANS` gives at
  // that moment. Screen readers hear it after the title of the control.
  const label = TIME_SPANS()[period];
  return (
    <TrivonaPressable
      accessibilityRole="button"
      accessibilityLabel={`${translate('GoalTracking.common.timeSpanTitle')}: ${label}`}
      hitSlop={rw(10)}
      style={({ pressed }) => [styles.box, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaText style={styles.label}>{label}</TrivonaText>
      <Glyph name="chevron-down" style={styles.arrow} />
    </TrivonaPressable>
  );
}

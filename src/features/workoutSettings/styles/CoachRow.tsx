/*
 * Renders a row of icon, question, link text and chevron that acts through `services` alone, so it
 * needs no props and reports nothing back to the screen around it.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * Long translations wrap onto further lines, so 44 is a minimum and not a fixed height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: rw(6),
    minHeight: 44,
    marginTop: rh(8),
    marginHorizontal: rw(16),
  },
  pressed: { opacity: 0.5 },
  question: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
  link: { ...letters('Bold', 14, AppColors.pumpkinOrange), textAlign: 'left' },
});

/** Opens the messenger for questions about the styles. */
export function CoachRow() {
  const { common } = use(ThemeContext);
  const ask = () => {
    services.IntercomManager.displayMessenger();
    services.FacebookManager.event('CheckTrivonaAssistant', { type: 'trainingstyles' });
  };
  // The style is a function because the pressable passes in whether it is pressed. When it isn't,
  // the array holds `false`, which React Native skips.
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={ask}
    >
      <SVG.InfoOutlined width={rw(18)} height={rw(18)} fill={COLORS.text.t500} />
      <TrivonaText style={styles.question}>
        {translate('advanced.workout.chat.description.text', true)}
      </TrivonaText>
      <TrivonaText style={styles.link}>{translate('advanced.workout.chat.text', true)}</TrivonaText>
      <TrivonaView style={common.switchReverse}>
        <SVG.ChevronRightSVG width={rw(14)} height={rw(14)} fill={AppColors.pumpkinOrange} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

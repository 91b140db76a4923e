import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../../i18n';
import { COLORS, Glyph, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { FadingButton } from '../../../ui/wrappers/FadingButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  entry: { gap: rh(4) },
  title: { ...letters('SemiBold', 14, COLORS.text.t700), textAlign: 'left' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: rw(14),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
  },
  value: letters('Regular', 16, COLORS.text.t900),
  arrow: { fontSize: rw(20), color: COLORS.text.t400 },
});

interface InfoEntryProps {
  title: string;
  value?: number | string;
  onPressed: () => void;
}

/** A value that a popup changes. */
export const InfoEntry = ({ title, value, onPressed }: InfoEntryProps) => (
  <TrivonaView style={styles.entry}>
    <TrivonaText aria-hidden style={styles.title}>
      {title}
    </TrivonaText>
    <FadingButton
      accessibilityLabel={`${title}: ${getIndianNumber(value ?? '')}`}
      style={styles.card}
      onPress={onPressed}
    >
      <TrivonaText style={styles.value}>{getIndianNumber(value ?? '')}</TrivonaText>
      <Glyph name="chevron-down" style={styles.arrow} />
    </FadingButton>
  </TrivonaView>
);

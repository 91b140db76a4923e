/*
 * Draws the praise with a flexed arm in one of three layouts, chosen by language and writing
 * direction. Each is a single header for screen readers, so its parts aren't read one by one.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { isStandardArabic } from '../../../store/state/language';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;
/**
 * Also the height of the stretched word. The arm lies over that word in absolute position and
 * takes up no room, so the container has to reserve it.
 */
const SIZE = rw(95);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rw(4) },
  text: { ...letters('Bold', 40, COLORS.primary.orange), textAlign: 'center' },
  word: { alignItems: 'center', justifyContent: 'center', height: SIZE, marginBottom: rh(8) },
  // White, so that the stroke ends beside the arm.
  over: { position: 'absolute', backgroundColor: '#fff' },
});

/** The stroke between the letters is stretched, and the arm stands on it. */
const STRETCHED = `عـ${'\u0640'.repeat(14)}ـاش`;

const Arm = () => <SVG.Muscle width={SIZE} height={SIZE} fill={COLORS.primary.orange} />;

/** The praise over the sheet after a workout. */
export function WellDone() {
  // Must come before the check of the direction: standard Arabic runs right to left too and would
  // otherwise get the stretched word.
  if (isStandardArabic()) {
    return (
      <TrivonaView accessible accessibilityRole="header" style={styles.row}>
        <TrivonaText style={styles.text}>{translate('levelEnd.praise')}</TrivonaText>
        <Arm />
      </TrivonaView>
    );
  }
  // The label holds the plain word, because the drawn text contains 16 stretching strokes: 14
  // repeated and one typed at either end.
  if (direction.isRightToLeft()) {
    return (
      <TrivonaView accessible accessibilityRole="header" accessibilityLabel="عاش" style={styles.word}>
        <TrivonaText numberOfLines={1} style={styles.text}>
          {STRETCHED}
        </TrivonaText>
        <TrivonaView style={styles.over}>
          <Arm />
        </TrivonaView>
      </TrivonaView>
    );
  }
  // Left to right, the arm stands between the two words, and the label joins them again.
  return (
    <TrivonaView accessible accessibilityRole="header" accessibilityLabel="Well Done" style={styles.row}>
      <TrivonaText style={styles.text}>Well</TrivonaText>
      <Arm />
      <TrivonaText style={styles.text}>Done</TrivonaText>
    </TrivonaView>
  );
}

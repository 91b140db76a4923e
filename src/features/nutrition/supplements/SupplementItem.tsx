/*
 * Draws one supplement as a stop on a vertical line: a dot at the side, then name, notes, time of
 * day and dose. `shortNotes` and `doseText` prepare the two texts that may be absent or unsuited
 * for display, and are exported so that they can be tested without rendering.
 */
import { StyleSheet } from 'react-native';
import { amountWords } from '../../../helpers/granTexts';
import { State } from '../../../store/state';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { DashedLine } from '../../../widgets/basics';
import type { SupplementRow } from './useGetSupplements';

const { rh, rw } = Responsive;
const text = typography();

/**
 * Serves as the width of the side column and as the size of the dot, so the dot fills the column
 * exactly; half of it as radius makes a circle.
 */
const DOT = rw(12);
const NOTES = 90;

/**
 * The gap between two rows is padding below the words, not a margin outside the row. The side
 * column therefore stretches across it, and the dashed line has room to reach towards the next
 * dot.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rw(14) },
  way: { width: DOT, alignItems: 'center', gap: rh(6), paddingTop: rh(7) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: AppColors.pumpkinOrange },
  words: { flex: 1, alignItems: 'flex-start', gap: rh(6), paddingBottom: rh(24) },
  name: { ...letters('Bold', 16, '#383838'), ...text.alignStart },
  notes: { ...letters('Regular', 13, '#666666'), ...text.alignStart },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(8) },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    paddingVertical: rh(3),
    paddingHorizontal: rw(10),
    borderRadius: rw(14),
    backgroundColor: '#f3f3f3',
  },
  time: { backgroundColor: '#fff7e0' },
  tagText: letters('SemiBold', 12, '#666666'),
  timeText: letters('SemiBold', 12, AppColors.pumpkinOrange),
});

/**
 * Cuts first and trims afterwards, so spaces at the start count towards the 90. Notes of 91
 * characters become 90 and three dots; null and undefined become an empty text.
 */
export function shortNotes(notes?: string | null): string {
  const whole = notes ?? '';
  return (whole.length > NOTES ? `${whole.slice(0, NOTES)}...` : whole).trim();
}

/** A dose such as "2 pills" in the user's language. Free text is returned as it is. */
export function doseText(gran?: string | null): string {
  // A result without a `key` means that the dose was not understood as a number with a unit. "with
  // water" is such a case and is shown unchanged.
  const dose = State.parseGran(gran);
  return dose.key ? amountWords(dose) : (gran ?? '');
}

interface SupplementItemProps extends SupplementRow {
  isLast: boolean;
  onPress: () => void;
}

export function SupplementItem({ time, supplement, isLast, onPress }: SupplementItemProps) {
  const { element, notes, gran } = supplement;
  // Trimmed already, so notes made of spaces alone are empty here and get no line of their own.
  const shownNotes = shortNotes(notes);
  return (
    <FadingButton style={styles.row} onPress={onPress}>
      <TrivonaView style={styles.way}>
        <TrivonaView style={styles.dot} />
        {!isLast && <DashedLine color="#c5c5c5" />}
      </TrivonaView>
      <TrivonaView style={styles.words}>
        <TrivonaText style={styles.name}>{element?.name?.trim()}</TrivonaText>
        {shownNotes !== '' && <TrivonaText style={styles.notes}>{shownNotes}</TrivonaText>}
        <TrivonaView style={styles.tags}>
          <TrivonaView style={[styles.tag, styles.time]}>
            <SVG.ClockOutlineSVG width={rw(14)} height={rw(14)} fill={AppColors.pumpkinOrange} />
            <TrivonaText style={styles.timeText}>{time?.name}</TrivonaText>
          </TrivonaView>
          <TrivonaView style={styles.tag}>
            <TrivonaText style={styles.tagText}>{doseText(gran)}</TrivonaText>
          </TrivonaView>
        </TrivonaView>
      </TrivonaView>
    </FadingButton>
  );
}

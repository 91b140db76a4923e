/*
 * Shows a note in a box and, if it is long, a button that unfolds and folds it. Only the text on
 * display is cut; `note` itself stays whole, so unfolding needs nothing loaded.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets';

const { rh, rw } = Responsive;

/** A longer note is cut to this many characters until it is unfolded. */
const SHORT = 200;

/**
 * The toggle's negative bottom margin cancels the padding of the box, so its 44 high press area
 * reaches down to the border.
 */
const styles = StyleSheet.create({
  box: {
    padding: rw(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.primary.elderWhite,
    backgroundColor: 'white',
  },
  text: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(4),
    minHeight: 44,
    marginTop: rh(8),
    marginBottom: -rw(12),
    borderTopWidth: 1,
    borderColor: COLORS.primary.elderWhite,
  },
  toggleText: letters('Bold', 14, AppColors.pumpkinOrange),
  turned: { transform: [{ rotate: '-185deg' }] },
});

/** The coach's note for the day. */
export function DayNote({ note }: { note: string }) {
  // Starts folded and outlives a change of `note`; the caller has to give a new key to start over.
  const [isWhole, showWhole] = useState(false);
  // Exactly 200 characters are shown whole and without a button. With 201 the first 200 appear,
  // followed by three dots.
  const isLong = note.length > SHORT;
  return (
    <TrivonaView style={styles.box}>
      <TrivonaText style={styles.text}>
        {isLong && !isWhole ? `${note.slice(0, SHORT)}...` : note}
      </TrivonaText>
      {isLong && (
        <TrivonaPressable
          accessibilityRole="button"
          aria-expanded={isWhole}
          style={styles.toggle}
          onPress={() => showWhole(!isWhole)}
        >
          <TrivonaText style={styles.toggleText}>
            {translate(isWhole ? 'Nutrition.showLess' : 'Nutrition.showMore')}
          </TrivonaText>
          <TrivonaView style={isWhole && styles.turned}>
            <SVG.ArrowDown width={rw(16)} height={rw(16)} fill={AppColors.pumpkinOrange} />
          </TrivonaView>
        </TrivonaPressable>
      )}
    </TrivonaView>
  );
}

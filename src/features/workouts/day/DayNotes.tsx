import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, COLORS, letters, TrivonaText } from '../../../ui';

/** Characters that are shown before the link. */
const SHORT = 180;

const styles = StyleSheet.create({
  text: { ...letters('Regular', 15, COLORS.text.t700), textAlign: 'left' },
  link: { ...letters('Bold', 15, AppColors.pumpkinOrange) },
});

/** What the coach says about the day. */
export function DayNotes({ notes }: { notes: string }) {
  const [isWhole, showWhole] = useState(false);
  const isLong = notes.length > SHORT;
  return (
    <TrivonaText style={styles.text}>
      {isLong && !isWhole ? `${notes.slice(0, SHORT)}...` : notes}
      {isLong && (
        <TrivonaText accessibilityRole="button" style={styles.link} onPress={() => showWhole(!isWhole)}>
          {` ${translate(isWhole ? 'Workouts.showLess' : 'Workouts.showMore')}`}
        </TrivonaText>
      )}
    </TrivonaText>
  );
}

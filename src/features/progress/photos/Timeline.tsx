/*
 * Draws the line and the dots at the side of the photo timeline. Each row brings its own piece of
 * the line, and the pieces meet because the space between entries is padding inside a row, not a
 * margin. `TimelineEnd` uses the same row with a shortened line.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * Also the width of the column, in which the line is centred behind the dot.
 */
const DOT = rw(12);

/**
 * `lastLine` lifts `bottom` and sets a height, so the line stops behind the last dot: the dot
 * starts at 10 and its middle lies 6 further down, at 16, where both scales agree.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rw(10) },
  mark: { width: DOT, alignItems: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 2, backgroundColor: '#ececec' },
  lastLine: { bottom: undefined, height: rh(16) },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: rh(10),
    borderRadius: DOT / 2,
    backgroundColor: AppColors.pumpkinOrange,
  },
  content: { flex: 1, paddingBottom: rh(20) },
  last: { paddingVertical: rh(6) },
  nextText: { ...letters('SemiBold', 14, AppColors.dimGray), textAlign: 'left' },
});

interface TimelineRowProps {
  isLast?: boolean;
  children?: ReactNode;
}

/** An entry beside its dot on the vertical line. */
export const TimelineRow = ({ isLast = false, children }: TimelineRowProps) => (
  <TrivonaView style={styles.row}>
    <TrivonaView style={styles.mark}>
      <TrivonaView style={[styles.line, isLast && styles.lastLine]} />
      <TrivonaView style={styles.dot} />
    </TrivonaView>
    <TrivonaView style={[styles.content, isLast && styles.last]}>{children}</TrivonaView>
  </TrivonaView>
);

/** The end of the line, with what comes next. */
export const TimelineEnd = ({ text }: { text?: string }) => (
  <TimelineRow isLast>{text && <TrivonaText style={styles.nextText}>{text}</TrivonaText>}</TimelineRow>
);

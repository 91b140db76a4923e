/*
 * Shows one measurement as a row, with the value and its unit at one end and the date at the
 * other.
 */
import { StyleSheet } from 'react-native';
import { shownDate } from '../../helpers/shownDate';
import { withUnit } from '../../helpers/withUnit';
import type { DateInput } from '../../platform/dates';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    paddingVertical: rh(8),
  },
  value: letters('Bold', 17, AppColors.semiBlack),
  date: { ...letters('Regular', 13, AppColors.dimGray), flexShrink: 1, textAlign: 'right' },
});

interface MetricRecordProps {
  value?: number;
  /** The unit. */
  gran?: string;
  /** When it was measured. */
  date?: DateInput;
}

/**
 * The value is fixed to one decimal before the unit is added, so 72 reads as 72.0, and a missing
 * value as 0.0 rather than blank. A long date shrinks to leave the value its room.
 */
export const MetricRecord = ({ value = 0, gran, date }: MetricRecordProps) => (
  <TrivonaView style={styles.row}>
    <TrivonaText style={styles.value}>{withUnit(value.toFixed(1), gran)}</TrivonaText>
    <TrivonaText style={styles.date}>{shownDate(date)}</TrivonaText>
  </TrivonaView>
);

/*
 * Offers a fixed set of day counts as round pills in a radio group. The caller holds the count: a
 * press reports the plain number, while `getIndianNumber` only affects the text shown.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { Responsive, TrivonaView } from '../../ui';
import { Pill } from './Pill';

const { rw } = Responsive;
const COUNTS = [3, 4, 5, 6];
/**
 * At least 48, also on narrow screens: an rw(64) of 40 gives a circle of 48 with a radius of 24.
 */
const SIZE = Math.max(rw(64), 48);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: rw(16) },
  circle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, paddingHorizontal: 0 },
  number: { fontSize: Responsive.rf(24) },
});

interface DayCountPickerProps {
  /**
   * A count outside `COUNTS`, such as 2, leaves all the pills unchosen.
   */
  count: number;
  onChange: (count: number) => void;
}

/** How many days a week the user trains. */
export const DayCountPicker = ({ count, onChange }: DayCountPickerProps) => (
  <TrivonaView role="radiogroup" style={styles.row}>
    {COUNTS.map((days) => (
      <Pill
        key={days}
        text={String(getIndianNumber(days))}
        isChosen={days === count}
        style={styles.circle}
        textStyle={styles.number}
        onPress={() => onChange(days)}
      />
    ))}
  </TrivonaView>
);

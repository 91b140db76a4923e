/*
 * Draws one stored set as a single row: its number at the start, its values pushed to the end as
 * disabled fields.
 */
import { StyleSheet } from 'react-native';
import { COLORS, NewResponsive, TrivonaView } from '../../ui';
import { RecordDigit } from './RecordDigit';
import type { SetReading } from './readings';
import { SetNumber } from './SetNumber';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingVertical: rw(6),
    borderColor: COLORS.gray.g200,
  },
  values: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: rw(12) },
});

/**
 * Calls no React hook despite its prefix, so it just returns a style. Leaving out `hideBorder`
 * gives a line of `rw(1)`; `true` gives width 0.
 */
export const useRecordsHooks = (hideBorder = false) => ({ borderBottomWidth: hideBorder ? 0 : rw(1) });

interface RecordsProps {
  /**
   * A null `value` in `reps` becomes an empty text, not "null".
   */
  data: Pick<SetReading, 'setNumber' | 'reps'>;
  hideBorder?: boolean;
}

/** A logged set, read-only. */
export const Records = ({ data: { setNumber, reps }, hideBorder }: RecordsProps) => (
  <TrivonaView accessible style={[styles.row, useRecordsHooks(hideBorder)]}>
    <SetNumber number={setNumber} />
    <TrivonaView style={styles.values}>
      {reps.map(({ unit, value }) => (
        <RecordDigit key={`${unit.id}${value}`} disabled initialValue={String(value ?? '')} unit={unit} />
      ))}
    </TrivonaView>
  </TrivonaView>
);

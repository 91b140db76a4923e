/*
 * Draws a row of segments that behaves as a radio group and keeps no state of its own. A press
 * only reports the value through `onSelect`; the highlight moves once the parent passes a new
 * `selectedValue`.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';

const { rw } = Responsive;

/**
 * Segments grow with the screen but never get narrower than 48: if rw(54) came to 45, 48 would be
 * used.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderWidth: 1, borderRadius: 4, borderColor: '#F3F3F3', overflow: 'hidden' },
  segment: {
    minWidth: Math.max(rw(54), 48),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rw(10),
    backgroundColor: 'white',
  },
  selected: { backgroundColor: AppColors.pumpkinOrange },
  label: letters('SemiBold', 14, AppColors.dimGray),
  selectedLabel: { color: 'white' },
});

interface SelectProps<Value extends string> {
  /**
   * Matched to `values` by index, so both lists need the same order and length.
   */
  labels: readonly TextKey[];
  /**
   * Must be distinct, since each value is also the React key of its segment.
   */
  values: readonly Value[];
  selectedValue: Value;
  /** Also called for a press on the selected value. */
  onSelect: (value: Value) => void;
}

/** A choice between a few short words. */
export const Select = <Value extends string>(props: SelectProps<Value>) => (
  <TrivonaView role="radiogroup" style={styles.row}>
    {props.values.map((value, index) => {
      const isSelected = value === props.selectedValue;
      return (
        <TrivonaPressable
          key={value}
          role="radio"
          aria-checked={isSelected}
          style={[styles.segment, isSelected && styles.selected]}
          onPress={() => props.onSelect(value)}
        >
          <TrivonaText style={[styles.label, isSelected && styles.selectedLabel]}>
            {translate(props.labels[index])}
          </TrivonaText>
        </TrivonaPressable>
      );
    })}
  </TrivonaView>
);

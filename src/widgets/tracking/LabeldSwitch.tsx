/*
 * Lays out a label and a switch at opposite ends of a row. The switch holds no state of its own
 * here: `value` comes in, and the wish to change it goes out through `onSwitch`.
 */
import { StyleSheet } from 'react-native';
import { AppColors, letters, Responsive, TrivonaSwitch, TrivonaText, TrivonaView } from '../../ui';

const TRACK = { false: '#f3f3f3', true: AppColors.pumpkinOrange };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  label: {
    ...letters('Bold', 15, AppColors.semiBlack),
    flex: 1,
    marginStart: Responsive.rw(4),
    textAlign: 'left',
  },
});

interface LabeldSwitchProps {
  label?: string;
  value?: boolean;
  /** Called with the wished state. The switch only turns when the caller changes `value`. */
  onSwitch?: (value: boolean) => void;
}

/**
 * The label is also the switch's accessibility name, so leaving it out gives the switch an empty
 * one.
 */
export const LabeldSwitch = ({ label = '', value, onSwitch }: LabeldSwitchProps) => (
  <TrivonaView style={styles.row}>
    <TrivonaText style={styles.label}>{label}</TrivonaText>
    <TrivonaSwitch
      accessibilityLabel={label}
      value={value}
      trackColor={TRACK}
      thumbColor="white"
      onValueChange={onSwitch}
    />
  </TrivonaView>
);

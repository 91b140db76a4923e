/*
 * Draws a round box and an optional label inside one pressable row, so that a tap on the label
 * counts too. It holds no state: a press calls `onCheck` without a value, and the mark changes
 * once the caller passes another `checked`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { SVG } from '../assets/SVG';
import { rw, scwidth } from '../Responsive';
import { FadingButton } from '../wrappers/FadingButton';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  box: {
    width: rw(20),
    height: rw(20),
    borderRadius: rw(10),
    borderWidth: 1,
    borderColor: '#B3B3B3',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  checked: { borderColor: '#00cc3f', backgroundColor: '#00cc3f' },
  label: { ...letters('Bold', 18, AppColors.dimGray), textAlign: 'left', maxWidth: scwidth / 3 },
});

interface CheckBoxProps {
  checked?: boolean;
  onCheck?: () => void;
  label?: string;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
  /** Of the whole control. */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/**
 * `style` comes after the checked colours, so a background or border colour given there also
 * replaces the green of a checked box. `Boolean` keeps an empty label from ending up as a bare
 * string among the children of the row.
 */
export const CheckBox = memo(({ checked = false, onCheck, label, style, ...props }: CheckBoxProps) => (
  <FadingButton
    accessibilityRole="checkbox"
    aria-checked={checked}
    onPress={onCheck}
    style={[styles.row, props.containerStyle]}
  >
    <TrivonaView style={[styles.box, checked && styles.checked, style]}>
      {checked && <SVG.CheckMark width={rw(14)} height={rw(14)} fill="white" strokeWidth={3} />}
    </TrivonaView>
    {Boolean(label) && <TrivonaText style={[styles.label, props.labelStyle]}>{label}</TrivonaText>}
  </FadingButton>
));

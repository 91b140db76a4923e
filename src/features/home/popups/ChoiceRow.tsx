/*
 * Draws one answer of a radio group, with its mark ahead of the text. It keeps no state: the
 * parent says whether it is chosen and passes a matching mark.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS, letters, Responsive, TrivonaPressable, TrivonaText } from '../../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12), minHeight: 48, paddingVertical: rh(10) },
  text: { ...letters('SemiBold', 15, COLORS.text.t900), flex: 1, textAlign: 'left' },
});

interface ChoiceRowProps {
  text: string;
  isChosen: boolean;
  onPress: () => void;
  /**
   * Applied after the row's own style, so the caller's values win: `RamadanPopup` raises the
   * minimum height from 48 to 56 this way.
   */
  style?: StyleProp<ViewStyle>;
  /** The mark that shows whether this answer is chosen. */
  children: ReactNode;
}

export const ChoiceRow = ({ text, isChosen, onPress, style, children }: ChoiceRowProps) => (
  <TrivonaPressable role="radio" aria-checked={isChosen} style={[styles.row, style]} onPress={onPress}>
    {children}
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </TrivonaPressable>
);

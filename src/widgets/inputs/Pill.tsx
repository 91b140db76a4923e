/*
 * Draws a rounded button that can be chosen, either as the single choice of a group or together
 * with others. It keeps no state: the parent passes isChosen and has to change it in onPress.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText } from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: Math.max(rh(46), 42),
    paddingHorizontal: rw(16),
    borderRadius: rw(24),
    backgroundColor: AppColors.gray20,
  },
  chosen: { backgroundColor: AppColors.pumpkinOrange },
  pressed: { opacity: 0.7 },
  out: { opacity: 0.4 },
  text: { ...letters('SemiBold', 16, AppColors.grey70), textAlign: 'center' },
  chosenText: { color: AppColors.fullwhite },
});

interface PillProps {
  text: string;
  isChosen: boolean;
  /** Whether several pills can be chosen together. */
  isOneOfMany?: boolean;
  /**
   * Fades the pill to 0.4, which replaces the 0.7 of a press.
   */
  disabled?: boolean;
  /**
   * Applied last, so a background given here also covers the chosen colour.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

export const Pill = ({ text, isChosen, isOneOfMany = false, disabled, ...props }: PillProps) => (
  <TrivonaPressable
    role={isOneOfMany ? 'checkbox' : 'radio'}
    aria-checked={isChosen}
    disabled={disabled}
    style={({ pressed }) => [
      styles.pill,
      isChosen && styles.chosen,
      pressed && styles.pressed,
      disabled && styles.out,
      props.style,
    ]}
    onPress={props.onPress}
  >
    <TrivonaText style={[styles.text, isChosen && styles.chosenText, props.textStyle]}>{text}</TrivonaText>
  </TrivonaPressable>
);

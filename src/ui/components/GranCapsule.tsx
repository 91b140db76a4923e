/*
 * Draws an orange pill that centres an optional leading element and a text in one row. It holds no
 * state. `memo` skips a render while all props stay identical, so children or styles created
 * inline by the owner make it render again.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

/**
 * `minWidth` keeps the pill from shrinking around a very short text.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: rw(80),
    paddingHorizontal: rw(10),
    paddingVertical: rh(2),
    borderRadius: rw(25),
    backgroundColor: AppColors.pumpkinOrange,
  },
  text: { ...letters('SemiBold', 13, 'white'), textAlign: 'center' },
});

interface GranCapsuleProps {
  text?: string;
  /** Drawn before the text. */
  children?: ReactNode;
  /**
   * Applied after the pill's own style, so it replaces single entries, such as the colour, and
   * keeps the rest.
   */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A pill with a short text, such as an amount. */
export const GranCapsule = memo(({ text, children, containerStyle, textStyle }: GranCapsuleProps) => (
  <TrivonaView style={[styles.pill, containerStyle]}>
    {children}
    <TrivonaText style={[styles.text, textStyle]}>{text}</TrivonaText>
  </TrivonaView>
));

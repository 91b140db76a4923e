/*
 * Shows a tip in small grey type with a wide gap below; the caller's `style` comes last and so
 * overrides these defaults.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppColors, letters, Responsive, TrivonaText } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * `fontSize` stands after `letters` so that it wins over any size set there.
 */
const styles = StyleSheet.create({
  text: {
    ...letters('SemiBold', 13, AppColors.dimGray),
    fontSize: rw(13),
    marginBottom: rh(42),
    textAlign: 'left',
  },
});

interface TipTextProps {
  text?: string;
  style?: StyleProp<TextStyle>;
}

export const TipText = ({ text, style }: TipTextProps) => (
  <TrivonaText style={[styles.text, style]}>{text}</TrivonaText>
);

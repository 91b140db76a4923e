/*
 * Shows how many of the allowed characters a text uses, with the noun for characters behind it.
 */
import { StyleSheet } from 'react-native';
import { nounAfter, outOf } from '../../i18n';
import { COLORS, letters, TrivonaText } from '../../ui';
import type { TrivonaTextProps } from '../../ui/wrappers/TrivonaText';

const styles = StyleSheet.create({ text: letters('Regular', 13, COLORS.text.t500) });

interface LengthCounterProps {
  text: string;
  /** How many characters are allowed. */
  most: number;
  style?: TrivonaTextProps['style'];
}

/**
 * The length counts UTF-16 units, so an emoji can count as two or more. The noun follows the
 * allowed number, not the present length.
 */
export const LengthCounter = ({ text, most, style }: LengthCounterProps) => (
  <TrivonaText style={[styles.text, style]}>
    {`${outOf(text.length, most)} ${nounAfter(most, 'character')}`}
  </TrivonaText>
);

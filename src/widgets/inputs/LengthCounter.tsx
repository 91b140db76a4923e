import { StyleSheet } from 'react-native';
import { getIndianNumber, translate } from '../../i18n';
import { direction } from '../../platform/direction';
import { COLORS, letters, TrivonaText } from '../../ui';
import type { TrivonaTextProps } from '../../ui/wrappers/TrivonaText';

const styles = StyleSheet.create({ text: letters('Regular', 13, COLORS.text.t500) });

/** Numbers with a stroke between them stand from left to right in Arabic too: its readers start with the right one. */
const lengthOf = (used: number, most: number): string =>
  getIndianNumber(direction.isRightToLeft() ? `${most}/${used}` : `${used}/${most}`);

interface LengthCounterProps {
  text: string;
  /** How many characters fit. */
  most: number;
  style?: TrivonaTextProps['style'];
}

/** How long a text is that mustn't become longer than so much. */
export const LengthCounter = ({ text, most, style }: LengthCounterProps) => (
  <TrivonaText style={[styles.text, style]}>
    {`${lengthOf(text.length, most)} ${translate('character.text')}`}
  </TrivonaText>
);

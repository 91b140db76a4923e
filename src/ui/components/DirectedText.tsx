import { Platform } from 'react-native';
import { direction } from '../../platform/direction';
import { TrivonaText, type TrivonaTextProps } from '../wrappers/TrivonaText';

const MARKS = { rtl: '\u200f', ltr: '\u200e' };

interface DirectedTextProps extends TrivonaTextProps {
  /** For phone numbers, which run from left to right in every language. */
  isLeftToRight?: boolean;
}

/**
 * Text of digits and signs in the app's writing direction. By itself it would always run from left to right, with "%"
 * on the wrong side of its number in Arabic.
 */
export function DirectedText({ isLeftToRight = false, style, children, ...others }: DirectedTextProps) {
  const isArabic = direction.isRightToLeft();
  const writingDirection = isArabic && !isLeftToRight ? 'rtl' : 'ltr';
  return (
    <TrivonaText {...others} style={[style, { writingDirection }]}>
      {/* Android ignores `writingDirection` and goes by the first letter. This mark counts as one. */}
      {Platform.OS === 'android' && isArabic && MARKS[writingDirection]}
      {children}
    </TrivonaText>
  );
}

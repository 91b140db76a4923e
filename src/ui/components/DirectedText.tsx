import { Platform } from 'react-native';
import { direction } from '../../platform/direction';
import { TrivonaText, type TrivonaTextProps } from '../wrappers/TrivonaText';

const MARKS = { rtl: '\u200f', ltr: '\u200e' };

interface DirectedTextProps extends TrivonaTextProps {
  /** As in every language: for phone numbers. */
  isLeftToRight?: boolean;
}

/** A text of figures and signs, which by themselves would run from left to right: "%" belongs behind its number. */
export function DirectedText({ isLeftToRight = false, style, children, ...others }: DirectedTextProps) {
  const isArabic = direction.isRightToLeft();
  const writingDirection = isArabic && !isLeftToRight ? 'rtl' : 'ltr';
  return (
    <TrivonaText {...others} style={[style, { writingDirection }]}>
      {/* Android goes by the first letter in place of that style, and such a mark counts as one. */}
      {Platform.OS === 'android' && isArabic && MARKS[writingDirection]}
      {children}
    </TrivonaText>
  );
}

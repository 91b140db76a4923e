import type { StyleProp, TextStyle } from 'react-native';
import type { ParsedGran } from '../../../store/state/gran';
import { TrivonaText } from '../../../ui';

/** "3 x 12", "0:45 seconds" or "MAX"; free words that are no amount say nothing. */
export function amountText({ type, set = 0, text, desc }: ParsedGran): string {
  if (type === 'single' && set > 1) return `${set} x ${text}`;
  if (type === 'text') return text === 'MAX' ? text : '';
  return desc ? `${text} ${desc}` : text;
}

interface GranTextProps {
  gran: ParsedGran;
  style?: StyleProp<TextStyle>;
}

/** How much of an exercise is due. */
export const GranText = ({ gran, style }: GranTextProps) => (
  <TrivonaText style={style}>{amountText(gran)}</TrivonaText>
);

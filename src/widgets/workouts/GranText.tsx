import type { StyleProp, TextStyle } from 'react-native';
import type { ParsedGran } from '../../store/state/gran';
import { TrivonaText } from '../../ui';

/** "3 x 12" or "15 reps"; of free words only "MAX". */
export function granText({ type, set = 1, text, desc = '' }: ParsedGran): string {
  if (type === 'single' && set > 1) return `${set} x ${text}`;
  if (type === 'text' && text !== 'MAX') return '';
  return `${text} ${desc}`.trim();
}

/** The amount of an exercise in a line of a list. */
export const GranText = ({ gran, style }: { gran: ParsedGran; style?: StyleProp<TextStyle> }) => (
  <TrivonaText style={style}>{granText(gran)}</TrivonaText>
);

import type { StyleProp, TextStyle } from 'react-native';
import { granText } from '../../helpers/granTexts';
import type { ParsedGran } from '../../store/state/gran';
import { DirectedText } from '../../ui';

/** The amount of an exercise in a line of a list. */
export const GranText = ({ gran, style }: { gran: ParsedGran; style?: StyleProp<TextStyle> }) => (
  <DirectedText style={style}>{granText(gran)}</DirectedText>
);

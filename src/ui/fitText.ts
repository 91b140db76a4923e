import type { StyleProp, TextStyle } from 'react-native';

/** Phones draw a text's style as it stands. */
export const fitText = (style: StyleProp<TextStyle>): StyleProp<TextStyle> => style;

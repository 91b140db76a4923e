import { use } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  unstable_TextAncestorContext,
} from 'react-native';
import { FontFamilies } from '../i18n/fonts';
import { direction } from '../platform/direction';

const styles = StyleSheet.create({
  text: {
    fontFamily: FontFamilies.CairoRegular,
    // At the start, which "left" means here: by itself an iPhone goes by its own language, not the app's.
    textAlign: 'left',
    // Android makes first and last lines as high as the largest letter of the font, and so lower than elsewhere.
    includeFontPadding: false,
  },
  // Android's own padding leaves too little of a field of usual height for these letters.
  field: { fontFamily: FontFamilies.CairoRegular, padding: 0 },
  right: { textAlign: 'right' },
});

/** The app's own font needs no telling; a text inside another one has the letters of that one. */
export const useFittedText = (style: StyleProp<TextStyle>): StyleProp<TextStyle> =>
  use(unstable_TextAncestorContext) ? style : [styles.text, style];

/** Phones press a text's link by themselves, whatever the user presses it with. */
export const fitPress = (_onPress: TextProps['onPress']): TextProps | undefined => undefined;

/** In a field "left" and "right" are the phone's own sides, and without either the letters decide. */
export const useFittedField = (style: StyleProp<TextStyle>): StyleProp<TextStyle> => [
  styles.field,
  direction.isRightToLeft() && styles.right,
  style,
];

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
    // "left" means the start here. Without it, an iPhone aligns texts by its own language, not the app's.
    textAlign: 'left',
    // By default Android adds room for the font's largest letter to the first and last line, so that texts sit lower
    // than elsewhere.
    includeFontPadding: false,
  },
  // With Android's own padding, this font doesn't fit into a field of the usual height.
  field: { fontFamily: FontFamilies.CairoRegular, padding: 0 },
  right: { textAlign: 'right' },
});

/** Adds the app's font. A text inside another text has the font of the outer one. */
export const useFittedText = (style: StyleProp<TextStyle>): StyleProp<TextStyle> =>
  use(unstable_TextAncestorContext) ? style : [styles.text, style];

/** Nothing to add on phones: links inside texts work with keyboards, too. */
export const fitPress = (_onPress: TextProps['onPress']): TextProps | undefined => undefined;

/** In text fields "left" and "right" are the real sides. Without either, the text's first letters decide. */
export const useFittedField = (style: StyleProp<TextStyle>): StyleProp<TextStyle> => [
  styles.field,
  direction.isRightToLeft() && styles.right,
  style,
];

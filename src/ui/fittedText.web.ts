import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { FACES, STAND_IN } from './fonts.web';

const fixes = StyleSheet.create({
  // The font of the surrounding text, or else of the page.
  font: { fontFamily: 'inherit' },
  // By default a browser aligns a text by its first letter, and a plain number to the left.
  start: { textAlign: 'start' as 'left' },
  end: { textAlign: 'end' as 'right' },
});

const sides = StyleSheet.create({ left: { textAlign: 'left' }, right: { textAlign: 'right' } });

const families = StyleSheet.create(
  Object.fromEntries(
    Object.entries(FACES).map(([family, { weight }]) => [
      family,
      { fontFamily: `${family}, ${STAND_IN}, System`, fontWeight: weight as '400' },
    ]),
  ),
);

/** Makes a text look in the browser as it does on a phone with the same style. */
export function useFittedText(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const { fontFamily, textAlign } = StyleSheet.flatten(style) ?? {};
  return [
    fixes.start,
    style,
    fontFamily ? families[fontFamily] : fixes.font,
    textAlign === 'left' && fixes.start,
    textAlign === 'right' && fixes.end,
  ] as StyleProp<TextStyle>;
}

/** Lets the Enter key press a link inside a text, as it does any other link. */
export const fitPress = (onPress: TextProps['onPress']) =>
  onPress && {
    onKeyDown: (event: { key: string }) => {
      if (event.key === 'Enter') onPress(event as never);
    },
  };

/** In text fields "left" and "right" are the real sides, as on a phone. */
export function useFittedField(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const { textAlign } = StyleSheet.flatten(style) ?? {};
  return [useFittedText(style), textAlign === 'left' && sides.left, textAlign === 'right' && sides.right];
}

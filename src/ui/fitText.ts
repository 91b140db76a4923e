import { type StyleProp, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { direction } from '../platform/direction';

const styles = StyleSheet.create({ right: { textAlign: 'right' } });

/** Phones draw a text's style as it stands. */
export const fitText = (style: StyleProp<TextStyle>): StyleProp<TextStyle> => style;

/** Phones press a text's link by themselves, whatever the user presses it with. */
export const fitPress = (_onPress: TextProps['onPress']): TextProps | undefined => undefined;

/** In a field "left" and "right" are the phone's own sides, and without either the letters decide. */
export const fitField = (style: StyleProp<TextStyle>): StyleProp<TextStyle> =>
  direction.isRightToLeft() ? [styles.right, style] : style;

import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';
import { fitPress, useFittedText } from '../fittedText';

export type TrivonaTextProps = TextProps & { ref?: Ref<Text> };

/** Texts keep the size of the design, whatever text size is set on the phone. */
export const TrivonaText = ({ style, ...others }: TrivonaTextProps) => (
  <Text allowFontScaling={false} {...fitPress(others.onPress)} {...others} style={useFittedText(style)} />
);

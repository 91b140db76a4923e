import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';
import { fitPress, useFittedText } from '../fittedText';

export type TrivonaTextProps = TextProps & { ref?: Ref<Text> };

/** Letters keep the size that the design gives them, whatever the phone's text size. */
export const TrivonaText = ({ style, ...others }: TrivonaTextProps) => (
  <Text allowFontScaling={false} {...fitPress(others.onPress)} {...others} style={useFittedText(style)} />
);

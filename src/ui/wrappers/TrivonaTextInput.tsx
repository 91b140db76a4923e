import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { COLORS } from '../colors';
import { fitField } from '../fitText';

export type TrivonaTextInputProps = TextInputProps & { ref?: Ref<TextInput> };

export const TrivonaTextInput = ({ style, ...others }: TrivonaTextInputProps) => (
  <TextInput
    allowFontScaling={false}
    placeholderTextColor={COLORS.gray.g400}
    {...others}
    style={fitField(style)}
  />
);

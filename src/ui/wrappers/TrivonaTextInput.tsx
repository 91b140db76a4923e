import type { Ref } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { COLORS } from '../colors';
import { useFittedField } from '../fittedText';
import { ALL_WAYS, holdTouch } from '../scrolling/heldTouch';

export type TrivonaTextInputProps = TextInputProps & { ref?: Ref<TextInput> };

/** A drag in a field moves its text or its cursor, never what lies around it. */
export const TrivonaTextInput = ({ style, onTouchStart, ...others }: TrivonaTextInputProps) => (
  <TextInput
    allowFontScaling={false}
    placeholderTextColor={COLORS.gray.g400}
    {...others}
    style={useFittedField(style)}
    onTouchStart={(event) => {
      holdTouch(ALL_WAYS);
      onTouchStart?.(event);
    }}
  />
);

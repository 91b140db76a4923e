import { type Ref, useEffect, useState } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { COLORS } from '../colors';
import { useFittedField } from '../fittedText';
import { ALL_WAYS, holdTouch } from '../scrolling/heldTouch';

export type TrivonaTextInputProps = TextInputProps & { ref?: Ref<TextInput> };

/**
 * The typed text counts until the owner of the field has had the time to answer. In a window, the answer comes one render
 * later: React Native would put the old text back for that moment, where fast typing loses letters.
 */
function useTyped({ value, onChangeText }: TextInputProps): Pick<TextInputProps, 'value' | 'onChangeText'> {
  const [typed, setTyped] = useState<{ text: string; before: string }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change
  useEffect(() => setTyped(undefined), [typed]);
  if (value === undefined) return { onChangeText };
  return {
    value: value === typed?.before ? typed.text : value,
    onChangeText(text) {
      setTyped({ text, before: value });
      onChangeText?.(text);
    },
  };
}

/** A drag in a field moves its text or its cursor, never what lies around it. */
export const TrivonaTextInput = ({ style, onTouchStart, ...others }: TrivonaTextInputProps) => (
  <TextInput
    allowFontScaling={false}
    placeholderTextColor={COLORS.gray.g400}
    {...others}
    {...useTyped(others)}
    style={useFittedField(style)}
    onTouchStart={(event) => {
      holdTouch(ALL_WAYS);
      onTouchStart?.(event);
    }}
  />
);

import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaTextInput,
  type TrivonaTextInputProps,
  TrivonaView,
} from '../../ui';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  field: { gap: rh(4) },
  label: { ...letters('SemiBold', 14, COLORS.text.t700), textAlign: 'left' },
  input: {
    ...letters('Regular', 16, COLORS.text.t900),
    // Below 16 a phone's browser zooms in.
    fontSize: 16,
    minHeight: 48,
    paddingHorizontal: rw(14),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
  },
  high: { height: rh(217), paddingVertical: rh(12), textAlignVertical: 'top' },
  focused: { borderColor: COLORS.primary.orange },
});

interface FieldProps extends TrivonaTextInputProps {
  ref?: Ref<TextInput>;
  /** Without it the field is named by its placeholder. */
  label?: string;
}

/** A text field under its name. */
export function Field({ label, style, ...input }: FieldProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <TrivonaView style={styles.field}>
      {label && <TrivonaText style={styles.label}>{label}</TrivonaText>}
      <TrivonaTextInput
        accessibilityLabel={label ?? input.placeholder}
        {...input}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[styles.input, input.multiline && styles.high, isFocused && styles.focused, style]}
      />
    </TrivonaView>
  );
}

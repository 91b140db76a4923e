/*
 * Puts an optional label above a text input and highlights the box while it has the focus. Props
 * other than `label` and `style` go on to the input, including `ref`, so a parent can focus it.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { Responsive, TrivonaText, TrivonaTextInput, type TrivonaTextInputProps, TrivonaView } from '../../ui';
import { fieldLook } from './fieldLook';

const { rh } = Responsive;

/**
 * For multiline fields: the text starts at the top of a tall box.
 */
const styles = StyleSheet.create({
  high: { height: rh(217), paddingVertical: rh(12), textAlignVertical: 'top' },
});

interface FieldProps extends TrivonaTextInputProps {
  ref?: Ref<TextInput>;
  /** Without it, screen readers read the placeholder. */
  label?: string;
}

export function Field({ label, style, ...input }: FieldProps) {
  // Kept here only for the look of the box. The caller's `style` comes after the focused look and
  // can override it.
  const [isFocused, setFocused] = useState(false);
  return (
    <TrivonaView style={fieldLook.field}>
      {label && <TrivonaText style={fieldLook.label}>{label}</TrivonaText>}
      <TrivonaTextInput
        accessibilityLabel={label ?? input.placeholder}
        {...input}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[
          fieldLook.box,
          fieldLook.text,
          input.multiline && styles.high,
          isFocused && fieldLook.focused,
          style,
        ]}
      />
    </TrivonaView>
  );
}

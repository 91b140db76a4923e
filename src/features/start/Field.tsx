/*
 * A labelled text input for the sign-in form, set up for addresses and passwords. The visible
 * label is also the input's accessibility label, and the other props pass through to the input.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { FontFamilies } from '../../i18n';
import { COLORS, Responsive, TrivonaText, TrivonaTextInput, TrivonaView } from '../../ui';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  field: { gap: rh(4) },
  label: { fontFamily: FontFamilies.CairoSemiBold, fontSize: rf(15), color: COLORS.text.t700 },
  input: {
    height: 52,
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
    fontFamily: FontFamilies.CairoRegular,
    // Below 16 a phone's browser zooms in.
    fontSize: 16,
    color: COLORS.text.t900,
    // Addresses and passwords run from left to right in every language.
    writingDirection: 'ltr',
  },
});

/**
 * The order of the props matters: a caller can override the capitalisation and correction
 * settings, which come before the spread, but not the style, which comes after it. A `ref` travels
 * with the other props, so a form can focus the input.
 */
export const Field = ({ label, ...input }: TextInputProps & { label: string; ref?: Ref<TextInput> }) => (
  <TrivonaView style={styles.field}>
    <TrivonaText style={styles.label}>{label}</TrivonaText>
    <TrivonaTextInput
      accessibilityLabel={label}
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      style={styles.input}
    />
  </TrivonaView>
);

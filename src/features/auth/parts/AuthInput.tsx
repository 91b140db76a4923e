import { type Ref, use, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { COLORS, Responsive, ThemeContext, TrivonaText, TrivonaTextInput, TrivonaView } from '../../../ui';
import { letters } from '../../../ui/components/letters';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', gap: rh(4) },
  input: {
    ...letters('Regular', 16, COLORS.text.t900),
    // Below 16 a phone's browser zooms in.
    fontSize: 16,
    height: Math.max(rh(52), 44),
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g300,
    backgroundColor: COLORS.primary.white,
  },
  focused: { borderColor: COLORS.primary.orange },
});

export interface AuthInputProps
  extends Pick<
    TextInputProps,
    | 'returnKeyType'
    | 'onSubmitEditing'
    | 'autoFocus'
    | 'underlineColorAndroid'
    // What the phone may fill in: "email", "current-password", "new-password" ...
    | 'autoComplete'
  > {
  ref?: Ref<TextInput>;
  title?: string;
  value?: string;
  setValue?: (text: string) => void;
  type?: TextInputProps['keyboardType'];
  isPassword?: boolean;
  placeHolder?: string;
}

/** A labelled text field. It shows only what `value` says. */
export function AuthInput({
  title,
  setValue,
  type,
  isPassword,
  placeHolder,
  returnKeyType,
  ...others
}: AuthInputProps) {
  const { isRTL, typography } = use(ThemeContext);
  const [isFocused, setFocused] = useState(false);
  return (
    <TrivonaView style={styles.box}>
      <TrivonaText style={[typography.secondary, typography.alignStart]}>{title}</TrivonaText>
      <TrivonaTextInput
        accessibilityLabel={title}
        autoCorrect={false}
        autoCapitalize="none"
        {...others}
        returnKeyType={returnKeyType}
        // The keyboard stays up for the next field.
        submitBehavior={returnKeyType === 'next' ? 'submit' : 'blurAndSubmit'}
        keyboardType={type}
        secureTextEntry={isPassword}
        placeholder={placeHolder}
        onChangeText={setValue}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[
          styles.input,
          isRTL ? typography.alignEnd : typography.alignStart,
          isFocused && styles.focused,
        ]}
      />
    </TrivonaView>
  );
}

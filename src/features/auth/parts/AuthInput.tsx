import { type Ref, use, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
} from '../../../ui';
import { fieldLook } from '../../../widgets/inputs/fieldLook';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', gap: rh(4) },
  title: letters('Regular', 15, AppColors.dimGray),
  input: {
    ...fieldLook.frame,
    ...fieldLook.text,
    height: Math.max(rh(52), 44),
    paddingHorizontal: rw(16),
  },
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

/** A text field with a label. It only shows `value`, so the caller has to store what is typed. */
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
      <TrivonaText style={[styles.title, typography.alignStart]}>{title}</TrivonaText>
      <TrivonaTextInput
        accessibilityLabel={title}
        autoCorrect={false}
        autoCapitalize="none"
        {...others}
        returnKeyType={returnKeyType}
        // Keeps the keyboard open for the next field.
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
          isFocused && fieldLook.focused,
        ]}
      />
    </TrivonaView>
  );
}

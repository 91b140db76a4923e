import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { RootState } from '../../../store/types';
import {
  ActionBtn,
  COLORS,
  letters,
  PageSheetModal,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { StoreError } from '../frame/StoreError';
import { AuthInput } from '../parts';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  form: { gap: rh(16), padding: rw(24) },
  link: {
    ...letters('SemiBold', 15, COLORS.primary.orange),
    alignSelf: 'flex-start',
    paddingVertical: 10,
  },
  button: { width: '100%', height: Math.max(rh(52), 48), borderRadius: rw(12) },
});

interface LoginWithEmailProps {
  isOpen: boolean;
  onClose: () => void;
  onSubmit: (email: string, password: string) => void;
  onForgotten: () => void;
}

/** Asks for e-mail address and password. What was typed is still there when it opens again. */
export function LoginWithEmail({ isOpen, onClose, onSubmit, onForgotten }: LoginWithEmailProps) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const submit = () => onSubmit(email, password);
  return (
    <PageSheetModal
      show={isOpen}
      back
      title={translate('Signin.WithEmail.header.title')}
      loading={isBusy}
      onBack={onClose}
      togglePopup={onClose}
    >
      <TrivonaView style={styles.form}>
        <StoreError />
        <AuthInput
          title={translate('AuthCommon.inputs.email')}
          placeHolder={translate('AuthCommon.inputs.email.placeholder')}
          value={email}
          setValue={setEmail}
          type="email-address"
          autoComplete="email"
          returnKeyType="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <AuthInput
          ref={passwordField}
          title={translate('AuthCommon.inputs.password')}
          placeHolder={translate('AuthCommon.inputs.password.placeholder')}
          value={password}
          setValue={setPassword}
          isPassword
          autoComplete="current-password"
          returnKeyType="send"
          onSubmitEditing={submit}
        />
        <TrivonaText accessibilityRole="link" style={styles.link} onPress={onForgotten}>
          {translate('Signin.subButtons.forgotpassword')}
        </TrivonaText>
        <ActionBtn text={translate('Signin.mainButton.login')} style={styles.button} onPress={submit} />
      </TrivonaView>
    </PageSheetModal>
  );
}

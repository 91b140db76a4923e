import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { RootState } from '../../../store/types';
import { COLORS, letters, PageSheetModal, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { EmailInput, PasswordInput } from '../frame/accountInputs';
import { StoreError } from '../frame/StoreError';
import { SubmitButton } from '../frame/SubmitButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  form: { gap: rh(16), padding: rw(24) },
  link: {
    ...letters('SemiBold', 15, COLORS.primary.orange),
    alignSelf: 'flex-start',
    paddingVertical: 10,
  },
});

interface LoginWithEmailProps {
  isOpen: boolean;
  onClose: () => void;
  onSubmit: (email: string, password: string) => void;
  onForgotten: () => void;
}

/** What was typed is still there when the form opens again. */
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
        <EmailInput
          value={email}
          setValue={setEmail}
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordInput ref={passwordField} value={password} setValue={setPassword} onSubmitEditing={submit} />
        <TrivonaText accessibilityRole="link" style={styles.link} onPress={onForgotten}>
          {translate('Signin.subButtons.forgotpassword')}
        </TrivonaText>
        <SubmitButton text={translate('Signin.mainButton.login')} onPress={submit} />
      </TrivonaView>
    </PageSheetModal>
  );
}

/*
 * Holds the texts of the password form, checks them and hands the request to useRequest, which
 * shows the fault or sends it. The parent decides through `change` which request that is, and
 * through `withCurrent` whether the current password is needed.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import type { Deferred } from '../../../store/types';
import { AuthInput, isPassword } from '../../auth';
import { Form } from './Form';
import { useRequest } from './useRequest';

/**
 * The first fault wins, so the order matters: an empty field is reported before a difference, and
 * a difference before a password that isn't acceptable. With 'b' and 'B' the user hears that they
 * differ, not that they are too short.
 */
function faultIn(password: string, confirmation: string, others: string[]): TextKey | undefined {
  if (![password, confirmation, ...others].every(Boolean)) return 'ChangePassword.errors.enterAllData';
  if (password !== confirmation) return 'ChangePassword.errors.confirmNewPassword';
  return isPassword(password) ? undefined : 'RegisterEmail.errors.password';
}

interface NewPasswordProps {
  /** Asks for the current password too. */
  withCurrent: boolean;
  /**
   * Only builds the request. It is called at each submit, even with a fault in the texts, so it
   * must not send anything by itself.
   */
  change: (password: string, current: string) => Deferred<Promise<boolean>>;
  onChanged: () => void;
}

export function NewPassword({ withCurrent, change, onChanged }: NewPasswordProps) {
  const [current, setCurrent] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const passwordField = useRef<TextInput>(null);
  const confirmationField = useRef<TextInput>(null);
  const request = useRequest();

  // The current password counts as a required field only when it is asked for. Otherwise its empty
  // text would block each reset by code.
  const submit = () =>
    request(faultIn(password, confirmation, withCurrent ? [current] : []), change(password, current), () => {
      // Runs only after a success, so a refused or lost request leaves the texts in place for
      // another try.
      for (const empty of [setCurrent, setPassword, setConfirmation]) empty('');
      onChanged();
    });

  return (
    <Form button={translate('ChangePassword.buttons.changePassword')} onSubmit={submit}>
      {withCurrent && (
        <AuthInput
          title={translate('ChangePassword.inputs.currentPassword')}
          value={current}
          setValue={setCurrent}
          isPassword
          autoFocus
          autoComplete="current-password"
          returnKeyType="next"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
      )}
      <AuthInput
        ref={passwordField}
        title={translate('ChangePassword.inputs.newPassword')}
        value={password}
        setValue={setPassword}
        isPassword
        autoFocus={!withCurrent}
        autoComplete="new-password"
        returnKeyType="next"
        onSubmitEditing={() => confirmationField.current?.focus()}
      />
      <AuthInput
        ref={confirmationField}
        title={translate('ChangePassword.inputs.confirmNewPassword')}
        value={confirmation}
        setValue={setConfirmation}
        isPassword
        autoComplete="new-password"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
    </Form>
  );
}

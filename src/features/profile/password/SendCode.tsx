/*
 * Asks for an e-mail address and requests a code for it. The address is trimmed and checked at
 * each submit, useRequest shows a fault or sends the request, and a success hands the same trimmed
 * address to the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { userResetPassword } from '../../../store/actions';
import { COLORS, letters, Responsive, TrivonaText } from '../../../ui';
import { AuthInput, isEmail } from '../../auth';
import { Form } from './Form';
import { useRequest } from './useRequest';

const styles = StyleSheet.create({
  intro: {
    ...letters('Regular', 16, COLORS.text.t500),
    marginTop: Responsive.rh(16),
    textAlign: 'center',
  },
});

/**
 * An empty address gets the general text about missing data, so the text about a malformed one
 * appears only when something was typed.
 */
function faultIn(email: string): TextKey | undefined {
  if (!email) return 'ChangePassword.errors.enterAllData';
  return isEmail(email) ? undefined : 'ChangePassword.errors.email';
}

interface SendCodeProps {
  email: string;
  onSent: (email: string) => void;
}

/** Sends a code to a user who has forgotten the password. */
export function SendCode({ email, onSent }: SendCodeProps) {
  // The given address is only the starting text, and a later change of the prop doesn't overwrite
  // what was typed.
  const [text, setText] = useState(email);
  const request = useRequest();
  const submit = () => {
    // Keyboards put a space after a word that they complete.
    const address = text.trim();
    request(faultIn(address), userResetPassword(address), () => onSent(address));
  };
  return (
    <Form
      intro={<TrivonaText style={styles.intro}>{translate('ChangePassword.resetFeedback')}</TrivonaText>}
      button={translate('ChangePassword.buttons.sendCode')}
      onSubmit={submit}
    >
      <AuthInput
        title={translate('ChangePassword.inputs.email')}
        placeHolder={translate('AuthCommon.inputs.email.placeholder')}
        value={text}
        setValue={setText}
        type="email-address"
        autoFocus
        autoComplete="email"
        returnKeyType="send"
        onSubmitEditing={submit}
      />
    </Form>
  );
}

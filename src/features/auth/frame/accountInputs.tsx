import { translate } from '../../../i18n';
import { AuthInput, type AuthInputProps } from '../parts/AuthInput';

export const EmailInput = (props: AuthInputProps) => (
  <AuthInput
    title={translate('AuthCommon.inputs.email')}
    placeHolder={translate('AuthCommon.inputs.email.placeholder')}
    type="email-address"
    autoComplete="email"
    returnKeyType="next"
    {...props}
  />
);

/** The last field of a form: the keyboard's key submits it. */
export const PasswordInput = (props: AuthInputProps) => (
  <AuthInput
    title={translate('AuthCommon.inputs.password')}
    placeHolder={translate('AuthCommon.inputs.password.placeholder')}
    isPassword
    autoComplete="current-password"
    returnKeyType="send"
    {...props}
  />
);

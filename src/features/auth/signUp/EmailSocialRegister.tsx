import { useState } from 'react';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { ExperimentFlags } from '../../../store/ExperimentFlags';
import { State } from '../../../store/state';
import { goBack } from '../../../widgets/screen';
import { AuthPage } from '../frame/AuthPage';
import { EmailRow } from '../frame/EmailRow';
import { NetworkButtons } from '../frame/NetworkButtons';
import { QuestionLink } from '../frame/QuestionLink';
import { StoreError } from '../frame/StoreError';
import { Welcome } from '../frame/Welcome';
import { isOffered, QRCode, SecondaryHeader, TermsAndConditionsLink } from '../parts';
import { usePartnerCode } from './usePartnerCode';
import { useSignUp } from './useSignUp';

const NETWORKS = ['google', 'facebook', 'twitter'] as const;

/** Sign-up screen where mobile numbers are switched off. */
export function EmailSocialRegister(props: ScreenProps<'Register'>) {
  const { navigation, route } = props;
  const [enableEmailRegister] = useState(ExperimentFlags.isEmailRegisterEnabled);
  const signUp = useSignUp(props);
  const partner = usePartnerCode(props);
  const { profile, allowNotificationPermissionLater } = route.params ?? {};
  // Without a trainer there is nothing to sign up for.
  if (!profile) return null;
  // Without other companies it is the only way to sign up.
  const isEmailOffered = (enableEmailRegister || !NETWORKS.some(isOffered)) && State.enableAuthByEmail();

  const leave = () => {
    // The quiz must not ask for the permission again.
    if (allowNotificationPermissionLater) navigation.navigate('Wizard', { allowNotificationPermissionLater });
    else goBack(navigation);
  };

  const scan = () => {
    partner.scan();
    services.FacebookManager.event('signup', { type: 'qrcode' });
  };

  return (
    <AuthPage
      header={<SecondaryHeader startSidePress={leave} endSidePress={scan} />}
      footer={<TermsAndConditionsLink />}
    >
      <Welcome />
      <NetworkButtons
        ways={[
          ['google', 'Signup.buttons.google', signUp.byGoogle],
          ['facebook', 'Signup.buttons.facebook', signUp.byFacebook],
          ['twitter', 'Signup.buttons.twitter', signUp.byTwitter],
        ]}
        or={isEmailOffered && translate('Signup.seprator.email')}
      />
      <StoreError />
      {isEmailOffered && <EmailRow text={translate('Signup.buttons.email')} onPress={signUp.byEmail} />}
      <QuestionLink
        question={translate('Signup.subButton.alreadyHaveAccount')}
        answer={translate('Signup.subButton.login')}
        onPress={signUp.signIn}
      />
      <QRCode {...partner.scanner} />
    </AuthPage>
  );
}

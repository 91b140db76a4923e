import { useState } from 'react';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { whereSignupNavigated } from '../../../services/UserTraits';
import type { RootState } from '../../../store/types';
import { goBack } from '../../../widgets/screen';
import { AuthPage } from '../frame/AuthPage';
import { OrLine } from '../frame/OrLine';
import { QuestionLink } from '../frame/QuestionLink';
import { StoreError } from '../frame/StoreError';
import { Welcome } from '../frame/Welcome';
import { openCodeScreen } from '../openCodeScreen';
import { AuthNumber, QRCode, SecondaryHeader, SocialButtons, TermsAndConditionsLink } from '../parts';
import { usePartnerCode } from './usePartnerCode';
import { useSignUp } from './useSignUp';

/** Sign-up screen that offers the mobile number first. */
export function RegisterScreen(props: ScreenProps<'Register'>) {
  const { navigation, route } = props;
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  const [number, setNumber] = useState('');
  const place = whereSignupNavigated();
  const signUp = useSignUp(props, place);
  const partner = usePartnerCode(props);
  // Without a trainer there is nothing to sign up for.
  if (!route.params?.profile) return null;

  const choose = (type: string, start: () => unknown) => () => {
    start();
    services.FacebookManager.event('clickonsignupmethod', { type });
  };

  const sendCode = () => {
    services.FacebookManager.event('clickonsignupmethod', { type: 'Mobilenumber' });
    services.FacebookManager.event('mobilebutton', { from: 'signup', ...place });
    return openCodeScreen(navigation, number, {
      from: 'signup',
      type: 'register',
      onSuccess: signUp.byMobile,
    });
  };

  const scan = () => {
    partner.scan();
    services.FacebookManager.event('signup', { type: 'qrcode', ...place });
  };

  return (
    <AuthPage
      header={<SecondaryHeader startSidePress={() => goBack(navigation)} endSidePress={scan} />}
      footer={<TermsAndConditionsLink />}
    >
      <Welcome />
      <AuthNumber
        actionTitle={translate('Signup.subButton.createAccount')}
        setNumber={setNumber}
        loading={isBusy}
        onPress={sendCode}
      />
      <OrLine text={translate('Signin.seprator.email', true)} />
      <SocialButtons
        hideQRcode
        twitterPress={choose('Twitter', signUp.byTwitter)}
        facebookPress={choose('Fb', signUp.byFacebook)}
        googlePress={choose('Gmail', signUp.byGoogle)}
        applePress={choose('AppleID', signUp.byApple)}
        emailPress={choose('Email', signUp.byEmail)}
      />
      <StoreError />
      <QuestionLink
        question={translate('Signup.subButton.alreadyHaveAccount')}
        answer={translate('Signup.subButton.login')}
        onPress={signUp.signIn}
      />
      <QRCode {...partner.scanner} />
    </AuthPage>
  );
}

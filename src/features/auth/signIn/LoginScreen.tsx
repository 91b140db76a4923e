import { useState } from 'react';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { goBack } from '../../../widgets/screen';
import { AuthPage } from '../frame/AuthPage';
import { OrLine } from '../frame/OrLine';
import { QuestionLink } from '../frame/QuestionLink';
import { StoreError } from '../frame/StoreError';
import { Welcome } from '../frame/Welcome';
import { openCodeScreen } from '../openCodeScreen';
import { AuthNumber, SecondaryHeader, SocialButtons, TermsAndConditionsLink } from '../parts';
import { LoginWithEmail } from './LoginWithEmail';
import { useLogin } from './useLogin';

/** Sign-in screen that offers the mobile number first. */
export function LoginScreen(props: ScreenProps<'Login'>) {
  const { navigation } = props;
  const login = useLogin(props);
  const [number, setNumber] = useState('');

  const sendCode = () => {
    services.FacebookManager.event('mobilebutton', { from: 'login' });
    return openCodeScreen(navigation, number, { from: 'login', type: 'login', onSuccess: login.byMobile });
  };

  return (
    <AuthPage
      header={<SecondaryHeader hideEndSide startSidePress={() => goBack(navigation)} />}
      footer={<TermsAndConditionsLink />}
    >
      <Welcome />
      <AuthNumber setNumber={setNumber} onPress={sendCode} />
      <OrLine text={translate('Signin.seprator.email', true)} />
      <SocialButtons
        hideQRcode
        twitterPress={login.byTwitter}
        facebookPress={login.byFacebook}
        googlePress={login.byGoogle}
        applePress={login.byApple}
        emailPress={login.openForm}
      />
      <StoreError />
      <QuestionLink
        question={translate('Signup.subButton.dontHaveAccount')}
        answer={translate('Signup.subButton.createAccount')}
        onPress={login.signUp}
      />
      <LoginWithEmail {...login.form} />
    </AuthPage>
  );
}

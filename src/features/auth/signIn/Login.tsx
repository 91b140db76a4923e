import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { Responsive, ThemeContext, TrivonaImage, TrivonaTouchableOpacity } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { goBack } from '../../../widgets/screen';
import { AuthPage } from '../frame/AuthPage';
import { EmailRow } from '../frame/EmailRow';
import { NetworkButtons } from '../frame/NetworkButtons';
import { QuestionLink } from '../frame/QuestionLink';
import { StoreError } from '../frame/StoreError';
import { SecondaryHeader } from '../parts';
import { LoginWithEmail } from './LoginWithEmail';
import { useLogin } from './useLogin';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: rw(160), height: rh(64), marginVertical: rh(24) },
});

const ARROW = { width: rw(16), height: rw(16) };

/** Sign-in screen where mobile numbers are switched off. */
export function Login(props: ScreenProps<'Login'>) {
  const { common } = use(ThemeContext);
  const login = useLogin(props);
  return (
    <AuthPage
      header={
        <SecondaryHeader
          centerTitle={translate('Signin.header.title')}
          hideEndSide
          startSidePress={() => goBack(props.navigation)}
        />
      }
      footer={
        State.isPromoEnabled() && (
          <TrivonaTouchableOpacity
            buttonType="link"
            buttonEffect="default"
            buttonText={translate('Signup.subButton.loginAsGuest')}
            SVGIcon={SVG.ButtonForwardArrow}
            SVGIconWithStroke
            iconStyle={ARROW}
            iconContainerStyle={common.reverse}
            onPress={login.asGuest}
          />
        )
      }
    >
      <TrivonaImage source={IMAGES.trivonaOrangeLogo} resizeMode="contain" style={styles.logo} />
      <NetworkButtons
        ways={[
          ['google', 'Signin.buttons.google', login.byGoogle],
          ['apple', 'Signin.buttons.apple', login.byApple],
          ['facebook', 'Signin.buttons.facebook', login.byFacebook],
          ['twitter', 'Signin.buttons.twitter', login.byTwitter],
        ]}
        or={State.enableAuthByEmail() && translate('Signin.seprator.email', true)}
      />
      {State.enableAuthByEmail() && (
        <EmailRow text={translate('Signin.mainButton.loginWithEmail')} onPress={login.openForm} />
      )}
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

import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { error } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { BusyScreen, goBack } from '../../../widgets/screen';
import { EmailInput, PasswordInput } from '../frame/accountInputs';
import { OrLine } from '../frame/OrLine';
import { QuestionLink } from '../frame/QuestionLink';
import { StoreError } from '../frame/StoreError';
import { SubmitButton } from '../frame/SubmitButton';
import { isOffered, MemberUserSigningButton } from '../parts';
import { useGuestSignup } from './useGuestSignup';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  form: { gap: rh(14), paddingVertical: rh(16), paddingHorizontal: rw(8) },
  title: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  facebook: { backgroundColor: '#3a589b' },
  google: { backgroundColor: '#da4838' },
});

/** Signs a guest up. The new account takes over what the guest has done. */
export function GuestSignup(props: ScreenProps<'GuestSignup'>) {
  const { navigation } = props;
  const [onSignup] = useState(() => getParam(props, 'onSignup'));
  const [withBackIcon] = useState(() => getParam(props, 'withBackIcon', false));
  const [subTitle] = useState(() => getParam(props, 'subTitle', translate('guestSignup.subTitle', true)));
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const passwordField = useRef<TextInput>(null);
  const isClosed = useRef(false);
  const signUp = useGuestSignup(navigation);
  const networks = State.is3rdLoginEnabled() ? (['facebook', 'google'] as const).filter(isOffered) : [];
  const submit = () => signUp.byEmail(email, password);

  // Each visit of the screen has its own `params`.
  const { params } = props.route;
  useLayoutEffect(() => void root.dispatch(error(params?.failure ?? '')), [params]);
  useLayoutEffect(
    () => () => {
      isClosed.current = true;
    },
    [],
  );

  const finish = () => {
    signUp.hideSuccess();
    // The banner calls this even if the screen has closed.
    if (!onSignup || isClosed.current) return;
    goBack(navigation);
    setTimeout(onSignup, 1000);
  };

  return (
    <BusyScreen
      navigation={navigation}
      titleAsImage={IMAGES.trivonaOrangeLogo}
      withBackIcon={withBackIcon}
      style={styles.page}
      withKeyboardHandle
      onClose={() => onSignup?.()}
      success={signUp.success}
      messageText={translate(withBackIcon ? 'guestSignup.done' : 'guestSignup.doneGoOn')}
      onSuccessFinish={finish}
    >
      <TrivonaView style={styles.form}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('guestSignup.title', true)}
        </TrivonaText>
        <TrivonaText style={styles.text}>{subTitle}</TrivonaText>
        <StoreError own={signUp.failure} />
        <EmailInput
          title={translate('Login.inputs.email')}
          value={email}
          setValue={setEmail}
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <PasswordInput
          ref={passwordField}
          title={translate('Login.inputs.password')}
          value={password}
          setValue={setPassword}
          autoComplete="new-password"
          onSubmitEditing={submit}
        />
        <SubmitButton
          text={translate('guestSignup.submit')}
          color={email && password ? undefined : '#d5d5d5'}
          onPress={submit}
        />
        {networks.length > 0 && <OrLine text={translate('guestSignup.or')} />}
        {networks.length > 0 && (
          <TrivonaView>
            {networks.map((network) => (
              <MemberUserSigningButton
                key={network}
                mainText={translate(`Login.buttons.${network}Login`)}
                iconName={network}
                style={styles[network]}
                onPress={network === 'google' ? signUp.byGoogle : signUp.byFacebook}
              />
            ))}
          </TrivonaView>
        )}
        <QuestionLink
          question={translate('Signup.subButton.alreadyHaveAccount')}
          answer={translate('Signup.subButton.login')}
          onPress={() => !signUp.success && navigation.navigate('Login')}
        />
      </TrivonaView>
    </BusyScreen>
  );
}

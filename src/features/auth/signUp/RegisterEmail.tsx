import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { whereSignupNavigated } from '../../../services/UserTraits';
import { refresh, resetSingleStateValue, updateUserInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, useBackKey } from '../../../ui';
import { BusyScreen, goBack, resetTo } from '../../../widgets/screen';
import { EmailInput, PasswordInput } from '../frame/accountInputs';
import { StoreError } from '../frame/StoreError';
import { SubmitButton } from '../frame/SubmitButton';
import { AuthInput, numberFrom, TermsAndConditionsLink } from '../parts';
import { faultIn } from './emailFaults';
import { welcomeNewAccount } from './newAccount';
import { useEmailSignUp } from './useEmailSignUp';

const { rh, rw } = Responsive;

const ACCENT = '#FF6904';

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  partnerHeader: { borderBottomWidth: 1, borderBottomColor: ACCENT },
  form: { gap: rh(14), paddingVertical: rh(16), paddingHorizontal: rw(8) },
  headline: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
});

/** Removes the partner's marks, so that the user counts as a normal one again. */
function leavePartner(): void {
  const info = State.getUserInfo();
  delete info.specialUser;
  delete info.entity_id;
  root.dispatch(updateUserInfo({ ...info }));
}

function headlineFor(eventName = ''): string {
  if (State.isPalmoraUser()) return translate('specialuser.register.headline.text', true);
  return `${translate('zelvar.leaders.register.headline.text')} ${eventName}`;
}

/** Signs up with name, e-mail address and password. Users whom a partner sends also enter their mobile number. */
export function RegisterEmail({ navigation, route }: ScreenProps<'RegisterEmail'>) {
  const { QRCodeSuccess, eventName, ...params } = route.params ?? {};
  // Redraws when `joinPartner` marks the user, which happens while this screen is opening.
  useSelector(({ appState }: RootState) => appState.user);
  const isPartner = Boolean(State.isB2BUser());
  const [isCodeNew, setCodeNew] = useState(QRCodeSuccess);
  const [name, setName] = useState(State.getUserName);
  const [email, setEmail] = useState('');
  const [mobile, setMobile] = useState('');
  const [password, setPassword] = useState('');
  const emailField = useRef<TextInput>(null);
  const mobileField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);

  const signUp = useEmailSignUp({
    pause: 500,
    onRegistered: () =>
      services.FacebookManager.event('signup', { type: 'email', ...whereSignupNavigated() }),
    onSignedIn: () => welcomeNewAccount(navigation, params),
    onUnverified: (address) => {
      // Users whom a partner sends come without a trainer and get the one that the quiz has found.
      const profile = params.profile ?? State.getTrainerOfUser() ?? undefined;
      resetTo(navigation, 'RegisterVerify', { ...params, profile, email: address });
    },
  });

  const submit = () => {
    const form = { name, email: email.trim(), password };
    const region = String(State.getStartUpProperty('ipcountry') ?? '');
    const check = () => faultIn({ ...form, mobile, others: isPartner ? [name, mobile] : [name] });
    return signUp(form, check, { mobile: numberFrom(mobile, region) });
  };

  useEffect(() => {
    services.FacebookManager.event('init_signup_email');
    root.dispatch(refresh());
    return () => void root.dispatch(resetSingleStateValue('error', ''));
  }, []);

  const leave = () => {
    if (isPartner) leavePartner();
    goBack(navigation);
  };
  useBackKey(() => {
    leave();
    return true;
  });

  return (
    <BusyScreen
      navigation={navigation}
      title={translate(isPartner ? 'QRCode.register.header.text' : 'SignupWithEmail.header.title').trim()}
      headerStyle={isPartner && styles.partnerHeader}
      style={styles.page}
      goBack={false}
      onClose={leave}
      withKeyboardHandle
      success={isCodeNew}
      messageText={translate('qrcode.success.text')}
      onSuccessFinish={() => setCodeNew(false)}
    >
      <TrivonaView style={styles.form}>
        {isPartner && <TrivonaText style={styles.headline}>{headlineFor(eventName)}</TrivonaText>}
        <StoreError />
        <AuthInput
          title={translate('SignupWithEmail.inputs.name')}
          placeHolder={translate('SignupWithEmail.inputs.name.placeholder')}
          value={name}
          setValue={setName}
          autoFocus
          autoComplete="name"
          returnKeyType="next"
          onSubmitEditing={() => emailField.current?.focus()}
        />
        <EmailInput
          ref={emailField}
          title={translate(isPartner ? 'specialuser.AuthCommon.inputs.email' : 'AuthCommon.inputs.email')}
          value={email}
          setValue={setEmail}
          onSubmitEditing={() => (isPartner ? mobileField : passwordField).current?.focus()}
        />
        {isPartner && (
          <AuthInput
            ref={mobileField}
            title={translate('info.mobileNumber')}
            placeHolder={translate('info.mobileNumber.enterNumber', true)}
            value={mobile}
            setValue={setMobile}
            type="numeric"
            autoComplete="tel"
            returnKeyType="next"
            onSubmitEditing={() => passwordField.current?.focus()}
          />
        )}
        <PasswordInput
          ref={passwordField}
          value={password}
          setValue={setPassword}
          autoComplete="new-password"
          onSubmitEditing={submit}
        />
        <SubmitButton text={translate('SignupWithEmail.button.title')} color={ACCENT} onPress={submit} />
        <TermsAndConditionsLink />
      </TrivonaView>
    </BusyScreen>
  );
}

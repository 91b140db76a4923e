import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { digitsIn, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { error, refresh, registerVerify } from '../../../store/actions';
import { root } from '../../../store/root';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaText,
  TrivonaTextInput,
  TrivonaView,
} from '../../../ui';
import { BackButton, BusyScreen, resetTo } from '../../../widgets/screen';
import { isSignedIn, startAttempt } from '../attempt';
import { StoreError } from '../frame/StoreError';
import { SubmitButton } from '../frame/SubmitButton';
import { TermsAndConditionsLink } from '../parts';
import { welcomeNewAccount } from './newAccount';

const { rh, rw } = Responsive;

const DIGITS = 4;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.primary.white },
  // In line with the arrows of other screens.
  back: { start: -rw(16) },
  content: { alignItems: 'center', gap: rh(16), paddingTop: rh(80), paddingHorizontal: rw(8) },
  title: { ...letters('Bold', 24, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'center' },
  address: letters('Bold', 16, COLORS.text.t900),
  code: {
    ...letters('Bold', 32, AppColors.pumpkinOrange),
    width: rw(200),
    height: Math.max(rh(64), 56),
    padding: 0,
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: AppColors.pumpkinOrange,
    textAlign: 'center',
  },
});

/** Takes the code that was sent by e-mail, for a new account or a new password. */
export function RegisterVerify({ navigation, route }: ScreenProps<'RegisterVerify'>) {
  const { email = '', resetPassword, ...params } = route.params ?? {};
  const [code, setCode] = useState('');

  useLayoutEffect(() => void root.dispatch(refresh()), []);

  const activate = () => {
    const isNew = params.profile || params.result;
    startAttempt(
      () =>
        isSignedIn() &&
        (() => {
          if (isNew) welcomeNewAccount(navigation, params);
          else resetTo(navigation, 'Tabbed');
        }),
    );
    root.dispatch(registerVerify(email, code));
  };

  const submit = () => {
    root.dispatch(refresh());
    if (!code) root.dispatch(error(translate('RegisterEmail.errors.enterAllData')));
    else if (resetPassword) {
      const given = { email, sendCode: false, resetWithCode: true, code };
      navigation.replace('ChangePassword', given);
    } else activate();
  };

  return (
    <BusyScreen navigation={navigation} withHeader={false} withKeyboardHandle style={styles.page}>
      <BackButton navigation={navigation} color="#383838" containerStyle={styles.back} />
      <TrivonaView style={styles.content}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate(resetPassword ? 'RegisterVerify.sent' : 'RegisterVerify.title')}
        </TrivonaText>
        <TrivonaText style={styles.text}>
          {translate('RegisterVerify.sentTo')}
          <TrivonaText style={styles.address}>{email}</TrivonaText>
        </TrivonaText>
        <TrivonaText style={styles.text}>{translate('RegisterVerify.hint', true)}</TrivonaText>
        <StoreError />
        <TrivonaTextInput
          accessibilityLabel={translate('RegisterVerify.hint', true)}
          value={code}
          keyboardType="number-pad"
          autoCapitalize="none"
          autoComplete="one-time-code"
          style={styles.code}
          onChangeText={(text) => setCode(digitsIn(text).slice(0, DIGITS))}
          onSubmitEditing={submit}
        />
        <SubmitButton
          text={translate(resetPassword ? 'RegisterVerify.reset' : 'RegisterVerify.activate')}
          onPress={submit}
        />
        <TermsAndConditionsLink />
      </TrivonaView>
    </BusyScreen>
  );
}

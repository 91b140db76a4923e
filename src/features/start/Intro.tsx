/*
 * Shows the sign-in form and replaces itself with the tabs once the user is signed in. The two
 * inputs are held here as typed; `useSignIn` sends them, and gives back whether it is busy and the
 * text of a problem. The keyboard leads through the form: "next" moves from the address to the
 * password, and "go" submits just as the button does.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import type { ScreenProps } from '../../app/navigation/routeParams';
import { FontFamilies, translate } from '../../i18n';
import { State } from '../../store/state';
import {
  COLORS,
  Responsive,
  TrivonaImage,
  TrivonaKeyboardAvoidingView,
  TrivonaScrollView,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';
import { Field } from './Field';
import { useSignIn } from './useSignIn';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.primary.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: rw(24), gap: rh(20) },
  title: { fontFamily: FontFamilies.CairoBold, fontSize: rf(28), color: COLORS.text.t900 },
  hint: { fontFamily: FontFamilies.CairoRegular, fontSize: rf(18), color: COLORS.text.t500 },
  logo: { width: 132, height: 32 },
  problem: {
    padding: rw(12),
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: FontFamilies.CairoSemiBold,
    fontSize: rf(15),
    color: COLORS.red.r700,
    backgroundColor: COLORS.red.r50,
  },
});

/** To be replaced by the intro slides and the sign-in screens of `auth`. */
export function Intro({ navigation }: ScreenProps<'Intro'>) {
  // Kept as typed, with any spaces around it; `useSignIn` trims it when sending.
  const [address, setAddress] = useState('');
  const [password, setPassword] = useState('');
  // Lets the address field hand the focus on. The address field's `submitBehavior` of "submit"
  // keeps it from blurring first, so the keyboard doesn't drop in between.
  const passwordField = useRef<TextInput>(null);
  // `reset` rather than `navigate`: the tabs become the only route, so going back can't lead to
  // the sign-in form again.
  const { signIn, isBusy, problem } = useSignIn(() =>
    navigation.reset({ index: 0, routes: [{ name: 'Tabbed' }] }),
  );
  const isComplete = Boolean(address.trim() && password);
  // Repeats the conditions that disable the button, because the keyboard's "go" key calls this too
  // and isn't stopped by a disabled button. `void` drops the result, which is `false` or a
  // promise.
  const submit = () => void (isComplete && !isBusy && signIn(address, password));

  // Taps are handled while the keyboard is up, so the button works at the first tap instead of
  // merely closing the keyboard. The link to the languages appears only if the app state has
  // `fromSelectAppLang` set.
  return (
    <TrivonaKeyboardAvoidingView behavior="padding" style={styles.screen}>
      <TrivonaScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TrivonaImage source={IMAGES.trivonaOrangeLogo} resizeMode="contain" style={styles.logo} />
        <TrivonaView>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {translate('start.welcome')}
          </TrivonaText>
          <TrivonaText style={styles.hint}>{translate('start.signInHint')}</TrivonaText>
        </TrivonaView>
        <Field
          label={translate('start.email')}
          value={address}
          onChangeText={setAddress}
          inputMode="email"
          autoComplete="email"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordField.current?.focus()}
        />
        <Field
          ref={passwordField}
          label={translate('start.password')}
          value={password}
          onChangeText={setPassword}
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="go"
          onSubmitEditing={submit}
        />
        {Boolean(problem) && (
          <TrivonaText accessibilityRole="alert" style={styles.problem}>
            {problem}
          </TrivonaText>
        )}
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={translate(isBusy ? 'start.signingIn' : 'start.signIn')}
          disabled={!isComplete || isBusy}
          onPress={submit}
        />
        {State.getAppState().fromSelectAppLang && (
          <TrivonaTouchableOpacity
            buttonType="link"
            buttonEffect="blacked"
            buttonText={translate('start.language')}
            onPress={() => navigation.navigate('SelectAppLanguage')}
          />
        )}
      </TrivonaScrollView>
    </TrivonaKeyboardAvoidingView>
  );
}

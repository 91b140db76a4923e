import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { changeLanguage } from '../../../store/actions/appLanguage';
import { setInfo } from '../../../store/actions/setters';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { COLORS, TrivonaTouchableOpacity } from '../../../ui/basics';
import { useBackKey } from '../../../ui/windows/useBackKey';
import { Slider } from './Slider';
import { slides } from './slides';

/** Milliseconds after which the second slide comes, to show that there are more. */
const ADVANCE_AFTER = 3000;

const styles = StyleSheet.create({
  start: { minHeight: 52, paddingVertical: 8 },
  link: { minHeight: 48, paddingVertical: 8, marginTop: 4 },
  linkText: { color: COLORS.gray.g300 },
});

/** Presents the app to users who aren't signed in. */
export function Intro(props: ScreenProps<'Intro'>) {
  const { navigation } = props;
  const fromSelectAppLang = useSelector(({ appState }: RootState) => Boolean(appState.fromSelectAppLang));
  // Renders the screen again in another language: it stays mounted while the user chooses one.
  useSelector(({ appState }: RootState) => appState.selectedLanguage);
  const [hasSignedOut] = useState(() => getParam(props, 'logout', false));
  const [activeSlide, setActiveSlide] = useState(0);
  const [place] = useState(() => new Animated.Value(0));
  const isTouched = useRef(false);

  useEffect(() => {
    // `false`: after signing out, there is no profile to save the language in.
    if (hasSignedOut) root.dispatch(changeLanguage(State.getSelectedLanguage(), false));
  }, [hasSignedOut]);

  useEffect(() => {
    const timer = setTimeout(() => {
      // A user who moves the slides needs no hint, and the slides must not move under the finger.
      if (!isTouched.current) setActiveSlide(1);
    }, ADVANCE_AFTER);
    return () => clearTimeout(timer);
  }, []);

  // There is nowhere to go back to.
  useBackKey(() => true);

  const start = () => {
    const info = State.getUserInfo();
    // An earlier try to sign up through a partner doesn't count any more.
    delete info.entity_id;
    delete info.specialUser;
    root.dispatch(setInfo({ ...info }));
    services.FacebookManager.event('Startnow');
    navigation.navigate('Wizard');
  };

  const signIn = () => {
    services.FacebookManager.event('haveanaccount');
    navigation.navigate('Login');
  };

  const chooseLanguage = () => {
    services.FacebookManager.event('backToChooseLang');
    navigation.navigate('SelectAppLanguage');
  };

  return (
    <Slider
      data={slides}
      activeSlide={activeSlide}
      place={place}
      onSettle={setActiveSlide}
      onScrollBeginDrag={() => {
        isTouched.current = true;
      }}
      goBack={fromSelectAppLang ? chooseLanguage : undefined}
    >
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={translate('Intro.buttons.notHavingAccount')}
        style={styles.start}
        onPress={start}
      />
      <TrivonaTouchableOpacity
        buttonType="link"
        buttonEffect="blacked"
        buttonText={translate('Intro.buttons.haveAccount')}
        style={styles.link}
        textStyle={styles.linkText}
        onPress={signIn}
      />
    </Slider>
  );
}

/*
 * Shows the logo, a message and the version while a Splash object decides where the app goes next.
 * The component itself holds just the spinner's state: it creates the Splash when it mounts, hands
 * it the navigation and a callback, and tells it to leave when it unmounts.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Cache } from '../../api/Cache';
import { FontFamilies } from '../../i18n';
import { State } from '../../store/state';
import type { RootState } from '../../store/types';
import { GIF } from '../../ui/assets/GIF';
import {
  AppColors,
  Responsive,
  TrivonaImage,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
} from '../../ui/basics';
import type { ScreenProps } from '../navigation/routeParams';
import { rootRoutes } from '../navigation/routes';
import { Splash } from './Splash';

const { rh, rw } = Responsive;

/**
 * Both sides of the logo use rw, so they scale alike. The box below keeps its height with or
 * without the spinner, so the centred logo doesn't jump when the spinner appears.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.pumpkinOrange,
  },
  logo: { width: rw(147), height: rw(120) },
  below: { height: rh(80), justifyContent: 'center' },
  note: { position: 'absolute', bottom: rh(35), fontSize: rh(12), color: AppColors.white },
  message: { right: rh(10), fontFamily: FontFamilies.CairoRegular },
  version: { left: rh(10), fontFamily: FontFamilies.CairoLight },
});

/** The splash: the animated logo while the app gets ready. */
export function Home({ navigation }: ScreenProps<'Home'>) {
  // Read from the store, so the text follows the update check while the splash is open.
  const message = useSelector(({ appState }: RootState) => appState.cpmessage);
  const [showSpinner, setShowSpinner] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one splash for each time that the screen is opened
  useEffect(() => {
    // In a browser its code has to travel: now, while there is time.
    rootRoutes[State.IsLoggedIn() ? 'Tabbed' : 'Intro'].preload();
    // The spinner starts hidden, and nothing here hides it again once Splash has asked for it.
    const splash = new Splash(navigation, () => setShowSpinner(true));
    splash.mount();
    return () => splash.leave();
  }, []);

  return (
    <TrivonaView style={styles.screen}>
      <TrivonaImage source={GIF.motion} resizeMode="contain" style={styles.logo} />
      <TrivonaView style={styles.below}>
        {showSpinner && <TrivonaLoading size="large" color={AppColors.fullwhite} />}
      </TrivonaView>
      <TrivonaText style={[styles.note, styles.message]}>{message}</TrivonaText>
      <TrivonaText style={[styles.note, styles.version]}>
        {`${Cache.version()}-${Cache.pixel_ratio()}`}
      </TrivonaText>
    </TrivonaView>
  );
}

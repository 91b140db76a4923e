import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Cache } from '../../api/Cache';
import { FontFamilies } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import type { RootState } from '../../store/types';
import { GIF } from '../../ui/assets/GIF';
import {
  AppColors,
  LeftToRight,
  Responsive,
  TrivonaImage,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
} from '../../ui/basics';
import { routeAfterSplash } from '../navigation/MainStack';
import { rootRoutes } from '../navigation/routes';
import { Splash } from './Splash';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.pumpkinOrange,
  },
  logo: { width: rw(147), height: rw(120) },
  below: { height: rh(80), justifyContent: 'center' },
  notes: {
    position: 'absolute',
    bottom: rh(35),
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: rh(10),
    paddingHorizontal: rh(10),
  },
  note: { fontSize: rh(12), color: AppColors.white },
  version: { fontFamily: FontFamilies.CairoLight },
  message: { flexShrink: 1, fontFamily: FontFamilies.CairoRegular },
});

export function SplashScreen({ navigation }: ScreenProps<'Home'>) {
  const message = useSelector(({ appState }: RootState) => appState.cpmessage);
  const isFocused = useIsFocused();
  const [showSpinner, setShowSpinner] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one splash for each time that the screen is opened
  useEffect(() => {
    // Only needed after the language screen: other starts have preloaded this route already.
    rootRoutes[routeAfterSplash()].preload();
    const splash = new Splash(navigation, () => setShowSpinner(true));
    splash.mount();
    return () => splash.leave();
  }, []);

  return (
    <TrivonaView style={styles.screen}>
      {isFocused && <StatusBar animated barStyle="light-content" />}
      <TrivonaImage source={GIF.motion} resizeMode="contain" style={styles.logo} />
      <TrivonaView style={styles.below}>
        {showSpinner && <TrivonaLoading size="large" color={AppColors.fullwhite} />}
      </TrivonaView>
      <LeftToRight style={styles.notes}>
        <TrivonaText style={[styles.note, styles.version]}>
          {`${Cache.version()}-${Cache.pixel_ratio()}`}
        </TrivonaText>
        <TrivonaText style={[styles.note, styles.message]}>{message}</TrivonaText>
      </LeftToRight>
    </TrivonaView>
  );
}

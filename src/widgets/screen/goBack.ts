// biome-ignore lint/style/noRestrictedImports: `pop` names no route, and not every navigation has it
import { type NavigationProp, StackActions } from '@react-navigation/native';
import type { Routes } from '../../runtime/routes';
import { State } from '../../store/state';
import { resetTo } from './resetTo';

/** The part of a screen's navigation that the shared widgets need. Any screen can pass its own. */
export type ScreenNavigation = Pick<
  NavigationProp<Routes>,
  'goBack' | 'canGoBack' | 'navigate' | 'reset' | 'dispatch'
>;

type WatchedNavigation = ScreenNavigation & Pick<NavigationProp<Routes>, 'isFocused' | 'addListener'>;

/**
 * Leaves the screen. If a link or a restart has opened it, there is no screen to go back to: then the app's main screen
 * opens.
 */
export function goBack(navigation: ScreenNavigation, screens = 1): void {
  if (!navigation.canGoBack()) {
    resetTo(navigation, State.IsLoggedIn() ? 'Tabbed' : 'Intro');
  } else if (screens > 1) {
    navigation.dispatch(StackActions.pop(screens));
  } else {
    navigation.goBack();
  }
}

/** Leaves a screen that is no longer needed. If another screen covers it, it is left when it would be seen again. */
export function goBackOnceInFront(navigation: WatchedNavigation): void {
  if (navigation.isFocused()) {
    goBack(navigation);
    return;
  }
  const stop = navigation.addListener('focus', () => {
    stop();
    goBack(navigation);
  });
}

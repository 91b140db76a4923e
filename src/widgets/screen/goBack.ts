// biome-ignore lint/style/noRestrictedImports: `pop` names no route, and not every navigation has it
import { type NavigationProp, StackActions } from '@react-navigation/native';
import type { Routes } from '../../runtime/routes';
import { State } from '../../store/state';
import { resetTo } from './resetTo';

/** What the shared widgets need of a screen's navigation: any screen can hand over its own. */
export type ScreenNavigation = Pick<
  NavigationProp<Routes>,
  'goBack' | 'canGoBack' | 'navigate' | 'reset' | 'dispatch'
>;

type WatchedNavigation = ScreenNavigation & Pick<NavigationProp<Routes>, 'isFocused' | 'addListener'>;

/** Leaves the screen. One that a link or a restart opened has nothing below it: then the app's main place comes. */
export function goBack(navigation: ScreenNavigation, screens = 1): void {
  if (!navigation.canGoBack()) {
    resetTo(navigation, State.IsLoggedIn() ? 'Tabbed' : 'Intro');
  } else if (screens > 1) {
    navigation.dispatch(StackActions.pop(screens));
  } else {
    navigation.goBack();
  }
}

/** Leaves a screen that has done its work. A page that lies over it stays; it goes when it would show again. */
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

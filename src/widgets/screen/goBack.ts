import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { State } from '../../store/state';

/** What the shared widgets need of a screen's navigation: any screen can hand over its own. */
export type ScreenNavigation = Pick<NavigationProp<ParamListBase>, 'goBack' | 'canGoBack' | 'dispatch'>;

/** Leaves the screen. One that a link or a restart opened has nothing below it: then the app's main place comes. */
export function goBack(navigation: ScreenNavigation, screens = 1): void {
  if (!navigation.canGoBack()) {
    const name = State.IsLoggedIn() ? 'Tabbed' : 'Intro';
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  } else if (screens > 1) {
    navigation.dispatch(StackActions.pop(screens));
  } else {
    navigation.goBack();
  }
}

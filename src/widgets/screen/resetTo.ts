import { CommonActions } from '@react-navigation/native';
import type { ScreenNavigation } from './goBack';

/** Leaves this one screen in place of all that are open. */
export function resetTo(
  navigation: Pick<ScreenNavigation, 'dispatch'>,
  name: string,
  params: object = {},
): void {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));
}

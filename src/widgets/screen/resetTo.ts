import type { RouteArgs } from '../../runtime/routes';
import type { ScreenNavigation } from './goBack';

/** Opens this screen in place of all open ones. */
export function resetTo(navigation: Pick<ScreenNavigation, 'reset'>, ...[name, params]: RouteArgs): void {
  navigation.reset({ index: 0, routes: [{ name, params: params ?? {} }] });
}

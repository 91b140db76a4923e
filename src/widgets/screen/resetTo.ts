import type { RouteArgs } from '../../runtime/routes';
import type { ScreenNavigation } from './goBack';

/** Leaves this one screen in place of all that are open. */
export function resetTo(navigation: Pick<ScreenNavigation, 'reset'>, ...[name, params]: RouteArgs): void {
  navigation.reset({ index: 0, routes: [{ name, params: params ?? {} }] });
}

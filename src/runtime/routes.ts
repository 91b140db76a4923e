import type { NavigationProp, NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

declare global {
  namespace ReactNavigation {
    /**
     * The routes of pages about body and health. Features add these here, since other companies must not learn their
     * names: see `services/sharing.ts`.
     */
    interface BodyRoutes {}
    interface RootParamList extends BodyRoutes {}
  }
}
export type BodyRoute = keyof ReactNavigation.BodyRoutes;

/**
 * All routes of the app with their parameters. Records and functions are passed as they are, not as copies. Each
 * feature adds its own routes in its `routes.ts`. Their names must stay: links, pushes and the service use them.
 */
export type Routes = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>;
export type RouteName = keyof Routes;

export type TabName = 'Landing' | 'WorkoutsNavigator' | 'Nutrations' | 'GoalTrackingPerUserSub' | 'More';

/** Tabs have no `replace` and `push`. */
interface TabProps<Name extends RouteName> {
  navigation: NavigationProp<Routes, Name>;
  route: RouteProp<Routes, Name>;
}

/**
 * The props that a screen gets from its navigator. "Nutrations" is both a tab and a screen in the stack of that tab.
 */
export type ScreenProps<Name extends RouteName> = [Name] extends [Exclude<TabName, 'Nutrations'>]
  ? TabProps<Name>
  : NativeStackScreenProps<Routes, Name>;

/**
 * The parameters of a nested stack: which of its screens to open, and with which parameters. `Name` can't include a
 * screen that is called like the stack.
 */
export type PageOf<Name extends RouteName> = NavigatorScreenParams<Pick<Routes, Name>>;

/** A route's name, then its parameters, as `navigate` takes them. */
export type RouteArgs = {
  [Name in RouteName]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[RouteName];

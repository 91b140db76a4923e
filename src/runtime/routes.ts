import type { NavigationProp, NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/**
 * All routes of the app, each with what it may be given. Records and functions arrive as they are, not as copies.
 * Each feature adds its own in its `routes.ts`. Links, pushes and the service call a route by its name.
 */
export type Routes = Pick<ReactNavigation.RootParamList, keyof ReactNavigation.RootParamList>;
export type RouteName = keyof Routes;

export type TabName = 'Landing' | 'WorkoutsNavigator' | 'Nutrations' | 'GoalTrackingPerUserSub' | 'More';

/** Without `replace` and `push`, which tabs don't know. */
interface TabProps<Name extends RouteName> {
  navigation: NavigationProp<Routes, Name>;
  route: RouteProp<Routes, Name>;
}

/** What a screen gets from its navigator. "Nutrations" is also a page of the stack in that tab. */
export type ScreenProps<Name extends RouteName> = [Name] extends [Exclude<TabName, 'Nutrations'>]
  ? TabProps<Name>
  : NativeStackScreenProps<Routes, Name>;

/**
 * What a nested stack may be given: which of its pages to open, and with what. A page that is called like its stack
 * can't be among them.
 */
export type PageOf<Name extends RouteName> = NavigatorScreenParams<Pick<Routes, Name>>;

/** A route's name, then its parameters, as `navigate` takes them. */
export type RouteArgs = {
  [Name in RouteName]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[RouteName];

import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { TrainerProfile } from '../../api/records';
import type { BrowserParams } from '../../widgets/pages/Browser';
import type { DetailViewParams } from '../../widgets/pages/DetailView';

export type TabName = 'Landing' | 'WorkoutsNavigator' | 'Nutrations' | 'GoalTrackingPerUserSub' | 'More';

/** What each route of the root stack may be given. Records and functions arrive as they are, not as copies. */
export type RouteParams = {
  Home: undefined;
  /** `goTo` opens that tab, once. */
  Tabbed: { goTo?: TabName } | undefined;
  FeedsNavigator: { screen?: string; params?: object } | undefined;
  SelectAppLanguage: undefined;
  Intro: { logout?: boolean } | undefined;
  Chat: { profile?: TrainerProfile; flow?: string } | undefined;
  Browser: BrowserParams | undefined;
  DetailView: DetailViewParams | undefined;
};

export type RouteName = keyof RouteParams;
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

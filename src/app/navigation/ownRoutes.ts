import type { PageOf, TabName } from '../../runtime/routes';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The splash. */
      Home: undefined;
      /** `goTo` opens that tab, once. */
      Tabbed: { goTo?: TabName } | undefined;
      WorkoutsNavigator: PageOf<'Workouts'> | undefined;
      FeedsNavigator: PageOf<'Challenges'> | undefined;

      // Empty pages: each moves to its feature as soon as that exists.
      Landing: undefined;
      Workouts: undefined;
      Nutrations: undefined;
      GoalTrackingPerUserSub: undefined;
      More: undefined;
      Challenges: undefined;
    }
  }
}

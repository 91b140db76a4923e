import type { ScreenProps } from '../../runtime/routes';
import { State } from '../../store/state';
import type { HomeOperations } from './home';

export type HomeNavigation = ScreenProps<'Landing'>['navigation'];

/** Opens what a link or a push has left in the store. Runs after every change of the store while the home lives. */
export function handleDynamicContent(_navigation: HomeNavigation, _home: HomeOperations): void {
  // Opens nothing yet.
}

/** A press on today's steps. */
export function openSteps(navigation: HomeNavigation, home: HomeOperations): void {
  if (!State.isPremiumUser()) navigation.navigate('GoalTrackingPerUserSub');
  else if (State.isStepsPermitted()) navigation.navigate('StepsExpanded');
  else home.openPermissions();
}

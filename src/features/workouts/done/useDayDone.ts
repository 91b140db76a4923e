import type { ReactNode } from 'react';
import { services } from '../../../runtime/services';
import type { ScreenNavigation } from '../../../widgets/screen/goBack';
import { resetTo } from '../../../widgets/screen/resetTo';

/** What follows once the service has accepted a day of the program as done. */
export function useDayDone(navigation: ScreenNavigation, _workoutName: string) {
  return {
    isCelebrating: false,
    celebration: undefined as ReactNode,
    /** The workout of a program day begins. */
    begin: () => undefined,
    onFollowBtnPress: () => {
      services.ActionHandler.handleAction({ id: 1, quantity: 1 });
      resetTo(navigation, 'Tabbed', { goTo: 'WorkoutsNavigator' });
    },
  };
}

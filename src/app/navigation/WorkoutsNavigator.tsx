import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';
import type { WorkoutsPage } from './ownRoutes';

/** The workouts tab. */
export const WorkoutsNavigator = createStack<WorkoutsPage>({ Workouts: emptyPage('trivona.tab.workouts') });

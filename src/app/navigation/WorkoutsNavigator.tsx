import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';

export type WorkoutsPage = 'Workouts';

/** The workouts tab. */
export const WorkoutsNavigator = createStack<WorkoutsPage>({ Workouts: emptyPage('trivona.tab.workouts') });

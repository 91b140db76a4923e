import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';

/** The workouts tab. */
export const WorkoutsNavigator = createStack({ Workouts: emptyPage('trivona.tab.workouts') });

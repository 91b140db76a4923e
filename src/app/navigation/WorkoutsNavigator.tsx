import { createStack } from './createStack';
import { rootRoutes } from './routes';

export type WorkoutsPage = 'Workouts';

/** The workouts tab. */
export const WorkoutsNavigator = createStack<WorkoutsPage>({ Workouts: rootRoutes.Workouts });

import { createStack } from './createStack';
import { rootRoutes } from './routes';

export type WorkoutsPage = 'Workouts';

export const WorkoutsNavigator = createStack<WorkoutsPage>({ Workouts: rootRoutes.Workouts });

import type { ScreenProps } from '../../../runtime/routes';
import { WorkoutsProgram } from './WorkoutsProgram';

/** The workouts tab. */
export const Workouts = (props: ScreenProps<'Workouts'>) => <WorkoutsProgram {...props} />;

/*
 * Passes the props of the 'Workouts' route unchanged to the weekly program.
 */
import type { ScreenProps } from '../../../runtime/routes';
import { WorkoutsProgram } from './WorkoutsProgram';

export const Workouts = (props: ScreenProps<'Workouts'>) => <WorkoutsProgram {...props} />;

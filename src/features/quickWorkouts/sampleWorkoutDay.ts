import day from '../../../assets/samples/workoutDay.json';
import type { ScheduleEntry } from '../../api/records';

/** A whole day of training without equipment, to try the screens with that show and play one. */
export const sampleWorkoutDay = day as unknown as ScheduleEntry;

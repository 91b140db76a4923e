import day from '../../../assets/samples/workoutDay.json';
import type { ScheduleEntry } from '../../api/records';

/** A whole day of training without equipment, for trying out the screens that show or play a day. */
export const sampleWorkoutDay = day as unknown as ScheduleEntry;

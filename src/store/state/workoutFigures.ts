import type { ExerciseGroup, Position, ScheduleEntry } from '../../api/records';
import { SECTION_IDS } from '../../api/records';
import { exerciseOf, nextPosition, secondsOf, setRounds, titleOf } from './entries';
import { calcTodayPerSub, getDefaultSub, getProgramId, type SubRecord } from './program';
import { getSchdEntry } from './schedule';

export interface WorkoutFigures {
  /** In minutes. */
  time: number;
  numOfWorkouts: number;
  is_rest?: boolean;
}

const roundsOf = (group: ExerciseGroup): number => group.rep ?? 1;
const exercisesOf = (group: ExerciseGroup) => (group.items ?? []).filter(exerciseOf);
const secondsOfGroup = (group: ExerciseGroup): number =>
  exercisesOf(group).reduce((sum, item) => sum + secondsOf(item.gran) * roundsOf(group), 0);

/** Length and number of exercises of a day. The cool-down only counts for the length. */
export function getInfoOfWorkout(entry?: Partial<ScheduleEntry> | null): WorkoutFigures {
  let seconds = 0;
  let numOfWorkouts = 0;
  for (const section of entry?.sections ?? []) {
    const isCounted = [SECTION_IDS.warmUp, SECTION_IDS.main].some((id) => id == section.element?.id);
    for (const group of section.items ?? []) {
      setRounds(group);
      const isOpenEnded = group.mode === 'amrap';
      if (isCounted) numOfWorkouts += isOpenEnded ? 1 : exercisesOf(group).length * roundsOf(group);
      if (!isOpenEnded) seconds += secondsOfGroup(group);
    }
  }
  return { time: seconds / 60, numOfWorkouts, is_rest: entry?.is_rest };
}

/** Unlike `getInfoOfWorkout`, counts all sections and modes, and doesn't change the entry. */
export function getInfoOfTodayWorkout(day: number, week: number): WorkoutFigures {
  const groups = (getSchdEntry(getDefaultSub(), day, week, 'Workout')?.sections ?? []).flatMap(
    (section) => section.items ?? [],
  );
  return {
    time: groups.reduce((sum, group) => sum + secondsOfGroup(group), 0) / 60,
    numOfWorkouts: groups.reduce((sum, group) => sum + exercisesOf(group).length * roundsOf(group), 0),
    is_rest: false,
  };
}

export const getWorkoutHistory = (): Record<string, string> => getDefaultSub().workout?.records ?? {};

/** The seconds that each day took. */
export const getAllWorkoutTimes = () => getDefaultSub().user_info?.workout_time ?? [];

export const getTimeOfWorkout = (week: number, day: number): number =>
  getAllWorkoutTimes().find((entry) => entry.w === week && entry.d === day)?.time ?? 0;

export interface ProgramAttributes {
  wp_cur_prog_id?: number;
  wp_cur_prog_name?: string;
  wp_cur_day?: number;
  wp_cur_week?: number;
  wp_cur_workout?: string;
  wp_cur_day_type?: string;
  wp_next_day_type?: string;
}

const dayTypeOf = (entry: ScheduleEntry | null): string => {
  if (!entry) return '';
  return entry.is_rest ? 'rest' : 'workout';
};

export function getWorkoutProgramAttrs(sub?: SubRecord | null): ProgramAttributes {
  const record = sub ?? getDefaultSub();
  const { day, week } = calcTodayPerSub(record);
  const next = nextPosition({ day, week } as Position);
  const current = getSchdEntry(record, day, week, 1);
  return {
    wp_cur_prog_id: getProgramId(),
    wp_cur_prog_name: record.program?.name,
    wp_cur_day: day,
    wp_cur_week: week,
    wp_cur_workout: titleOf(current),
    wp_cur_day_type: dayTypeOf(current),
    wp_next_day_type: dayTypeOf(getSchdEntry(record, next.day, next.week, 1)),
  };
}

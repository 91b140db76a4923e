import type { ContentPath, FastWorkout, ScheduleEntry } from '../../../api/records';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';

/**
 * `endAt` is the end of the day for which a quick workout was assigned, "2026-03-10 23:59:59". The phone's JavaScript
 * engine can parse it only with a T.
 */
const isRunning = (endAt?: string): boolean =>
  Boolean(endAt) && new Date(String(endAt).trim().replace(' ', 'T')).getTime() > Date.now();

/** The day that was done last, if it is in the current week. The workout tour goes on there. */
function lastDoneEntry(): ScheduleEntry | undefined {
  const { range, workout, user_info } = State.getDefaultSub();
  const last = user_info?.track?.at(-1);
  return workout?.schedule?.find(
    ({ day, week }) => week == range?.follow?.week && week == last?.w && day == last?.d,
  );
}

export interface WorkoutTask {
  /** The user still has to answer the workout part of the questionnaire. */
  isGuarded: boolean;
  /** The quick workout that replaces the program's today. */
  quick?: FastWorkout;
  /** "" if the workout has no name. */
  title: string;
  picture?: ContentPath;
  isCompleted: boolean;
  /** Today is a rest day in the program, done or not, and no quick workout replaces it. */
  isRest: boolean;
  /** The program has ended before today, and no quick workout replaces it. */
  isOver: boolean;
  lastDone?: ScheduleEntry;
}

/** Whether the catalogue of quick workouts is loading for the first time. */
const isFeedLoading = (): boolean =>
  !State.getWorkoutsFeedCategories().length && Boolean(State.getSilentBusy());

/**
 * Today's workout: undefined if the program has none, "loading" while the assigned quick workout isn't known yet. If
 * the catalogue lacks that one, the program's workout is used.
 */
export function getWorkoutTask(): WorkoutTask | 'loading' | undefined {
  const { randomFW } = State.getUserInfo();
  const isAssigned = Boolean(randomFW?.id) && isRunning(randomFW?.endAt);
  const quick = isAssigned ? State.getFastWorkoutById(randomFW?.id ?? '') : undefined;
  if (isAssigned && !quick && isFeedLoading()) return 'loading';
  const today = State.findTodayWorkout();
  if (!today) return undefined;

  const { image, image_female } = today.element ?? {};
  const isOver = !quick && State.isProgramOver();
  return {
    isGuarded: !State.hasAnsweredForWorkouts(),
    quick,
    title: quick?.name ?? titleOf(today),
    picture: quick ? quick.coverImage : State.getUserGender() === 'male' ? image : image_female,
    isCompleted: quick ? State.isRandomFWFinished(quick.elementId) : !isOver && State.isTodayOver(),
    isRest: !quick && !isOver && today.is_rest === true,
    isOver,
    lastDone: lastDoneEntry(),
  };
}

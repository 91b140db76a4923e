import type { ContentPath, FastWorkout, ScheduleEntry } from '../../../api/records';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';

/** An assignment lasts until the end of its day, "2026-03-10 23:59:59". A phone's engine wants a T in there. */
const isRunning = (endAt?: string): boolean =>
  Boolean(endAt) && new Date(String(endAt).trim().replace(' ', 'T')).getTime() > Date.now();

/** The day of the followed week that was done last. */
function lastDoneEntry(): ScheduleEntry | undefined {
  const { range, workout, user_info } = State.getDefaultSub();
  const last = user_info?.track?.at(-1);
  return workout?.schedule?.find(
    ({ day, week }) => week == range?.follow?.week && week == last?.w && day == last?.d,
  );
}

export interface WorkoutTask {
  /** The workout part of the questionnaire is still to do. */
  isGuarded: boolean;
  /** The quick workout that takes the program's place today. */
  quick?: FastWorkout;
  /** Nothing where it has no name. */
  title: string;
  picture?: ContentPath;
  isCompleted: boolean;
  /** Today's program day is one of rest, done or not, and nothing takes its place. */
  isRest: boolean;
  lastDone?: ScheduleEntry;
}

/** The first catalogue of quick workouts is on its way. */
const isFeedLoading = (): boolean =>
  !State.getWorkoutsFeedCategories().length && Boolean(State.getSilentBusy());

/**
 * What to train today: nothing when the program has no workout, "loading" while the chosen quick workout isn't known
 * yet. One that the catalogue doesn't have gives way to the program's.
 */
export function getWorkoutTask(): WorkoutTask | 'loading' | undefined {
  const { randomFW } = State.getUserInfo();
  const isAssigned = Boolean(randomFW?.id) && isRunning(randomFW?.endAt);
  const quick = isAssigned ? State.getFastWorkoutById(randomFW?.id ?? '') : undefined;
  if (isAssigned && !quick && isFeedLoading()) return 'loading';
  const today = State.findTodayWorkout();
  if (!today) return undefined;

  const lastDone = lastDoneEntry();
  const shown = State.isDoneToday() ? lastDone : today;
  const { image, image_female } = shown?.element ?? {};
  return {
    isGuarded: !State.hasAnsweredForWorkouts(),
    quick,
    title: quick?.name ?? titleOf(shown),
    picture: quick ? quick.coverImage : State.getUserGender() === 'male' ? image : image_female,
    isCompleted: quick ? State.isRandomFWFinished(quick.elementId) : State.isTodayOver(),
    isRest: !quick && shown?.is_rest === true,
    lastDone,
  };
}

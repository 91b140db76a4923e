import { ACTION_IDS } from '../../../api/actionIds';
import type { DayFeedback, Position } from '../../../api/records';
import { services } from '../../../runtime/services';
import { endWorkout, takeOutcome } from '../../../services/doneDay';
import { subFollow } from '../../../store/actions';
import { type DoneDay, endingNow } from '../../../store/doneDays';
import { resetWorkoutStopWatchTime, setIsDemoDayFinished } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { runningWorkoutOf } from '../../../store/runningWorkout';
import { State } from '../../../store/state';
import { FOLLOW_BUTTON_TYPES, type FollowButtonProps } from '../../../widgets/featureParts';
import { forgetWorkout } from '../../../widgets/screen/workoutBeingLeft';
import { noteLevelEnd } from './levelEnd';
import { measureDay } from './measureDay';

const ENDINGS: Partial<Record<FollowButtonProps['follow_button_type'], string>> = {
  [FOLLOW_BUTTON_TYPES.OVER_ALL_END_OF_WORKOUTS]: 'Iam100%done',
  [FOLLOW_BUTTON_TYPES.END_OF_MAIN_WORKOUTS_SECTION]: 'afterMainSection',
};

function recordEnding({ follow_button_type, isDemoDay }: FollowButtonProps): void {
  const ending = ENDINGS[follow_button_type];
  if (ending) services.FacebookManager.event('finishworkout', { type: isDemoDay ? 'demoworkout' : ending });
}

const positionOf = ({ currentWorkoutMetaData: { day, week } }: FollowButtonProps): Position => ({
  day: Number(day),
  week: Number(week),
});

/** What is reported of the program day, measured when the user ends it. */
export function measureEnd(props: FollowButtonProps): DoneDay {
  const { sub_id, program_id } = props.currentWorkoutMetaData;
  const { day, week } = positionOf(props);
  const place = runningWorkoutOf({ currentDay: day, currentWeek: week });
  return {
    day,
    week,
    ...endingNow(place?.startedAt),
    subId: Number(sub_id) || State.getDefaultSub().id || null,
    programId: Number(program_id),
    workout: measureDay({ day, week }),
    streaksBefore: State.getUserActionCount(ACTION_IDS.WORKOUT_STREAK),
    place,
  };
}

/** Only one report at a time, whichever button sends it, so that no day counts twice. */
let isReporting = false;

/**
 * Reports the program day. Resolves whether it counts as done: it was accepted, or waits for a connection. If not, the
 * user has been told why.
 */
export async function reportDay(
  props: FollowButtonProps,
  done: DoneDay,
  feedback: DayFeedback | null,
): Promise<boolean> {
  if (isReporting) return false;
  isReporting = true;
  try {
    recordEnding(props);
    State.setWhichDayTheUserIsClosing(done.day, done.week);
    void endWorkout({ ...done, isInHand: true, feedback });
    const isDone = takeOutcome(done, await root.dispatch(subFollow({ ...done, feedback })));
    noteLevelEnd(isDone && feedback ? props.currentWorkoutMetaData : undefined);
    return isDone;
  } finally {
    isReporting = false;
  }
}

/** The demo day isn't reported to the service. */
export function finishDemoDay(props: FollowButtonProps): void {
  forgetWorkout();
  root.dispatch(setIsDemoDayFinished(true));
  recordEnding(props);
  resetWorkoutStopWatchTime();
}

import { services } from '../../../runtime/services';
import { expectDone } from '../../../services/doneDay';
import { async_subFollow } from '../../../store/actions';
import type { DayFeedback } from '../../../store/actions/dayDone';
import {
  resetWorkoutStopWatchTime,
  resetWorkoutTime,
  setIsDemoDayFinished,
} from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { FOLLOW_BUTTON_TYPES, type FollowButtonProps } from '../../../widgets/featureParts';
import { forgetWorkout } from '../../../widgets/screen/workoutBeingLeft';
import { noteLevelEnd } from './levelEnd';
import { measureWorkout, programPosition } from './recordWorkout';

const PROGRAM_DAY = 1;

const ENDINGS: Partial<Record<FollowButtonProps['follow_button_type'], string>> = {
  [FOLLOW_BUTTON_TYPES.OVER_ALL_END_OF_WORKOUTS]: 'Iam100%done',
  [FOLLOW_BUTTON_TYPES.END_OF_MAIN_WORKOUTS_SECTION]: 'afterMainSection',
};

function recordEnding({ follow_button_type, isDemoDay }: FollowButtonProps): void {
  const ending = ENDINGS[follow_button_type];
  if (ending) services.FacebookManager.event('finishworkout', { type: isDemoDay ? 'demoworkout' : ending });
}

/** One report at a time, from whichever control: a day that is on its way must not count twice. */
let isReporting = false;

/** Reports the program day. Resolves whether the service accepted it; if not, the user has been told why. */
export async function reportDay(props: FollowButtonProps, feedback: DayFeedback | null): Promise<boolean> {
  if (isReporting) return false;
  const { sub_id, program_id, day = 0, week = 0 } = props.currentWorkoutMetaData;
  isReporting = true;
  try {
    recordEnding(props);
    State.setWhichDayTheUserIsClosing(day, week);
    expectDone({
      day: Number(day),
      week: Number(week),
      subId: Number(sub_id) || State.getDefaultSub().id,
      values: measureWorkout(programPosition()),
    });
    const follow = async_subFollow(
      Number(sub_id) || null,
      Number(program_id),
      day,
      week,
      PROGRAM_DAY,
      props.navigation,
      feedback,
    );
    const isAccepted = await root.dispatch(follow);
    noteLevelEnd(isAccepted && feedback ? props.currentWorkoutMetaData : undefined);
    return isAccepted;
  } finally {
    isReporting = false;
  }
}

/** The demo day ends on this device alone. */
export function finishDemoDay(props: FollowButtonProps): void {
  forgetWorkout();
  root.dispatch(setIsDemoDayFinished(true));
  recordEnding(props);
  resetWorkoutStopWatchTime();
  resetWorkoutTime();
}

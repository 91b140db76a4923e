import type { ScheduleEntry } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import { blockRestarts } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { hideQuoteSection, updateGoalTrackingPrefs, userStartedWorkout } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { SubRecord } from '../../../store/state/program';
import { useVoicePrompts } from '../../../widgets/workouts/useVoicePrompts';
import type { PlayerParams } from '../../player/routes';
import type { OverviewStartParams } from '../routes';
import { resumeRecordOf, type ShownDay } from './day';

interface Workout {
  sub: SubRecord;
  entry: Partial<ScheduleEntry> | null;
  shown: ShownDay;
  onFollowBtnPress: () => void;
}

/** Never true for the demo day, which has the number of a real day and no record of its own. */
const isDownloaded = ({ day, week, isDemoDay }: ShownDay): boolean =>
  !isDemoDay && State.findDownloadedDay(day, week) !== undefined;

/** Returns a function that opens the overview of a day. The player is started from there. */
export function useStartWorkout(
  navigation: ScreenProps<'WorkoutsDayScreen'>['navigation'],
  workout: Workout,
) {
  const { sub, shown, onFollowBtnPress } = workout;
  const entry = workout.entry as ScheduleEntry | null;

  const sounds = useVoicePrompts();

  const startWorkoutAction = (params: OverviewStartParams) => {
    root.dispatch(updateGoalTrackingPrefs('started_workout', true));
    root.dispatch(hideQuoteSection(false));
    blockRestarts();
    root.dispatch(userStartedWorkout(dayOf()));
    const needsVideos = State.isPremiumUser() && !isDownloaded(shown);
    navigation.navigate(needsVideos ? 'LoadingVideos' : 'Element', {
      type: 'flow',
      item: null,
      is_demo: false,
      sub,
      active_day: shown.day,
      active_week: shown.week,
      programType: 'Workout',
      onFollowBtnPress,
      audioCoachSounds: sounds,
      touchpoint: 'workouts',
      isDemoDay: shown.isDemoDay,
      trackWorkout: true,
      ...params,
    } satisfies PlayerParams);
  };

  return () => {
    if (sub.id === undefined) return;
    services.FacebookManager.event('startworkout', { type: shown.isDemoDay ? 'demoworkout' : 'workouttab' });
    if (shown.isDemoDay) services.FacebookManager.event('startdemoworkoutoverview');
    if (!entry) return;
    const resumed = resumeRecordOf(shown);
    const { place } = State.getUserInfo();
    navigation.navigate('WorkoutOverView', {
      entry,
      activeDay: shown.day,
      activeWeek: shown.week,
      startWorkoutAction,
      sub_id: sub.id,
      program_id: sub.program_id,
      onFollowBtnPress,
      isDemoDay: shown.isDemoDay,
      trackWorkout: true,
      isVideoPlayer: resumed?.isVideoPlayer,
      displayTransition: !resumed && place === 'gym',
      initialStartWorkout_homePlace: !resumed && place === 'home',
    });
  };
}

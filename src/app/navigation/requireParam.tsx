import type { Routes, ScreenProps } from '../../runtime/routes';
import { MissingPage } from '../../widgets/pages/MissingPage';
import type { AnyScreen } from './lazyScreen';

/** What a page can't do without. Links call it by its name alone. Those with a notice of their own aren't here. */
const REQUIRED: { [Name in keyof Routes]?: keyof NonNullable<Routes[Name]> } = {
  AddFeedScreen: 'timeline_id',
  AnotherProfileScreen: 'userId',
  ChangeWorkoutInformationScreen: 'userInfo',
  DetailView: 'data',
  FeedsScreen: 'timeline_id',
  Leaderboard: 'leaderBoard',
  MealDetails: 'meals',
  MetricHistory: 'metricId',
  MuscleDetails: 'muscleId',
  OtpScreen: 'mobile',
  Register: 'profile',
  RegisterVerify: 'email',
  SessionPlayer: 'item',
  TrainerFAQ: 'trainer',
  UserProgress: 'level',
  VideoPlayer: 'url',
  WorkoutDetails: 'recordedWorkout',
};

/** The screen of a route, or a notice when there is nothing for it to show. */
export function requireParam(name: string, Screen: AnyScreen): AnyScreen {
  const param = (REQUIRED as Record<string, string | undefined>)[name];
  if (!param) return Screen;
  return (props: ScreenProps<keyof Routes>) => {
    const params = props.route.params as Record<string, unknown> | undefined;
    return params?.[param] === undefined ? (
      <MissingPage navigation={props.navigation} />
    ) : (
      <Screen {...props} />
    );
  };
}

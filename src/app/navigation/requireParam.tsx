import type { RouteName, Routes, ScreenProps } from '../../runtime/routes';
import { MissingPage } from '../../widgets/pages/MissingPage';
import type { AnyScreen } from './lazyScreen';

/** The pages that the app itself never opens without anything. */
type Given = { [Name in RouteName]: undefined extends Routes[Name] ? never : Name }[RouteName];

/**
 * What a page can't do without: links call it by its name alone. Null: no link opens it, or it has a
 * notice of its own.
 */
const REQUIRED: { [Name in Given]: keyof Routes[Name] | null } & {
  [Name in RouteName]?: keyof NonNullable<Routes[Name]> | null;
} = {
  AddFeedScreen: 'timeline_id',
  AnotherProfileScreen: 'userId',
  ChangeWorkoutInformationScreen: 'userInfo',
  DetailView: 'data',
  Element: null,
  FeedsScreen: 'timeline_id',
  Leaderboard: 'leaderBoard',
  LoadingVideos: null,
  MealDetails: 'meals',
  MetricHistory: 'metricId',
  MuscleDetails: 'muscleId',
  OtpScreen: 'mobile',
  Register: 'profile',
  RegisterVerify: 'email',
  SessionPlayer: 'item',
  TrainerFAQ: 'trainer',
  VideoPlayer: 'url',
  WorkoutDetails: 'recordedWorkout',
  WorkoutOverView: null,
};

/** The screen of a route, or a notice when there is nothing for it to show. */
export function requireParam(name: string, Screen: AnyScreen): AnyScreen {
  const param = (REQUIRED as Record<string, string | null | undefined>)[name];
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

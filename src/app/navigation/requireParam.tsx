import type { RouteName, Routes, ScreenProps } from '../../runtime/routes';
import { MissingPage } from '../../widgets/pages/MissingPage';
import type { AnyScreen } from './lazyScreen';

/** The routes with required parameters. */
type Given = { [Name in RouteName]: undefined extends Routes[Name] ? never : Name }[RouteName];

/**
 * The parameter without which a page can't be shown: a link opens it without any. Null if no link opens the page, or if
 * it has its own notice.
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

/** Wraps a screen so that it shows a notice if its required parameter is missing. */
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

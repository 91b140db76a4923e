import { createElement } from 'react';
import { SelectAppLanguage } from '../../features/onboarding/SelectAppLanguage';
import type { RouteName, ScreenProps } from '../../runtime/routes';
import { type LazyScreen, lazyScreen } from './lazyScreen';

const hasGallery = __DEV__ || process.env.EXPO_PUBLIC_GALLERY === '1';

/** Routes that only exist inside the tabs. */
type InnerRoute =
  'Landing' | 'WorkoutsNavigator' | 'Nutrations' | 'Supplement' | 'GoalTrackingPerUserSub' | 'More';
export type RootRoute = Exclude<RouteName, InnerRoute>;

const nutritionSettings = lazyScreen(
  async () =>
    (await import('../../features/nutrition/questionnaires/settings/QuestionsListSystem'))
      .QuestionsListSystem,
);

/** The code after the language screen is loaded at the first tap: earlier, it would delay the first screen. */
function prepareIntro(): void {
  rootRoutes.Home.preload();
  rootRoutes.Intro.preload();
}
/** Delayed, so that the tap shows first. */
const onSelect = () => void setTimeout(prepareIntro);
const LanguageChoice = (props: ScreenProps<'SelectAppLanguage'>) =>
  createElement(SelectAppLanguage, { ...props, onSelect });

/**
 * The full-screen pages. Links and push notifications use these names, too. Import the screen's own file: the index of
 * a feature would load all of its code.
 */
export const rootRoutes: Record<RootRoute, LazyScreen> = {
  Home: lazyScreen(async () => (await import('../splash/SplashScreen')).SplashScreen),
  Tabbed: lazyScreen(async () => {
    // The tabs open with the home tab, so its code loads together with theirs.
    import('../../features/home').catch(() => undefined);
    return (await import('./Tabs')).Tabs;
  }),
  FeedsNavigator: lazyScreen(async () => (await import('./FeedsNavigator')).FeedsNavigator),
  // The first screen of new users, so its code is part of the app's own.
  SelectAppLanguage: lazyScreen(async () => LanguageChoice),
  Intro: lazyScreen(
    async () => (await import('../../features/onboarding/intro/Intro')).Intro,
    () => rootRoutes.Wizard,
  ),
  Wizard: lazyScreen(
    async () => (await import('../../features/onboarding/quiz/Quiz')).Quiz,
    () => rootRoutes.AllowNotifications,
  ),
  AllowNotifications: lazyScreen(
    async () =>
      (await import('../../features/onboarding/notifications/AllowNotifications')).AllowNotifications,
    () => rootRoutes.Register,
  ),
  Trainers: lazyScreen(async () => (await import('../../features/onboarding/trainers/Trainers')).Trainers),
  TrainerFAQ: lazyScreen(
    async () => (await import('../../features/onboarding/trainers/TrainerFAQ')).TrainerFAQ,
  ),
  Login: lazyScreen(
    async () => (await import('../../features/auth/signIn/MainLoginScreen')).MainLoginScreen,
    () => rootRoutes.Tabbed,
  ),
  Register: lazyScreen(
    async () => (await import('../../features/auth/signUp/Register')).Register,
    () => rootRoutes.Chat,
  ),
  RegisterEmail: lazyScreen(
    async () => (await import('../../features/auth/signUp/RegisterEmail')).RegisterEmail,
  ),
  RegisterVerify: lazyScreen(
    async () => (await import('../../features/auth/signUp/RegisterVerify')).RegisterVerify,
  ),
  GuestSignup: lazyScreen(async () => (await import('../../features/auth/signUp/GuestSignup')).GuestSignup),
  Chat: lazyScreen(
    async () => (await import('../../features/chat')).Chat,
    () => rootRoutes.Prepare,
  ),
  Prepare: lazyScreen(
    async () => (await import('../../features/program/Prepare')).Prepare,
    () => rootRoutes.Tabbed,
  ),
  ProgramDetails: lazyScreen(
    async () => (await import('../../features/program/page/ProgramDetailsV2')).ProgramDetailsV2,
  ),
  NewProgramDetails: lazyScreen(
    async () => (await import('../../features/program/current/NewProgramDetails')).NewProgramDetails,
  ),
  NewFreeProgramDetails: lazyScreen(
    async () => (await import('../../features/program/free/NewFreeProgramDetails')).NewFreeProgramDetails,
  ),
  MobileNumberScreen: lazyScreen(
    async () => (await import('../../features/auth/MobileNumberScreen')).MobileNumberScreen,
  ),
  OtpScreen: lazyScreen(async () => (await import('../../features/auth/OtpScreen')).OtpScreen),
  ChangePassword: lazyScreen(
    async () => (await import('../../features/profile/password/ChangePassword')).ChangePassword,
  ),
  Settings: lazyScreen(async () => (await import('../../features/profile/settings/Settings')).Settings),
  WaterSettings: lazyScreen(
    async () => (await import('../../features/profile/reminders/WaterSettings')).WaterSettings,
  ),
  NotificationsSettings: lazyScreen(
    async () =>
      (await import('../../features/profile/reminders/NotificationsSettings')).NotificationsSettings,
  ),
  EditProfile: lazyScreen(
    async () => (await import('../../features/profile/account/EditProfile')).EditProfile,
  ),
  ProfileDeletion: lazyScreen(
    async () => (await import('../../features/profile/deletion/ProfileDeletion')).ProfileDeletion,
    () => rootRoutes.ProfileDeletionConfirmation,
  ),
  ProfileDeletionConfirmation: lazyScreen(
    async () =>
      (await import('../../features/profile/deletion/ProfileDeletionConfirmation'))
        .ProfileDeletionConfirmation,
  ),
  RamadanSettings: lazyScreen(
    async () => (await import('../../features/profile/season/RamadanSettings')).RamadanSettings,
  ),
  Profile: lazyScreen(
    async () => (await import('../../features/profile/me/Profile')).Profile,
    () => rootRoutes.PersonalInfoSettings,
  ),
  PersonalInfoSettings: lazyScreen(
    async () => (await import('../../features/profile/data/PersonalInfoSettings')).PersonalInfoSettings,
  ),
  Achievements: lazyScreen(
    async () => (await import('../../features/rewards/badges/Achievements')).Achievements,
  ),
  Invitation: lazyScreen(async () => (await import('../../features/invitations/Invitation')).Invitation),
  Workouts: lazyScreen(
    async () => (await import('../../features/workouts/week/Workouts')).Workouts,
    () => rootRoutes.WorkoutsDayScreen,
  ),
  WorkoutsDayScreen: lazyScreen(
    async () => (await import('../../features/workouts/day/WorkoutsDayScreen')).WorkoutsDayScreen,
  ),
  WorkoutSetting: lazyScreen(
    async () => (await import('../../features/workoutSettings/members/WorkoutSetting')).WorkoutSetting,
  ),
  FreeWorkoutSetting: lazyScreen(
    async () => (await import('../../features/workoutSettings/free/FreeWorkoutSetting')).FreeWorkoutSetting,
  ),
  WorkoutAdvancedSettingsScreen: lazyScreen(
    async () =>
      (await import('../../features/workoutSettings/styles/WorkoutAdvancedSettingsScreen'))
        .WorkoutAdvancedSettingsScreen,
  ),
  ChangeWorkoutInformationScreen: lazyScreen(
    async () =>
      (await import('../../features/workoutSettings/steps/ChangeWorkoutInformationScreen'))
        .ChangeWorkoutInformationScreen,
  ),
  NutrationsScreen: lazyScreen(
    async () => (await import('../../features/nutrition/tab/Nutrition')).Nutrition,
    () => rootRoutes.MealDetails,
  ),
  MealsSystem: lazyScreen(
    async () => (await import('../../features/nutrition/questionnaires/firstTime/MealsSystem')).MealsSystem,
    () => rootRoutes.QuestionSystem,
  ),
  QuestionSystem: lazyScreen(
    async () =>
      (await import('../../features/nutrition/questionnaires/firstTime/QuestionSystem')).QuestionSystem,
  ),
  QuestionsListSystem: nutritionSettings,
  FreeQuestionsListSystem: nutritionSettings,
  ExcludeFood: lazyScreen(
    async () =>
      (await import('../../features/nutrition/questionnaires/bubbles/ExcludeFoodScreen')).ExcludeFoodScreen,
  ),
  MealDetails: lazyScreen(
    async () => (await import('../../features/nutrition/meals/details/MealDetails')).MealDetails,
  ),
  ShoppingList: lazyScreen(
    async () => (await import('../../features/nutrition/shopping/ShoppingListScreen')).ShoppingListScreen,
  ),
  GoalTracking: lazyScreen(
    async () => (await import('../../features/progress/tab/GoalTracking')).GoalTrackingOverTabs,
  ),
  MetricHistory: lazyScreen(
    async () => (await import('../../features/progress/body/MetricHistory')).MetricHistory,
  ),
  PerformanceBodyfat: lazyScreen(
    async () => (await import('../../features/progress/body/BodyScreen')).PerformanceBodyfat,
  ),
  PerformanceOverview: lazyScreen(
    async () =>
      (await import('../../features/progress/body/PerformanceOverview')).PerformanceOverviewOverTabs,
  ),
  PerformanceWeight: lazyScreen(
    async () => (await import('../../features/progress/body/BodyScreen')).PerformanceWeight,
  ),
  NutrationExpanded: lazyScreen(
    async () => (await import('../../features/progress/expanded/NutrationExpanded')).NutrationExpanded,
  ),
  StepsExpanded: lazyScreen(
    async () => (await import('../../features/progress/steps/StepsExpanded')).StepsExpanded,
  ),
  UserProgress: lazyScreen(
    async () => (await import('../../features/progress/levelEnd/UserProgress')).UserProgress,
  ),
  WaterExpanded: lazyScreen(
    async () => (await import('../../features/progress/water/WaterExpanded')).WaterExpanded,
  ),
  WorkoutExpanded: lazyScreen(
    async () => (await import('../../features/progress/expanded/WorkoutExpanded')).WorkoutExpanded,
  ),
  Leaderboard: lazyScreen(
    async () => (await import('../../features/challenges/ranks/Leaderboard')).Leaderboard,
    () => rootRoutes.CalculatePoints,
  ),
  CalculatePoints: lazyScreen(
    async () => (await import('../../features/challenges/ranks/CalculatePoints')).CalculatePoints,
  ),
  PalmoraChallengeQuestions: lazyScreen(
    async () =>
      (await import('../../features/challenges/bank/PalmoraChallengeQuestions')).PalmoraChallengeQuestions,
  ),
  WeightLoggingPerformance: lazyScreen(
    async () =>
      (await import('../../features/records/muscles/WeightLoggingPerformance')).WeightLoggingPerformance,
    () => rootRoutes.MuscleDetails,
  ),
  MuscleDetails: lazyScreen(
    async () => (await import('../../features/records/muscles/MuscleDetails')).MuscleDetails,
    () => rootRoutes.WorkoutDetails,
  ),
  WorkoutDetails: lazyScreen(
    async () => (await import('../../features/records/exercise/WorkoutDetails')).WorkoutDetails,
  ),
  Challenges: lazyScreen(async () => (await import('../../features/challenges/list/Challenges')).Challenges),
  AnotherProfileScreen: lazyScreen(
    async () => (await import('../../features/challenges/people/AnotherProfileScreen')).AnotherProfileScreen,
  ),
  ChallengeAccepted: lazyScreen(
    async () => (await import('../../features/challenges/joined/ChallengeAccepted')).ChallengeAccepted,
  ),
  PrepareInBody: lazyScreen(
    async () => (await import('../../features/challenges/inbody/PrepareInBody')).PrepareInBody,
  ),
  ChallengeDetails: lazyScreen(
    async () => (await import('../../features/challenges/page/ChallengeDetails')).ChallengeDetails,
  ),
  AboutChallenge: lazyScreen(
    async () => (await import('../../features/challenges/about/AboutChallenge')).AboutChallenge,
  ),
  PrizesInformation: lazyScreen(
    async () => (await import('../../features/challenges/prizes/PrizesInformation')).PrizesInformation,
  ),
  VeltoChallengeQuestions: lazyScreen(
    async () =>
      (await import('../../features/challenges/operator/VeltoChallengeQuestions')).VeltoChallengeQuestions,
  ),
  DetailedFastWorkouts: lazyScreen(
    async () =>
      (await import('../../features/quickWorkouts/lists/DetailedFastWorkouts')).DetailedFastWorkouts,
    () => rootRoutes.WorkoutsGroup,
  ),
  WorkoutsGroup: lazyScreen(
    async () => (await import('../../features/quickWorkouts/lists/WorkoutsGroup')).WorkoutsGroup,
  ),
  NotificationsCenter: lazyScreen(
    async () => (await import('../../features/notices/NotificationsCenter')).NotificationsCenter,
  ),
  FAQ: lazyScreen(async () => (await import('../../features/support/faq/FAQ')).FAQ),
  ContactSupport: lazyScreen(
    async () => (await import('../../features/support/contact/ContactSupport')).ContactSupport,
  ),
  HealthScreen: lazyScreen(async () => (await import('../../features/health/HealthScreen')).HealthScreen),
  WorkoutOverView: lazyScreen(async () => {
    await import('../workoutParts');
    return (await import('../../features/workouts/overview/WorkoutOverView')).WorkoutOverView;
  }),
  SingleWorkout: lazyScreen(
    async () => {
      await import('../workoutParts');
      return (await import('../../features/quickWorkouts/overview/SingleWorkout')).SingleWorkout;
    },
    () => rootRoutes.WorkoutOverView,
  ),
  Singleworkouts: lazyScreen(
    async () => (await import('../../features/quickWorkouts/challenge/ChallengeDays')).ChallengeDays,
    () => rootRoutes.SingleWorkout,
  ),
  Browser: lazyScreen(async () => (await import('../../widgets/pages/Browser')).Browser),
  DetailView: lazyScreen(async () => (await import('../../widgets/pages/DetailView')).DetailView),
  Element: lazyScreen(
    // The day of a challenge can open the player without the overview, which loads these parts otherwise.
    async () => {
      await import('../workoutParts');
      return (await import('../../features/player/VerticalWorkoutView')).VerticalWorkoutView;
    },
  ),
  AddFeedScreen: lazyScreen(
    async () => (await import('../../features/challenges/posts/AddFeedScreen')).AddFeedScreen,
  ),
  FeedDetails: lazyScreen(
    async () => (await import('../../features/challenges/posts/FeedDetails')).FeedDetails,
  ),
  FeedsScreen: lazyScreen(
    async () => (await import('../../features/challenges/posts/FeedsScreen')).FeedsScreen,
  ),
  LoadingVideos: lazyScreen(
    async () => (await import('../../features/player/download/LoadingVideos')).LoadingVideos,
    () => rootRoutes.Element,
  ),
  SessionPlayer: lazyScreen(
    async () => (await import('../../features/classes/player/SessionPlayer')).SessionPlayer,
  ),
  VideoPlayer: lazyScreen(async () => (await import('../../widgets/pages/VideoPlayer')).VideoPlayer),
  ...(hasGallery && { Gallery: lazyScreen(async () => (await import('../gallery')).Gallery) }),
};

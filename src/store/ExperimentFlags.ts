import { getRemoteConfig } from './state/config';

type ConfigPlace =
  | ['app_config', 'home_config', 'show_fb_banner']
  | ['app_config', 'nut_config', 'newchangebtn']
  | ['app_config', 'reg_config', 'email_reg']
  | ['app_config', 'workout_config', 'newsettings']
  | ['conv_config', 'signup', 'flow']
  | ['workouts_config', 'workout_config', 'onboardingdisabled'];

/** Falls back only when the value is missing or null: a stored false or 0 counts. */
export const getConfigValue = <Value>(
  ...[group, section, key, fallback]: [...ConfigPlace, fallback: Value]
): Value => (getRemoteConfig()?.[group]?.[section]?.[key] as Value | null | undefined) ?? fallback;

/** Functions, so that a configuration that arrives after the start takes effect. */
export const ExperimentFlags = {
  allowGoalTracking: () => true,
  freeUserExperiment: () => true,
  introVersion: () => 'v2',
  onBoardingList: () => true,
  onBoardingFreeUser: () => false,
  newGuidesExperiment: () => true,
  showNewWorkoutsSetttingsConfig: () => true,
  showRestTimeWithOptions: () => true,
  workoutDetailsIcon: () => 'text',
  isEmailRegisterEnabled: () => getConfigValue('app_config', 'reg_config', 'email_reg', false),
  isOnboardingTooltipsDisabled: () =>
    getConfigValue('workouts_config', 'workout_config', 'onboardingdisabled', false),
  signupScreenOrder: () => getConfigValue('conv_config', 'signup', 'flow', 'before'),
};

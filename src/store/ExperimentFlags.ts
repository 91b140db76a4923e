import { getRemoteConfig } from './state/config';

/** Where the values stand that the app reads. */
type ConfigPlace =
  | ['app_config', 'home_config', 'show_fb_banner']
  | ['app_config', 'nut_config', 'newchangebtn']
  | ['app_config', 'reg_config', 'email_reg']
  | ['app_config', 'workout_config', 'newsettings']
  | ['conv_config', 'signup', 'flow']
  | ['workouts_config', 'workout_config', 'onboardingdisabled'];

/** A value of the remote configuration. A stored false or 0 counts, a missing value or null doesn't. */
export const getConfigValue = <Value>(
  ...[group, section, key, fallback]: [...ConfigPlace, fallback: Value]
): Value => (getRemoteConfig()?.[group]?.[section]?.[key] as Value | null | undefined) ?? fallback;

/** Switches, read at every call: a configuration that arrives later counts from then on. */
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

import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Notice, ScheduleEntry } from '../api/records';
import type { ScreenNavigation } from './screen/goBack';
import { WorkoutOnBoardingTooltip, type WorkoutTooltipProps } from './tour/WorkoutOnBoardingTooltip';
import type { LaterPart } from './useLater';

/** Where the button is that marks a workout day as done. */
export const FOLLOW_BUTTON_TYPES = {
  WORKOUTS_OUTSIDE: 'WORKOUTS_OUTSIDE',
  ILUSTRATIVE_WORKOUTS_REST_DAY: 'ILUSTRATIVE_WORKOUTS_REST_DAY',
  WORKOUTS_BACK_BUTTON: 'WORKOUTS_BACK_BUTTON',
  FASTWORKOUTS_BACKBUTTON: 'FASTWORKOUTS_BACKBUTTON',
  END_OF_MAIN_WORKOUTS_SECTION: 'END_OF_MAIN_WORKOUTS_SECTION',
  OVER_ALL_END_OF_WORKOUTS: 'OVER_ALL_END_OF_WORKOUTS',
  OVER_ALL_END_OF_FASTWORKOUTS: 'OVER_ALL_END_OF_FASTWORKOUTS',
  YESTERDAY_UNFINISHED_WORKOUT_POPUP: 'YESTERDAY_UNFINISHED_WORKOUT_POPUP',
  WORKOUTS_OF_DAY_OUTSIDE: 'WORKOUTS_OF_DAY_OUTSIDE',
} as const;

export { TOOLTIPS_KEYS } from './tour/steps';

export interface HeaderButtonProps {
  navigation?: ScreenNavigation;
  style?: StyleProp<ViewStyle>;
}

type Id = number | string;

export interface FollowButtonProps {
  follow_button_type: keyof typeof FOLLOW_BUTTON_TYPES;
  navigation?: ScreenNavigation;
  currentWorkoutMetaData: { sub_id?: Id; program_id?: Id; day?: number; week?: number };
  typeProps?: {
    /** Closes the sheet with the button. `isOver` tells that the workout has ended. */
    hideBackButtonModal?: (isOver: boolean) => void;
    challengeId?: Id;
    card?: object;
    fastWorkoutType?: string;
    fastWorkoutCategory?: string;
    onEarlyExitFW?: (flag?: boolean) => void;
  };
  isDemoDay?: boolean;
  fromLoadingVideos?: boolean;
  /**
   * Called with true when the user asks to end the day, otherwise when the day was accepted as done. In a quick-workout
   * challenge the host reports the day: after true, it resolves whether the day was accepted.
   */
  // biome-ignore lint/suspicious/noConfusingVoidType: most hosts answer nothing
  onPress?: (flag?: boolean) => void | Promise<boolean>;
  /** Called when the service has accepted the program day. */
  onSendFollow?: () => void;
}

/** A celebration is visible while it is mounted, and calls back when the user closes it. */
export interface CelebrationProps {
  info: Notice;
  onCloseCelebrationPopup: () => void;
}

export interface StreakProps {
  info: Notice;
  onPopupClose: () => void;
}

/** For a list of exercises that don't belong to a program day. */
export interface QuickExercisesProps {
  /** The workout's own record, not a copy: replacing an exercise changes it. */
  entry: Partial<ScheduleEntry>;
}

/**
 * Parts of features that are shown by the shared widgets, or by another feature that must not load the whole feature.
 * Each feature adds its own with `provideParts` when the app starts, as `lazy` components to keep the start fast. Until
 * then nothing is shown in their place.
 */
export interface FeatureParts {
  /** The header's button to the support messenger. */
  Support: ComponentType<HeaderButtonProps>;
  /** The header's bell. */
  NotificationCenterBtn: ComponentType<HeaderButtonProps>;
  /** Marks a workout day or a quick workout done. */
  FollowButton: ComponentType<FollowButtonProps>;
  /** The exercises of a quick workout, and what a touch on them opens. */
  QuickExercises: ComponentType<QuickExercisesProps>;
  /** The bubble of one step of the workout tour. */
  WorkoutOnBoardingTooltip: ComponentType<WorkoutTooltipProps>;
  // What opens when a notice is pressed. A notice without its celebration can't be pressed.
  AchievementCelebrationModal?: LaterPart<CelebrationProps>;
  NewLevelCelebration?: LaterPart<CelebrationProps>;
  StreakWorkout?: LaterPart<StreakProps>;
  StreakNutrition?: LaterPart<StreakProps>;
}

const nothing = () => null;

export const featureParts: FeatureParts = {
  Support: nothing,
  NotificationCenterBtn: nothing,
  FollowButton: nothing,
  QuickExercises: nothing,
  WorkoutOnBoardingTooltip,
};

export const provideParts = (own: Partial<FeatureParts>): void => {
  Object.assign(featureParts, own);
};

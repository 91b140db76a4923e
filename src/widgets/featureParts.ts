import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Notice, ScheduleEntry } from '../api/records';
import type { ScreenNavigation } from './screen/goBack';
import { WorkoutOnBoardingTooltip, type WorkoutTooltipProps } from './tour/WorkoutOnBoardingTooltip';
import type { LaterPart } from './useLater';

/** Where the control sits that marks a workout day done. */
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
    /** Closes the sheet that the control stands in; `isOver` tells that the workout doesn't go on. */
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
   * True when the user asks to end the day; otherwise the day was accepted as done. A day of a quick-workout
   * challenge is sent by the host: then the answer to true tells whether it was accepted.
   */
  // biome-ignore lint/suspicious/noConfusingVoidType: most hosts answer nothing
  onPress?: (flag?: boolean) => void | Promise<boolean>;
  /** The service has accepted the program day. */
  onSendFollow?: () => void;
}

/** What a celebration gets; it shows itself while it is mounted, and calls back when the user closes it. */
export interface CelebrationProps {
  info: Notice;
  onCloseCelebrationPopup: () => void;
}

export interface StreakProps {
  info: Notice;
  onPopupClose: () => void;
}

/** What a list of exercises gets that belong to no day of the program. */
export interface QuickExercisesProps {
  /** The workout's own record: a swap changes it. */
  entry: Partial<ScheduleEntry>;
}

/**
 * Parts of features that the shared widgets draw, or another feature that must not bring all of theirs along. Each
 * feature puts its own in with `provideParts` when the app starts (as `lazy` components, so that start-up doesn't pay
 * for them); until then nothing stands there.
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
  // What a press on a notice opens. Without its celebration a notice can't be pressed.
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

import type { UserInfo } from '../../../api/records';

// What the home and its panel hand down to the check lists and their cards.

/** Presses on today's steps. */
export interface GoalTrackingProps {
  onPressSteps: () => void;
  /** Leads the user to let the app read the phone's steps. */
  onPressEnable: () => void;
}

/** "assign" draws a quick workout for today by tools and muscle; "reset" gives the program's workout back. */
export type AssignRandomFW = (mode: 'assign' | 'reset', tools: string, muscle: string) => void;

/** Saves fields of the profile; they show at once. */
export type UserUpdateInfo = (fields: UserInfo) => void;

/** The free users' tour of the check list: the step that is open, or nothing. */
export type ChecklistTourStep = 'workout' | 'lockMeal' | 'challenges' | 'fastworkouts' | '';

export interface TodayCheckListProps {
  /** Out of sight: there is nothing to point at yet. */
  isAway: boolean;
  onPressSteps: () => void;
  onPressEnableSteps: () => void;
  /** The home wants the free users' tour to run. */
  startWalkthrough: boolean;
  finishWalkthrough: () => void;
  assignRandomFW: AssignRandomFW;
  userUpdateInfo: UserUpdateInfo;
}

/** The head of every list: its title and the way to the quick workouts. */
export interface MainSectionProps {
  title: string;
  /** Members only. */
  assignRandomFW?: AssignRandomFW;
  /** The free users' tour ends at the button of the quick workouts. */
  currentTooltip?: ChecklistTourStep;
  setCurrentTooltip?: (step: ChecklistTourStep) => void;
  finishWalkthrough?: () => void;
}

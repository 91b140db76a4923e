import type { UserInfo } from '../../../api/records';

// What the home tab passes on to the check lists and their cards.

/** Called when today's steps are pressed. */
export interface GoalTrackingProps {
  onPressSteps: () => void;
  /** Asks the user to let the app read the phone's steps. */
  onPressEnable: () => void;
}

/** "assign" picks a random quick workout for today, by tools and muscle; "reset" restores the program's workout. */
export type AssignRandomFW = (mode: 'assign' | 'reset', tools: string, muscle: string) => void;

/** Saves fields of the profile; they show at once. */
export type UserUpdateInfo = (fields: UserInfo) => void;

/** The open step of the free users' tour of the check list; "" if there is none. */
export type ChecklistTourStep = 'workout' | 'lockMeal' | 'challenges' | 'fastworkouts' | '';

export interface TodayCheckListProps {
  /** Whether the list is hidden, so that no tour can point at it. */
  isAway: boolean;
  onPressSteps: () => void;
  onPressEnableSteps: () => void;
  /** Starts the free users' tour. */
  startWalkthrough: boolean;
  finishWalkthrough: () => void;
  assignRandomFW: AssignRandomFW;
  userUpdateInfo: UserUpdateInfo;
}

export interface MainSectionProps {
  title: string;
  /** Only set for members. */
  assignRandomFW?: AssignRandomFW;
  /** The free users' tour ends at the button of the quick workouts. */
  currentTooltip?: ChecklistTourStep;
  setCurrentTooltip?: (step: ChecklistTourStep) => void;
  finishWalkthrough?: () => void;
}

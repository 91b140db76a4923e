import type { UserInfo } from '../../api/records';

/** That a hint or a question was seen, or is to come again, and what the app counts by itself. */
const MARKS: readonly string[] = [
  'acceptedInvite',
  'appTour',
  'boarding_list',
  'chatPressed',
  'checkListTour',
  'free_boarding_list',
  'hear_aboutus',
  'isHasWeightLoggingRecords',
  'isNutritionTooltipHidden',
  'isWorkoutOnBoardingDismissedTooltipHidden',
  'isWorkoutTooltipsDismissed',
  'isWorkoutTooltipsFinished',
  'joinedFB',
  'launchCount',
  'nut_tour_done',
  'seenActivationVideo',
  'seenMobileNumberPop',
  'seenOnboarding',
  'showNotificationsTask',
] satisfies (keyof UserInfo)[];
export const isMark = (field: string): boolean => MARKS.includes(field);

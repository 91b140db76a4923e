import type { UserInfo } from '../../api/records';

/**
 * Profile fields in which the app notes that a hint was seen, and what it counts itself. They keep their value even if
 * the service doesn't take it.
 */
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

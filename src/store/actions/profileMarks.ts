/** That a hint or a question was seen, and what the app counts by itself. */
const MARKS = [
  'acceptedInvite',
  'appTour',
  'boarding_list',
  'chatPressed',
  'checkListTour',
  'free_boarding_list',
  'hear_aboutus',
  'isHasWeightLoggingRecords',
  'joinedFB',
  'launchCount',
  'nut_tour_done',
  'seenActivationVideo',
  'seenMobileNumberPop',
  'seenOnboarding',
  'showNotificationsTask',
];
export const isMark = (field: string): boolean => MARKS.includes(field);

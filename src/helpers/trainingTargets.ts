/** How a profile names the lengths of a workout, in Arabic for everybody. */
export const TRAINING_TARGETS = {
  short: 'تمارين من 25-40 دقيقة',
  medium: 'تمارين من 41-60 دقيقة',
  long: 'تمارين من 61-90 دقيقة',
} as const;

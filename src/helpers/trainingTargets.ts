/** How a profile names the lengths of a workout, in Arabic for everybody. */
export const TRAINING_TARGETS = {
  short: 'تمارين من 25-40 دقيقة',
  medium: 'تمارين من 41-60 دقيقة',
  long: 'تمارين من 61-90 دقيقة',
} as const;

export type Duration = keyof typeof TRAINING_TARGETS;
export const DURATIONS = Object.keys(TRAINING_TARGETS) as Duration[];

/** Older profiles have only that name. */
export const durationOf = (target?: string): Duration | undefined =>
  DURATIONS.find((duration) => TRAINING_TARGETS[duration] === target);

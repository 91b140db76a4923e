/** The lengths of a workout as they are stored in the profile, in Arabic for all users. */
export const TRAINING_TARGETS = {
  short: 'تمارين من 25-40 دقيقة',
  medium: 'تمارين من 41-60 دقيقة',
  long: 'تمارين من 61-90 دقيقة',
} as const;

export type Duration = keyof typeof TRAINING_TARGETS;
export const DURATIONS = Object.keys(TRAINING_TARGETS) as Duration[];

/** Older profiles only have the Arabic text. */
export const durationOf = (target?: string): Duration | undefined =>
  DURATIONS.find((duration) => TRAINING_TARGETS[duration] === target);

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

/** By duration: how much of a day's energy at rest a whole workout burns, in per cent, at the levels 1 to 4. */
export const WORKOUT_ENERGY: Record<string, readonly number[]> = {
  short: [7.5, 10, 12.5, 15],
  medium: [15, 20, 25, 30],
  long: [22.5, 30, 37.5, 45],
};

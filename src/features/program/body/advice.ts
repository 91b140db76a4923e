import type { Program, User } from '../../../api/records';

/** Activity factor of a day on which the user hardly moves. */
const LEAST_ACTIVITY = 1.2;

/** Recommended calories per day by the Katch-McArdle formula. "-" if weight or body fat isn't known. */
export function calculate_calories(program: Program | undefined, user: User | undefined): number | '-' {
  const { weight, fat, weight_target } = user?.info ?? {};
  const leanMass = Number(weight) * (1 - Number(fat) * 0.01);
  const daily = (370 + 21.6 * leanMass) * (program?.info?.activity_level ?? LEAST_ACTIVITY);
  if (!program?.info || Number.isNaN(daily)) return '-';
  if (weight_target === 'gain') return Math.ceil(daily + 300);
  return Math.ceil(weight_target === 'estamina' ? daily : 0.7 * daily);
}

/** In litres a day. */
export function calculateWater(user: User | undefined): string {
  const litres = Number(user?.info?.weight) / 30;
  return Number.isNaN(litres) ? '-' : litres.toFixed(2);
}

/** Position of the needle for each class: moved by points, then turned. */
const POSES = {
  normal: { x: -18, y: -15, turn: '-105deg' },
  overweight: { x: -8, y: -23, turn: '-62deg' },
  obese: { x: 9, y: -22, turn: '-10deg' },
  veryObese: { x: 18, y: -14, turn: '30deg' },
};

export function classOf(value: number): keyof typeof POSES {
  if (value >= 40) return 'veryObese';
  if (value >= 30 && value <= 39) return 'obese';
  return value >= 25 && value <= 29 ? 'overweight' : 'normal';
}

export const poseOf = (value: number) => POSES[classOf(value)];

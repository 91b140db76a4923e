import type { UserInfo } from '../../src/api/records';
import { durationOf, WORKOUT_ENERGY } from '../../src/helpers/trainingTargets';

/** Goals of the weight, as `weight_target` has them: to keep it, to gain, to lose fast or slowly. */
export type WeightTarget = 'estamina' | 'gain' | 'loss' | 'slow_loss';

/** Kilocalories a day. */
export interface Need {
  /** What the body uses at complete rest. */
  resting: number;
  target: WeightTarget;
  byTarget: Record<WeightTarget, number>;
  /** What the meals of a day have to give. */
  calories: number;
}

/** What counts for users who haven't told their body yet. */
const TYPICAL = {
  male: { weight: 80, height: 175 },
  female: { weight: 68, height: 162 },
};
const TYPICAL_AGE = 30;

/** No plan gives less. */
const LEAST = { male: 1500, female: 1200 };

/** A day of sitting, standing and walking, in multiples of the resting need. */
const DAY_WITHOUT_WORKOUT = 1.35;

/** By Mifflin and St Jeor; if the body fat is known, averaged with the formula of Katch and McArdle. */
function restingNeed(info: UserInfo, gender: keyof typeof TYPICAL): number {
  const weight = Number(info.weight) || TYPICAL[gender].weight;
  const height = Number(info.height) || TYPICAL[gender].height;
  const age = Number(info.age) || TYPICAL_AGE;
  const byBody = 10 * weight + 6.25 * height - 5 * age + (gender === 'male' ? 5 : -161);
  const fat = Number(info.fat);
  if (!(fat > 0 && fat < 100)) return byBody;
  const byLeanMass = 370 + 21.6 * weight * (1 - fat / 100);
  return (byBody + byLeanMass) / 2;
}

/** The workouts' energy is spread over the week. Users without a program have none. */
function activityOf({ days = 0, level, duration, training_target }: UserInfo): number {
  const levels = WORKOUT_ENERGY[duration ?? ''] ?? WORKOUT_ENERGY[durationOf(training_target) ?? 'medium'];
  return DAY_WITHOUT_WORKOUT + (days / 7) * ((levels[Number(level) - 1] ?? levels[0]) / 100);
}

/**
 * The sign-up stores "slow_loss" for everybody. So until users have chosen a target in the questions about meals, the
 * goal of their training tells whether they want to gain.
 */
function targetOf({ use_new_nut_system, goal, weight_target }: UserInfo): WeightTarget {
  const target = (['estamina', 'gain', 'loss'] as const).find((one) => one === weight_target) ?? 'slow_loss';
  if (use_new_nut_system) return target;
  if ([goal].flat()[0] === 'Build Muscle') return 'gain';
  return target === 'gain' ? 'slow_loss' : target;
}

export function needOf(info: UserInfo): Need {
  const gender = info.gender === 'female' ? 'female' : 'male';
  const resting = restingNeed(info, gender);
  const daily = resting * activityOf(info);
  // Rounded to ten: the formulas aren't more exact.
  const plan = (calories: number) => Math.max(Math.round(calories / 10) * 10, LEAST[gender]);
  const byTarget = {
    estamina: plan(daily),
    gain: plan(daily + 300),
    slow_loss: plan(daily * 0.85),
    loss: plan(daily * 0.75),
  };
  const target = targetOf(info);
  return { resting: Math.round(resting), target, byTarget, calories: byTarget[target] };
}

import { isHeld } from './choice';
import { type Exercise, needsEquipment } from './exercises';
import { clock } from './groups';
import type { Wishes } from './wishes';

/** From the largest to the smallest: workouts train them in this order. The core comes last. */
const LARGE = ['Quadriceps', 'Back', 'Chest', 'Hamstrings', 'Glutes'];
const BY_SIZE = [...LARGE, 'Shoulders', 'Posterior deltoid', 'Triceps', 'Biceps', 'Calves'];

/** Trained with weights that a beginner can raise by kilos. */
export const isHeavy = (one: Exercise) => LARGE.includes(one.muscles[0]) && needsEquipment(one);
export const bySize = (a: Exercise, b: Exercise): number =>
  BY_SIZE.indexOf(a.muscles[0]) - BY_SIZE.indexOf(b.muscles[0]);

/** Seconds of a calm repetition. */
const REPETITION = 4;

/** How much of an exercise a set has, and the seconds that it and its rest take. */
export function amountsFor({ goal, level }: Wishes, phase: number) {
  const held = 20 + 10 * level + 5 * (phase - 1);
  const demandOf = (one: Exercise) => (isHeavy(one) ? goal.heavy : goal.light);
  return {
    secondsOf: (one: Exercise) => (isHeld(one) ? held : demandOf(one).reps * REPETITION),
    restAfter: (one: Exercise) => demandOf(one).rest,
    amount: (one: Exercise) => (isHeld(one) ? clock(held) : `${demandOf(one).reps} reps`),
    amountInSets: (sets: number) => (one: Exercise) =>
      isHeld(one) ? clock(held) : `${sets}x${demandOf(one).reps}`,
  };
}

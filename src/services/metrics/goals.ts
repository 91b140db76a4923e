import { State } from '../../store/state';

const KILOMETERS_PER_STEP = 0.0007;

/** `numOfWorkouts` is the number of exercises in today's workout. */
export function getTodayWorkoutsInfo() {
  const entry = State.getTodayWorkout();
  return { numOfWorkouts: State.getInfoOfWorkout(entry).numOfWorkouts, is_rest: entry.is_rest };
}

export function getTodayNutritionInfo() {
  const { fat, carbs, fiber, protein, energy } = State.getTodayNutrationsNeeds();
  return { fat, carbs, fiber, protein, energy };
}

export function distanceGoal(): number {
  const { distance, steps } = State.getGoalTrackingPrefs().goals ?? {};
  return Number(distance) || Math.ceil((Number(steps) || 0) * KILOMETERS_PER_STEP);
}

import { shouldUpateMetricPoints } from '../store/state/challenges';
import { getUserInfo } from '../store/state/user';
import { roundToFraction } from './numbers';

const LARGEST_STEP = 5;

/** While a challenge pays points for lost weight, no entry may jump. */
export function isValidWeight(value: number | string): boolean {
  const { weight } = getUserInfo();
  if (!weight || !shouldUpateMetricPoints()) return true;
  // Rounded, or 67.9 would lie more than 5 above 62.9.
  return !(roundToFraction(Math.abs(Number(value) - Number(weight)), 6) > LARGEST_STEP);
}

import { shouldUpateMetricPoints } from '../store/state/challenges';
import { getUserInfo } from '../store/state/user';
import { roundToFraction } from './numbers';

const LARGEST_STEP = 5;

/** While a challenge gives points for lost weight, a new one may differ by at most `LARGEST_STEP` kilograms. */
export function isValidWeight(value: number | string): boolean {
  const { weight } = getUserInfo();
  if (!weight || !shouldUpateMetricPoints()) return true;
  // Rounded, or 67.9 would lie more than 5 above 62.9.
  return !(roundToFraction(Math.abs(Number(value) - Number(weight)), 6) > LARGEST_STEP);
}

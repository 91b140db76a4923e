import type { LeaderBoardRow } from '../../../api/records';
import { roundNumber } from '../../../helpers/numbers';
import { State } from '../../../store/state';
import { figure } from './rankRows';

const POINTS_PER_KILO = 200;

/**
 * Kilos that a member has lost since the challenge began, calculated from the points for them. Negative after a gain.
 */
const kilosOf = ({ challenge_weight_points: points }: LeaderBoardRow) =>
  figure(points) / (figure(State.getChallengesState().scoreSchema?.pointsPerKg) || POINTS_PER_KILO);

export const kilosLost = (row: LeaderBoardRow): number => Math.max(Number(kilosOf(row).toFixed(1)), 0);

export const pointsOf = ({ value }: LeaderBoardRow): number => Math.max(Math.ceil(figure(value)), 0);

export function weightsOf(row: LeaderBoardRow) {
  const current = Math.trunc(figure(row.weight));
  // Rounded to grams, to remove the rounding errors of the division.
  return { current, previous: roundNumber(current + kilosOf(row), 3) };
}

import type { FastWorkoutCard } from '../../../api/records';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';

/**
 * The cards of the quick-workout challenges that were begun, in that order. Their pages find the days by the id, also
 * while the catalogue is missing.
 */
export const startedChallenges = (): (Partial<FastWorkoutCard> & { active_day: number })[] =>
  State.getChallengesProgress().map(({ id, active_day }) => ({
    id,
    ...State.getChallenge(id),
    active_day,
  }));

/** What a press on one records and hands on. */
export function openedChallenge(card: Partial<FastWorkoutCard>) {
  services.FacebookManager.event('Checkfastworkouts', { type: 'challenges', key: card.key });
  return { card, type: 'challenges' };
}

import type { FastWorkoutCard } from '../../../api/records';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';

/**
 * The cards of the quick-workout challenges that the user has begun, in that order. While the catalogue is missing,
 * they have only their id, which is enough for their pages.
 */
export const startedChallenges = (): (Partial<FastWorkoutCard> & { active_day: number })[] =>
  State.getChallengesProgress().map(({ id, active_day }) => ({
    id,
    ...State.getChallenge(id),
    active_day,
  }));

/** Records that a challenge was pressed, and returns the parameters for its page. */
export function openedChallenge(card: Partial<FastWorkoutCard>) {
  services.FacebookManager.event('Checkfastworkouts', { type: 'challenges', key: card.key });
  return { card, type: 'challenges' };
}

import type { FastWorkoutCard } from '../../../api/records';
import { sameId } from '../../../runtime/sameId';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';

export const CHALLENGE_DAYS = 30;

/** A quick-workout challenge that was begun, with its card of the feed, if that has one. */
export interface StartedChallenge {
  id?: number | string;
  card: Partial<FastWorkoutCard> & { active_day: number };
  daysDone: number;
}

/** In the order in which they were begun. */
export const startedChallenges = (): StartedChallenge[] =>
  State.getChallengesProgress().map(({ id, active_day }) => ({
    id,
    // Its page finds the days by the id, also while the feed is missing.
    card: { id, ...State.getChallenge(id), active_day },
    daysDone: Math.min(active_day - 1, CHALLENGE_DAYS),
  }));

/** Those that the feed has, in its order. */
export function startedInFeed(): StartedChallenge[] {
  const started = startedChallenges();
  return (State.getFastWorkoutsByType('challenges').items ?? []).flatMap(({ id }) =>
    started.filter((challenge) => sameId(challenge.id, id)),
  );
}

/** What a press on one records and hands on. */
export function openedChallenge({ card }: StartedChallenge) {
  services.FacebookManager.event('Checkfastworkouts', { type: 'challenges', key: card.key });
  return { card, type: 'challenges' };
}

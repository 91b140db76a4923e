import type { FastWorkoutCard } from '../../api/records';
import '../../helpers/promoteItems';
import { sameId } from '../../runtime/sameId';
import { State } from '../../store/state';
import { FAST_WORKOUTS_TYPES } from './cardRules';

type Card = Pick<FastWorkoutCard, 'tag' | 'type'>;

/**
 * The cards of a category in the order of its list: new ones first and, for users who aren't members, free challenges
 * before the others. Within a group the feed's last card comes first. If `isReversed` is false, the whole order is the
 * opposite.
 */
export function orderCards<Item extends Card>(cards: Item[], category?: string, isReversed = true): Item[] {
  const newLast = cards.promoteItems(({ tag }) => tag === 'new');
  const ordered =
    category === FAST_WORKOUTS_TYPES.CHALLENGES && !State.isPremiumUser()
      ? newLast.promoteItems(({ type }) => type !== 'premium')
      : newLast;
  return isReversed ? [...ordered].reverse() : ordered;
}

export const orderChallenges = <Item extends Card>(cards: Item[], isReversed = true): Item[] =>
  orderCards(cards, FAST_WORKOUTS_TYPES.CHALLENGES, isReversed);

/** Divides challenges into those that the user has started and the others. Both keep the feed's order. */
export function splitChallenges<Item extends Pick<FastWorkoutCard, 'id'>>(cards: Item[]) {
  const progress = State.getChallengesProgress();
  const isStarted = (card: Item) => progress.some(({ id }) => sameId(id, card.id));
  return { started: cards.filter(isStarted), others: cards.filter((card) => !isStarted(card)) };
}

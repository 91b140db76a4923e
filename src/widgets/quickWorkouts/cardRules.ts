import type { FastWorkoutCard } from '../../api/records';
import { State } from '../../store/state';

/** The categories of the quick-workout feed. */
export const FAST_WORKOUTS_TYPES = {
  CHALLENGES: 'challenges',
  /** Isolation workouts, with dumbbells. */
  SINGLE: 'single',
  NO_EQUIPMENT: 'noequipment',
} as const;

/** The stated length of a quick workout, whatever it contains. */
export const QUICK_MINUTES = 10;

type Card = Pick<Partial<FastWorkoutCard>, 'type'>;

/** Only challenges are open to users who aren't members, and not all of them. */
const isFree = ({ type }: Card, category?: string) =>
  category === FAST_WORKOUTS_TYPES.CHALLENGES && type !== 'premium';

/** Whether a card of this category is for members, and the user isn't one. */
export const isLocked = (card: Card, category?: string): boolean =>
  !State.isPremiumUser() && !isFree(card, category);

/** Whether the card is marked as free, which only users who aren't members see. */
export const hasFreeTag = (card: Card, category?: string): boolean =>
  !State.isPremiumUser() && isFree(card, category);

import type { RatedMeal } from '../api/endPoints/ProgramCalls';
import { mealFeedback } from '../store/actions';
import { keptForUser, type UserId } from '../store/keptForUser';
import { root } from '../store/root';
import { State } from '../store/state';
import { sendWaiting } from './waiting';
import type { Waiting } from './waiting/kinds';

interface Rating {
  /** Milliseconds since 1970. Identifies the rating. */
  at: number;
  feeling: string;
  meal: RatedMeal;
}
const kept = keptForUser<Rating[]>('mealRatings', Array.isArray);

const without = (ratings: Rating[], { at }: Rating) => ratings.filter((rating) => rating.at !== at);

const change = (user: UserId, changed: (ratings: Rating[]) => Rating[]) =>
  kept.change(user, (ratings = []) => {
    const left = changed(ratings);
    return left.length ? left : undefined;
  });

/** Sends a rating, again and again until it arrives: the service's answer may bring the points for a meal streak. */
export async function sendRating(feeling: string, meal: RatedMeal): Promise<void> {
  const { id = '' } = State.getUser();
  await change(id, (ratings) => [...ratings, { at: Date.now(), feeling, meal }]);
  // If the phone couldn't store it, send it directly.
  if (await kept.read(id)) await sendWaiting('mealRatings');
  else await root.dispatch(mealFeedback(feeling, meal));
}

export const waitingRatings: Waiting<Rating> = {
  read: async (user) => (await kept.read(user)) ?? [],
  // Sending twice does no harm: the second rating of a meal replaces the first.
  hasArrived: null,
  send: ({ feeling, meal }) =>
    new Promise((resolve, reject) => {
      void root.dispatch(mealFeedback(feeling, meal, reject)).then(resolve);
    }),
  bringAlong: (guest, member) => kept.move(guest, member, (moved, ratings = []) => [...ratings, ...moved]),
  forget: (rating, user) => change(user, (kept) => without(kept, rating)),
  putOff: (rating, user) => change(user, (kept) => [...without(kept, rating), rating]),
};

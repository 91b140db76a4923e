import type { RatedMeal } from '../api/endPoints/ProgramCalls';
import { mealFeedback } from '../store/actions';
import { keptForUser, type UserId } from '../store/keptForUser';
import { root } from '../store/root';
import { State } from '../store/state';
import { sendWaiting } from './waiting';
import type { Waiting } from './waiting/kinds';

interface Rating {
  /** In milliseconds since 1970: tells it from others. */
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

/** With that of the day's last meal the service hears that the day is complete: each goes until it has arrived. */
export async function sendRating(feeling: string, meal: RatedMeal): Promise<void> {
  const { id = '' } = State.getUser();
  await change(id, (ratings) => [...ratings, { at: Date.now(), feeling, meal }]);
  // A phone that can't keep it sends it at once.
  if (await kept.read(id)) await sendWaiting('mealRatings');
  else await root.dispatch(mealFeedback(feeling, meal));
}

export const waitingRatings: Waiting<Rating> = {
  read: async (user) => (await kept.read(user)) ?? [],
  // A second one of the same meal takes the place of the first.
  hasArrived: null,
  send: ({ feeling, meal }) =>
    new Promise((resolve, reject) => {
      void root.dispatch(mealFeedback(feeling, meal, reject)).then(resolve);
    }),
  bringAlong: (guest, member) => kept.move(guest, member, (moved, ratings = []) => [...ratings, ...moved]),
  forget: (rating, user) => change(user, (kept) => without(kept, rating)),
  putOff: (rating, user) => change(user, (kept) => [...without(kept, rating), rating]),
};

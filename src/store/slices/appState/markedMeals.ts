import type { User } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { isGuest } from '../../takeOver';
import type { AppState } from './state';

/** The present user's marks go; without a user they are of an earlier version, and anybody's. */
export const resetMeals = ({ markedMeals, user }: AppState) => ({
  markedMeals: (markedMeals ?? []).filter((mark) => mark.user !== undefined && !sameId(mark.user, user?.id)),
});

/** A new day has begun, perhaps some time ago: what was eaten since stays. */
export const forgetOldMeals = ({ markedMeals }: AppState) => ({
  markedMeals: (markedMeals ?? []).filter(({ date }) => date === dayOf()),
});

/** Each user finds their own again. A guest's go along to the member that the guest becomes. */
export function mealsAfterSignIn(
  { markedMeals, user, prevID }: AppState,
  { id }: User,
): AppState['markedMeals'] {
  const isOther = prevID && !sameId(prevID, id);
  const isOwn = (mark: { user?: User['id'] }) => isGuest(user) && sameId(mark.user, user?.id);
  return markedMeals
    ?.filter(({ date }) => date || !isOther)
    .map((mark) => (isOwn(mark) ? { ...mark, user: id } : mark));
}

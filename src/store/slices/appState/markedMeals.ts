import type { User } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import { sameId } from '../../../runtime/sameId';
import { isGuest } from '../../takeOver';
import type { AppState } from './state';

/** Removes the marks of the present user, and those of an earlier version, which name no user. */
export const resetMeals = ({ markedMeals, user }: AppState) => ({
  markedMeals: (markedMeals ?? []).filter((mark) => mark.user !== undefined && !sameId(mark.user, user?.id)),
});

/** Removes the marks of earlier days. The new day may have begun some time ago, so today's stay. */
export const forgetOldMeals = ({ markedMeals }: AppState) => ({
  markedMeals: (markedMeals ?? []).filter(({ date }) => date === dayOf()),
});

/** Each user finds their own marks again. A guest's go to the member that the guest becomes. */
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

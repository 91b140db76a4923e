import type { User } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { getUser } from '../state/user';

interface Kept {
  prevID?: number;
}

/** Notes whose data stays in the slice. A second sign-out must not forget that. */
export const keepForUser = <State extends Kept>(state: State): State => ({
  ...state,
  prevID: getUser().id ?? state.prevID,
});

export const belongsTo = ({ prevID }: Kept, user: User): boolean =>
  Boolean(prevID) && sameId(prevID, user.id);

import type { User } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { getUser } from '../state/user';

interface Kept {
  prevID?: number;
}

/** Notes whose data stays behind; a second sign-out in a row must not forget it. */
export const keepForUser = <State extends Kept>(state: State): State => ({
  ...state,
  prevID: getUser().id ?? state.prevID,
});

export const belongsTo = ({ prevID }: Kept, user: User): boolean =>
  Boolean(prevID) && sameId(prevID, user.id);

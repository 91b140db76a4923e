import type { User } from '../api/records';
import { sameId } from '../runtime/sameId';
import type { Action } from './types';

export const isGuest = (user?: User): boolean => user?.info?.reg_method === 'guest';

/**
 * Whether a sign-in replaces another stored user, who has to be signed out first. A guest isn't replaced, but becomes
 * the member who signs in.
 */
export const isTakeOver = (stored: User | undefined, action: Action): boolean =>
  action.type === 'LoginSucc' &&
  stored?.id !== undefined &&
  !isGuest(stored) &&
  !sameId(stored.id, action.data.user.id);

import type { User } from '../api/records';
import { sameId } from '../runtime/sameId';
import type { Action } from './types';

export const isGuest = (user?: User): boolean => user?.info?.reg_method === 'guest';

/**
 * Somebody signs in while another one is stored, who has to leave first: nothing of the one may be found by the
 * other. A guest stays, and becomes the member who signs in.
 */
export const isTakeOver = (stored: User | undefined, action: Action): boolean =>
  action.type === 'LoginSucc' &&
  stored?.id !== undefined &&
  !isGuest(stored) &&
  !sameId(stored.id, action.data.user.id);

/*
 * Compares the stored user and permissions with a challenge or an author.
 */
import { sameId } from '../../../runtime/sameId';
import { State } from '../../../store/state';

const MAY_PIN = 5;

export function isAdministrator(challengeId?: string | number): boolean {
  const { groups_ids, permissions } = State.getUserPermissions();
  // Both conditions must hold, and a missing list counts as a no.
  return Boolean(permissions?.includes(MAY_PIN) && groups_ids?.some((id) => sameId(id, challengeId)));
}

export const isOwn = (author?: { id?: unknown }): boolean => sameId(author?.id, State.getUser().id);

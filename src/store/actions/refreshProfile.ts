import { keptForUser } from '../keptForUser';
import { State } from '../state';
import type { Deferred } from '../types';
import { userMe } from './userRefresh';

const unsure = keptForUser<{ isUnsure: true }>('unsureProfile', () => true);

/**
 * Loads the profile after a request whose answer may have been lost. Without a connection that waits, see
 * `services/waiting`.
 */
export const refreshProfile = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const { id = '' } = State.getUser();
  const isTold = await dispatch(userMe(false, false));
  await unsure.change(id, () => (isTold ? undefined : { isUnsure: true }));
  return isTold;
};

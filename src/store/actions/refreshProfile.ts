import { API } from '../../api/API';
import type { Deferred } from '../types';
import { rememberSaves } from './profileSaves';
import { request } from './protocol';
import { storeUser } from './userRefresh';

/** Has the profile show what the service has, and reports nothing. */
export const refreshProfile = (): Deferred<Promise<boolean>> => (dispatch) => {
  const withoutNewer = rememberSaves(dispatch);
  return request(dispatch, {
    call: () => API.UserMe(),
    onSuccess: (answer) => void storeUser(dispatch, withoutNewer(answer)),
  });
};

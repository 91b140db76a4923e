import { API } from '../../api/API';
import { services } from '../../runtime/services';
import { failures } from '../failures';
import { State } from '../state';
import type { Deferred } from '../types';
import { request, showError } from './protocol';
import { internalUserUpdateInfo } from './userReport';

/** The server's answer when it doesn't know the friend's name. */
const NO_NAME = '1';

/** Redeems the invitation that brought the user, if its link has both a token and a code. */
export const inviteActivate = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const token = State.getInviteToken();
  const promo = State.getInvitePromo();
  if (!token || !promo) return false;
  return request(dispatch, {
    busy: 'Busy',
    call: () => API.InviteActivate(token, promo),
    onSuccess: (invitefriendname) => {
      if (invitefriendname && invitefriendname !== NO_NAME) {
        dispatch({ type: 'Invite_Friend_Name', invitefriendname });
      }
      dispatch({ type: 'Refresh' });
      services.FacebookManager.event('verifiedinvitation');
    },
    onFailure: showError(dispatch, failures.noGift),
  });
};

/** Loads the friends whom the user has invited. */
export const inviteMylist = (): Deferred<Promise<boolean>> => (dispatch) =>
  request(dispatch, {
    call: () => API.InviteMylist(),
    onSuccess: ({ data }) => dispatch({ type: 'inviteMylist', inviteMylist: data.InviteMylist }),
    onFailure: showError(dispatch, failures.error),
  });

/** Reports the links with which the app was installed or opened. */
export const updateDynamicURLInfo = (): Deferred<Promise<boolean>> => async (dispatch) => {
  if (!State.IsLoggedIn()) return false;
  const { setup_params, link_params } = State.getDynamicURLInfo();
  if (!setup_params && !link_params) return false;
  const links = { ...(setup_params ? { setup_params } : {}), ...(link_params ? { link_params } : {}) };
  return dispatch(internalUserUpdateInfo(links));
};

import { API } from '../../api/API';
import { services } from '../../runtime/services';
import { failures } from '../failures';
import { State } from '../state';
import type { Deferred } from '../types';
import { isPassing, request, showError } from './protocol';
import { updateUserInfo } from './userInfo';

/** The server's answer when it doesn't know the friend's name. */
const NO_NAME = '1';

/**
 * Redeems the invitation that brought the user, if its link has both a token and a code. Once the service has answered,
 * it isn't asked again.
 */
export const inviteActivate = (): Deferred<Promise<boolean>> => async (dispatch) => {
  const token = State.getInviteToken();
  const promo = State.getInvitePromo();
  if (!token || !promo || State.getInviteFriendName() || State.getUserInfo().acceptedInvite) return false;
  // With a friend's name, the home saves this when it shows the name.
  const settle = () => void dispatch(updateUserInfo({ acceptedInvite: true }));
  return request(dispatch, {
    busy: 'Busy',
    call: () => API.InviteActivate(token, promo),
    onSuccess: (invitefriendname) => {
      if (!invitefriendname || invitefriendname === NO_NAME) settle();
      else dispatch({ type: 'Invite_Friend_Name', invitefriendname });
      dispatch({ type: 'Refresh' });
      services.FacebookManager.event('verifiedinvitation');
    },
    onFailure: (reason) => {
      if (!isPassing(reason)) settle();
      showError(dispatch, failures.noGift)(reason);
    },
  });
};

/** Loads the friends whom the user has invited. */
export const inviteMylist = (): Deferred<Promise<boolean>> => (dispatch) =>
  request(dispatch, {
    call: () => API.InviteMylist(),
    onSuccess: ({ data }) => dispatch({ type: 'inviteMylist', inviteMylist: data.InviteMylist }),
    onFailure: showError(dispatch, failures.error),
  });

import { API } from '../../api/API';
import { root } from '../root';
import { State } from '../state';
import type { Action, Deferred } from '../types';
import { beginSave } from './beginSave';
import { sendOrAsk } from './lostAnswers';
import { loadSubs } from './programLoad';
import { GENERAL_ERROR, NO_CONNECTION, request, showError, TRY_AGAIN } from './protocol';
import { setInfo } from './setters';
import { userMe } from './userRefresh';

/** `picture` is Base64 text. */
export const changeUserAvatar =
  (picture: string): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const { profile_pic: before } = State.getUserInfo();
    /** Undefined if there was no picture before: the profile may only have been loaded since. */
    const findNewOne = async () => {
      const image = (await dispatch(userMe())) ? State.getUserInfo().profile_pic : undefined;
      return before && image && image !== before ? { image } : undefined;
    };
    return request(dispatch, {
      busy: 'Busy',
      call: () => sendOrAsk(() => API.UserChangeAvatar(picture), findNewOne),
      onSuccess: ({ image }) => {
        if (image) {
          beginSave(dispatch, { profile_pic: image }).accept();
          dispatch(setInfo({ profile_pic: image }));
        }
        dispatch({ type: 'USER_AVATAR_CHANGED', newAvatar: image });
      },
      onFailure: () => dispatch({ type: 'Refresh' }),
    });
  };

export const rateApp =
  (rate: number, message = ''): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () => API.RateApp(rate, message),
      onSuccess: (data) => dispatch({ type: 'SetRate', data }),
      onFailure: showError(dispatch, GENERAL_ERROR),
    });

export const userSendMessage =
  (message: Parameters<typeof API.UserSendMessage>[0]): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () => API.UserSendMessage(message),
      onSuccess: () => dispatch({ type: 'Error', data: '' }),
      onFailure: showError(dispatch, TRY_AGAIN),
    });

/** `done` is called only if it worked. */
export const deleteProfile = (
  done?: (answer: Awaited<ReturnType<typeof API.deleteProfile>>) => void,
  onFailure?: (reason: unknown) => void,
): Promise<boolean> =>
  request(root.dispatch, { call: () => API.deleteProfile(), onSuccess: done, onFailure });

/** Reports actions that earn points. */
export const logUserActions =
  (actions: Parameters<typeof API.LogUserActions>[0], calc_points = true): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const end = () => dispatch({ type: 'Refresh' });
    return request(dispatch, {
      call: () => API.LogUserActions(actions, calc_points),
      onSuccess: end,
      onFailure: end,
    });
  };

/** Loads the videos and articles of the home tab. */
export const videos = (): Deferred<Promise<boolean>> => (dispatch) =>
  request(dispatch, {
    call: () => API.PostsHome(),
    onSuccess: (data) => dispatch({ type: 'Videos', data }),
    onFailure: () => dispatch({ type: 'Refresh' }),
  });

/** Ends like a failed request: the service can't send the conversation with the coach yet. */
export const messages = (): Action => ({
  type: 'GlobalMessage',
  data: { title: GENERAL_ERROR, body: NO_CONNECTION },
});

/** The service has no request for moving a user to the new form of a program, so the program is just reloaded. */
export const migrateSub = (): Deferred<Promise<boolean>> => loadSubs(true, false);

/** Does nothing: the server takes no such logs any more. */
export const mobileLog =
  (_record?: unknown): Deferred<void> =>
  () =>
    undefined;

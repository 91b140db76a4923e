import { API } from '../../api/API';
import type { ProgressImage } from '../../api/records';
import { services } from '../../runtime/services';
import { errorText } from '../errorText';
import { failureWords } from '../failureWords';
import { State } from '../state';
import { rememberUser } from '../state/rememberUser';
import type { Action, Deferred } from '../types';
import { sendOrAsk } from './lostAnswers';
import { askOnce, GENERAL_ERROR, request, showError, showPopup } from './protocol';
import { updateUserInfo_async } from './userInfo';
import { userMe } from './userRefresh';

/**
 * Loads the list of photos before it is changed: it is saved as a whole, and another phone may have added some. Without
 * a connection the known list stays.
 */
export const refreshPhotos = (): Deferred<Promise<boolean>> => (dispatch) => dispatch(userMe(false, false));

const keepPicture = (code: string, picture: string): Action => ({
  type: 'PROGRESS_PICTURE',
  code,
  // Photos of workouts are sent, and older ones stored, as "data:png;…", which can't be shown.
  picture: picture.startsWith('data:image/') ? picture : picture.replace('data:', 'data:image/'),
});

/** Uploads a photo, and adds it to the user's list as taken now. */
export const progressImages =
  (
    picture: string,
    weight?: ProgressImage['weight'],
    postpoint: ProgressImage['postpoint'] = '',
    done?: () => void,
  ): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const date = new Date().toISOString();
    let isSaved: Promise<boolean> | boolean = false;
    return request(dispatch, {
      async call() {
        const isSameUser = rememberUser();
        await dispatch(refreshPhotos());
        // The upload would carry the token of whoever has signed in meanwhile.
        if (!isSameUser()) throw new Error('The user has left');
        return API.UserProgressUpload(picture);
      },
      onSuccess: ({ key }) => {
        if (!key) {
          dispatch({ type: 'Refresh' });
          return;
        }
        dispatch(keepPicture(key, picture));
        const photo: ProgressImage = { code: key, date, weight, postpoint };
        const all = [...State.getUserInfoProgressImages(), photo];
        dispatch({ type: 'PROGRESS_IMAGES', progressImages: photo });
        isSaved = dispatch(updateUserInfo_async({ progressImages: all }));
        done?.();
      },
      // If the list isn't saved, nothing refers to the photo and it is lost.
      next: async () => isSaved,
      onFailure: (reason) => {
        dispatch({ type: 'Refresh' });
        services.alert(failureWords(errorText(reason)));
      },
    });
  };

/**
 * Resolves with the photo as a data URL, "" if it is gone, or undefined after a failure. Pictures never change, so each
 * is loaded only once.
 */
export const getProgressImageWithID =
  (code: string): Deferred<Promise<string | undefined>> =>
  async (dispatch) => {
    const known = () => State.getAppState().progressPictures?.[code];
    const load = () =>
      request(dispatch, {
        call: () => API.UserProgressGet(code),
        onSuccess: ({ data = '' }) => dispatch(keepPicture(code, data)),
        onFailure: () => dispatch({ type: 'Refresh' }),
      });
    if (known() === undefined) await askOnce(`photo ${code}`, load);
    return known();
  };

/** Deletes only the stored photo. If it resolves true, the caller removes the photo from the user's list. */
export const deleteProgressImageWithID =
  (code: string): Deferred<Promise<boolean>> =>
  (dispatch) =>
    request(dispatch, {
      call: () =>
        sendOrAsk<unknown>(
          () => API.UserProgressDel(code),
          async () => (await API.UserProgressGet(code)).data === undefined || undefined,
        ),
      onSuccess: () => dispatch(keepPicture(code, '')),
      onFailure: (reason) => {
        showError(dispatch, GENERAL_ERROR)(reason);
        showPopup(dispatch)(reason);
      },
    });

export const filterProgressImages = (progressImages: ProgressImage[]): Action => ({
  type: 'FILTER_PROGRESS_IMAGES',
  progressImages,
});

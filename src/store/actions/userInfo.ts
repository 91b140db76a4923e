import type { User, UserInfo } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';
import type { Action, Deferred, Dispatch } from '../types';
import { beginSave } from './beginSave';
import { dropMeals, expectNewMeals } from './newMeals';
import { isMark } from './profileMarks';
import { noteProgramChange } from './programChanges';
import { getNutrition, refreshNextWeek } from './programParts';
import {
  GENERAL_ERROR,
  isRefusal,
  NO_CONNECTION,
  NO_NEW_MEALS,
  quietly,
  request,
  showError,
  showPopup,
  whyFailed,
} from './protocol';
import { refreshProfile } from './refreshProfile';
import { sendInfo } from './sharedRecords';

export const updateUserInfoLocal = (data: { user: User }): Action => ({ type: 'UserUpdateInfo', data });

interface Saving {
  /** The new value counts whatever the service says. Otherwise a hint that was seen would show again. */
  stays?: boolean;
  reload?: Deferred;
  onFailure: (reason: unknown) => void;
}

/**
 * Saves profile fields. They show at once, and go back to the service's values if it doesn't take them. While nobody is
 * signed in they aren't sent; the registration will do that.
 */
function save(
  dispatch: Dispatch,
  info: UserInfo,
  { stays = Object.keys(info).every(isMark), reload, onFailure }: Saving,
): Promise<boolean> {
  const show = () => dispatch(updateUserInfoLocal({ user: { info } }));
  if (!State.IsLoggedIn()) {
    show();
    return Promise.resolve(true);
  }
  const before = { ...State.getUserInfo() };
  const saving = beginSave(dispatch, info, stays);
  show();
  return request(dispatch, {
    call: () => sendInfo(info, before, stays),
    onSuccess: (user) => {
      const { present, isOvertaken } = saving.accept(user);
      dispatch(updateUserInfoLocal({ user: present }));
      // The service may have carried out the two saves in either order.
      if (isOvertaken) void dispatch(refreshProfile());
      if (reload) {
        noteProgramChange();
        dispatch(reload);
      }
      const reminders = present.info?.notification_system;
      // If the answer was overtaken, its reminders are older than those saved since.
      if (reminders || !user.info?.notification_system)
        services.CloudMessagingManager.reBuildNotificationSystem(reminders);
      quietly(() => services.IntercomManager.identify(user));
    },
    onFailure: (reason) => {
      if (!stays) {
        saving.takeBack();
        // The service may carry it out late, or couldn't be asked.
        void dispatch(refreshProfile());
      }
      onFailure(reason);
    },
  });
}

/**
 * Has the server drop the planned meals, and loads new ones. Resolves whether they have come. `from` names the screen
 * for analytics.
 */
export const replanMeals =
  (from: string): Deferred<Promise<boolean>> =>
  (dispatch) => {
    services.FacebookManager.event('do_nutrition_clear', { from });
    noteProgramChange();
    return dropMeals(dispatch, {
      next: () => dispatch(getNutrition()),
      onFailure: showError(dispatch, NO_NEW_MEALS),
    });
  };

/** Saves answers that decide about the meals. If they count from next week on, its meals are planned anew. */
export const saveMealAnswers =
  (info: UserInfo, isForNextWeek = false): Deferred<Promise<boolean>> =>
  (dispatch) => {
    // Noted before the request: if the app ends meanwhile, the old meals may no longer fit.
    const forgetNewMeals = isForNextWeek || !State.IsLoggedIn() ? () => {} : expectNewMeals(dispatch);
    return save(dispatch, info, {
      reload: isForNextWeek ? refreshNextWeek(true) : undefined,
      onFailure: (reason) => {
        // If the answer was lost, the service may have the new values.
        if (whyFailed(reason, GENERAL_ERROR) !== NO_CONNECTION) forgetNewMeals();
        showError(dispatch, GENERAL_ERROR)(reason);
      },
    });
  };

export const updateUserInfo =
  (info: UserInfo): Deferred<Promise<boolean>> =>
  (dispatch) =>
    save(dispatch, info, { onFailure: showError(dispatch, GENERAL_ERROR) });

/**
 * Like `updateUserInfo`, for screens that report the outcome: a failure also shows a popup with the reason. `reload`
 * loads what the new values change besides the profile.
 */
export const updateUserInfo_async =
  (info: UserInfo, reload?: Deferred): Deferred<Promise<boolean>> =>
  (dispatch) =>
    save(dispatch, info, {
      reload,
      onFailure: (reason) => {
        showError(dispatch, GENERAL_ERROR)(reason);
        showPopup(dispatch)(isRefusal(reason) ? reason : whyFailed(reason, GENERAL_ERROR));
      },
    });

/** Saves what the app notes by itself, apart from the user's own choices. */
export const noteInProfile =
  (info: UserInfo): Deferred<Promise<boolean>> =>
  (dispatch) =>
    save(dispatch, info, { stays: true, onFailure: showError(dispatch, GENERAL_ERROR) });

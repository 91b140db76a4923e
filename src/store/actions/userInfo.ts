import { userOf } from '../../api/endPoints/answers';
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

/** A local change of the profile, without any request. */
export const updateUserInfoLocal = (data: { user: User }): Action => ({ type: 'UserUpdateInfo', data });

interface Saving {
  /** Counts whatever the service says: a hint that was seen would open again. */
  stays?: boolean;
  /** Loads what hangs on it, once it is saved. */
  reload?: Deferred;
  onFailure: (reason: unknown) => void;
}

/**
 * Saves some fields of the profile. They show at once, and what the service didn't take goes back to what it has. While
 * nobody is signed in they go nowhere: the registration sends them.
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
    call: async () => userOf(await sendInfo(info, before, stays)),
    onSuccess: (user) => {
      const { present, isOvertaken } = saving.accept(user);
      dispatch(updateUserInfoLocal({ user: present }));
      // The service may have carried them out in either order.
      if (isOvertaken) void dispatch(refreshProfile());
      if (reload) {
        noteProgramChange();
        dispatch(reload);
      }
      const reminders = present.info?.notification_system;
      // Those of an answer that was overtaken would stay behind the ones saved since.
      if (reminders || !user.info?.notification_system)
        services.CloudMessagingManager.reBuildNotificationSystem(reminders);
      quietly(() => services.IntercomManager.identify(user));
    },
    onFailure: (reason) => {
      if (!stays) {
        saving.takeBack();
        // Only the answer may have been lost: then the service has the new values.
        void dispatch(refreshProfile());
      }
      onFailure(reason);
    },
  });
}

/**
 * Lets the server drop the planned meals and loads the new ones. Resolves whether they are here. `from` names the
 * screen for the analytics.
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

/** Saves answers from which meals are planned, with a new plan for the next week if they count from then on. */
export const saveMealAnswers =
  (info: UserInfo, isForNextWeek = false): Deferred<Promise<boolean>> =>
  (dispatch) => {
    // Noted before the request: the app may end while the service carries it out, and the old meals wouldn't fit.
    const forgetNewMeals = isForNextWeek || !State.IsLoggedIn() ? () => {} : expectNewMeals(dispatch);
    return save(dispatch, info, {
      reload: isForNextWeek ? refreshNextWeek(true) : undefined,
      onFailure: (reason) => {
        // Without an answer the service may have taken them all the same.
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
 * The same for screens that tell of the outcome: a failure also shows what the server said, or that it said nothing.
 * `reload` loads what the new values change besides the profile.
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

/** Saves what the app notes by itself beside the user's own choices. */
export const noteInProfile =
  (info: UserInfo): Deferred<Promise<boolean>> =>
  (dispatch) =>
    save(dispatch, info, { stays: true, onFailure: showError(dispatch, GENERAL_ERROR) });

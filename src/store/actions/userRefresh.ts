import { API } from '../../api/API';
import type { User, UserInfo } from '../../api/records';
import { services } from '../../runtime/services';
import { globalMigrationScript } from '../globalActions';
import { State } from '../state';
import type { Deferred } from '../types';
import { followReminders } from './followReminders';
import { isMarked } from './marks';
import { rememberSaves } from './profileSaves';
import { quietly, request } from './protocol';
import { replaceAssumed } from './unknownProfile';
import { internalUserUpdateInfo, timeOffset } from './userReport';

const DEFAULT_PICTURES = new Map([
  ['male', 'profiles/profile_default.jpg'],
  ['female', 'profiles/profile_default_f.jpg'],
]);

/** The default picture for the user's gender, if the profile has that of the other one. */
function rightDefault({ gender, profile_pic }: UserInfo = {}): string | undefined {
  const right = DEFAULT_PICTURES.get(gender ?? '');
  const isOther = profile_pic !== right && [...DEFAULT_PICTURES.values()].includes(profile_pic ?? '');
  return isOther ? right : undefined;
}

/**
 * Loads the profile of the signed-in user and, unless `withReport` is false, reports facts about this phone. With
 * `refreshAll` it also ends the loaders, even after a failure.
 */
export const userMe =
  (refreshAll = false, withReport = true): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const endLoaders = () => {
      if (refreshAll) dispatch({ type: 'RefreshAll' });
    };

    const withoutNewer = rememberSaves(dispatch);
    const store = (answer: User) => {
      const present = withoutNewer(answer);
      const user = isMarked('isProfileDue') ? replaceAssumed(present, dispatch) : present;
      const device_token = State.getDeviceToken() || '';
      const facts: UserInfo = { device_token, time_offset: timeOffset(), isHuawei: services.hasHMS() };
      const picture = rightDefault(user.info);
      if (picture) {
        user.info = { ...user.info, profile_pic: picture };
        // Only a default one: any other picture may have been changed on another device.
        facts.profile_pic = picture;
      }

      followReminders(() => dispatch({ type: 'UserUpdateInfo', data: { user } }));
      dispatch({ type: 'FILTER_PROGRESS_IMAGES', progressImages: State.getUserInfoProgressImages() });
      if (!withReport) return;
      if (user.id !== undefined) globalMigrationScript(user.id, dispatch);
      quietly(() => services.SentryManager.setUser({ id: user.id }));
      dispatch(internalUserUpdateInfo(facts));
      quietly(() => services.CustomerIOManager.setdevicetoken(device_token));
      quietly(() => services.AttributionManager.getTrackingUID());
      quietly(() => services.IntercomManager.identify(user));
      endLoaders();
    };

    return request(dispatch, { call: () => API.UserMe(), onSuccess: store, onFailure: endLoaders });
  };

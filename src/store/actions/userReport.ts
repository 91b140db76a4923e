import { API } from '../../api/API';
import { Cache } from '../../api/Cache';
import type { User, UserInfo } from '../../api/records';
import { device } from '../../platform/device';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { State } from '../state';
import type { Deferred } from '../types';
import { followReminders } from './followReminders';
import { rememberSaves } from './profileSaves';
import { GENERAL_ERROR, request, showError } from './protocol';

/** Minutes from local time to UTC, for example -120 in Cairo in winter. */
export const timeOffset = (): number => new Date().getTimezoneOffset();

/**
 * Saves what the app reports by itself, together with facts about this phone. No loader shows. The facts are added to
 * `info` itself.
 */
export const internalUserUpdateInfo =
  (info: UserInfo, quiet = false): Deferred<Promise<boolean>> =>
  (dispatch) => {
    const { af_status, af_media_source, af_campaign } = State.getUserInfo();
    Object.assign(info, {
      os: device.platform,
      app_ver: Cache.version(),
      app_build_ver: Cache.appVersion(),
      af_status,
      af_media_source,
      af_campaign,
      lang: State.getAppLang(),
    } satisfies UserInfo);
    // A missing code must not replace the one in the profile.
    const referral = runtime.GBReferral || State.getGBReferral();
    if (referral) info.GBReferral = referral;
    if (runtime.appInstanceId) info.appInstanceId = runtime.appInstanceId;
    const merge = (user: User) => dispatch({ type: 'InternalUserUpdateInfo', data: { user } });

    merge({ info });
    const withoutNewer = rememberSaves(dispatch);
    return request(dispatch, {
      call: () => API.UserUpdateInfo(info),
      onSuccess: (user) => followReminders(() => merge(user ? withoutNewer(user) : { info })),
      onFailure: quiet ? undefined : showError(dispatch, GENERAL_ERROR),
    });
  };

/** The links with which the app was installed or opened. Not invitations: only a sign-up sends those. */
const openedLinks = (): UserInfo =>
  Object.fromEntries(
    Object.entries(State.getDynamicURLInfo()).filter(([, link]) => link && !State.isInvitation(link)),
  );

/** Reports the links with which the app was installed or opened. */
export const updateDynamicURLInfo = (): Deferred<Promise<boolean>> => async (dispatch) => {
  if (!State.IsLoggedIn()) return false;
  const links = openedLinks();
  return Object.keys(links).length > 0 && dispatch(internalUserUpdateInfo(links));
};

/** Asks for the push token, and with it for the permission, and reports the token. */
export const getDeviceToken = (): Deferred<Promise<void>> => async (dispatch) => {
  let device_token: string;
  try {
    device_token = await services.CloudMessagingManager.getToken();
  } catch {
    dispatch({ type: 'Refresh' });
    return;
  }
  dispatch({ type: 'SetDeviceToken', data: device_token });
  if (!State.IsLoggedIn()) return;

  dispatch(internalUserUpdateInfo({ device_token, time_offset: timeOffset(), ...openedLinks() }));
};

import type { UserInfo } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';

/** What every registration sends: the answers given so far, and the link that brought the user. */
export function signUpInfo(extra?: UserInfo): UserInfo {
  const info: UserInfo = {
    ...State.getUserInfo(),
    name: State.getUserName() || undefined,
    ...State.getDynamicURLInfo(),
    ...extra,
    orient_status: 'new',
  };
  // The new account takes over what the guest has done.
  if (State.IsLoggedIn() && State.isUserGuest()) info.import_guest = true;
  if (services.hasHMS()) info.isHuawei = true;
  return info;
}

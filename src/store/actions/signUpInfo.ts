import type { UserInfo } from '../../api/records';
import { services } from '../../runtime/services';
import { State } from '../state';

export interface SignUpOptions {
  /** Whether the new member keeps what the guest did. */
  import_guest?: boolean;
}

/** What every registration sends: the answers given so far, and the link that brought the user. */
export function signUpInfo({ import_guest, ...extra }: UserInfo = {}): UserInfo {
  const stored = State.getUserInfo();
  const info: UserInfo = {
    ...stored,
    name: State.getUserName() || undefined,
    ...State.getDynamicURLInfo(),
    ...extra,
    orient_status: 'new',
  };
  if (import_guest) Object.assign(info, { import_guest, trackingUID: stored.trackingUID } satisfies UserInfo);
  if (services.hasHMS()) info.isHuawei = true;
  return info;
}

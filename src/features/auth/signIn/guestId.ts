import { getUniqueId } from '../../../services/deviceInfo';
import { State } from '../../../store/state';

/** The tracking id of phones whose owner doesn't allow tracking. */
const NOBODY = '00000000-0000-0000-0000-000000000000';

/** Identifies the guest's account. Stays the same on this phone, unless the phone gives no id at all. */
export async function guestId(): Promise<string> {
  const { trackingUID } = State.getUserInfo();
  if (trackingUID && trackingUID !== NOBODY) return trackingUID;
  return (await getUniqueId()) || String(Date.now());
}

import { getUniqueId } from '../../../services/deviceInfo';
import { State } from '../../../store/state';

/** What phones report whose owner doesn't want to be tracked. */
const NOBODY = '00000000-0000-0000-0000-000000000000';

/** The same at each sign-in from this phone, as long as the phone tells anything about itself. */
export async function guestId(): Promise<string> {
  const { trackingUID } = State.getUserInfo();
  if (trackingUID && trackingUID !== NOBODY) return trackingUID;
  return (await getUniqueId()) || String(Date.now());
}

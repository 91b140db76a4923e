import { getInstallReferrer } from '../platform/links';
import { storeRestored } from '../store';
import { State } from '../store/state';

/**
 * The friend's invitation whose page led to Android's store. Asked for until somebody has signed in on this phone. One
 * that was tapped is newer.
 */
export async function takeInvitation(): Promise<string | undefined> {
  await storeRestored;
  const { user, prevID } = State.getAppState();
  if (user?.id !== undefined || prevID !== undefined) return undefined;
  const link = await getInstallReferrer()
    .then(decodeURIComponent)
    .catch(() => '');
  const isTapped = State.isInvitation(State.getDynamicURLInfo().setup_params);
  return State.isInvitation(link) && !isTapped ? link : undefined;
}

import { Dict } from '../i18n';
import { State } from '../store/state';

/** Where the user's own picture lies. A changed one keeps its address: the time lets it be fetched again. */
export function ownPictureAddress(): string | undefined {
  const { profile_pic } = State.getUserInfo();
  if (!profile_pic) return undefined;
  const address = Dict.Image(profile_pic, false);
  return `${address}${address.includes('?') ? '&' : '?'}t=${Date.now()}`;
}

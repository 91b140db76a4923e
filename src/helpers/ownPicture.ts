import { Dict } from '../i18n';
import { setInfo } from '../store/actions';
import { root } from '../store/root';
import { State } from '../store/state';

let asOf = Date.now();

/** Has the user's picture fetched again: a new one may lie where the old one did. */
export const renewOwnPicture = (): void => {
  asOf = Date.now();
  // Lets those who show it look again.
  root.dispatch(setInfo({}));
};

/** Where the user's own picture lies. The time is that of its last change here, or of the start. */
export function ownPictureAddress(): string | undefined {
  const { profile_pic } = State.getUserInfo();
  if (!profile_pic) return undefined;
  const address = Dict.Image(profile_pic, false);
  return `${address}${address.includes('?') ? '&' : '?'}t=${asOf}`;
}

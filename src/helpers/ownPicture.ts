import { Dict } from '../i18n';
import { setInfo } from '../store/actions';
import { root } from '../store/root';
import { State } from '../store/state';

let asOf = Date.now();

/** Loads the user's picture again: a new one may have the same address. */
export const renewOwnPicture = (): void => {
  asOf = Date.now();
  // Renders the components again that show the picture.
  root.dispatch(setInfo({}));
};

/**
 * The address of the user's own picture. `t` changes with each new picture and each start, so that no outdated one
 * comes from a cache.
 */
export function ownPictureAddress(): string | undefined {
  const { profile_pic } = State.getUserInfo();
  if (!profile_pic) return undefined;
  const address = Dict.Image(profile_pic, false);
  return `${address}${address.includes('?') ? '&' : '?'}t=${asOf}`;
}

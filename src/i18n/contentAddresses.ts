import { getCDNUrl } from '../store/state/config';

/**
 * The full address of a picture, video or sound on the content host. Full addresses and built-in pictures are returned
 * as they are.
 */
export function Image(path: string, perUser?: boolean): string;
export function Image<Picture>(path: Picture, perUser?: boolean): Picture | string;
export function Image(path: unknown, perUser = true): unknown {
  if (typeof path !== 'string' || /^(http|file:)/.test(path)) return path;
  return getCDNUrl(perUser) + path;
}

/** The preview picture of a video. */
export const getImageURL = (path: string): string =>
  // Removes only the extension of the file. Without one, the address must not lose the end of its host.
  `${Image(path).replace(/\.[^./]*$/, '')}_thumb.png`;

export const getMuscleImg = (muscle: string, gender = 'male'): string =>
  encodeURI(`${getCDNUrl()}assets/muscles/${gender}/${muscle}.png`);

import { getCDNUrl } from '../store/state/config';

/** Where a picture, video or sound of the content host lies. Full addresses and built-in pictures stay. */
export function Image(path: string, perUser?: boolean): string;
export function Image<Picture>(path: Picture, perUser?: boolean): Picture | string;
export function Image(path: unknown, perUser = true): unknown {
  if (typeof path !== 'string' || /^(http|file:)/.test(path)) return path;
  return getCDNUrl(perUser) + path;
}

/** The still of a video. */
export const getImageURL = (path: string): string =>
  // Only the file's own ending goes: a name without one must not cost the address its host.
  `${Image(path).replace(/\.[^./]*$/, '')}_thumb.png`;

export const getMuscleImg = (muscle: string, gender = 'male'): string =>
  encodeURI(`${getCDNUrl()}assets/muscles/${gender}/${muscle}.png`);

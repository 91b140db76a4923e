import type { Size } from '../../platform/drawPicture';
import { Responsive } from '../../ui';

const { rh, rw, scwidth } = Responsive;

/** How a chosen picture is changed. */
export interface PictureOptions {
  /** The user cuts out a part, which gets exactly this size. */
  crop?: Size;
  /** A larger picture shrinks until it fits. */
  largest?: Size;
}

/** Weekly progress photos, and what the user shares of a celebration. */
export const progressImageOptions: PictureOptions = { crop: { width: rw(768), height: rh(1024) } };

/** Pictures of posts. */
export const addFeedOptions: PictureOptions = { largest: { width: scwidth, height: rh(410) } };

/** Photos of a report on the user's body composition. */
export const inBodyImageOptions: PictureOptions = { largest: { width: rw(1200), height: rh(1600) } };

export const editProfileImageOptions: PictureOptions = { crop: { width: rw(300), height: rh(400) } };

export const imagePermissionModalDefaultOptions: PictureOptions = inBodyImageOptions;

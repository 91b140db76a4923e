import { useState } from 'react';
import { choosePicture, NoPictureError } from '../../platform/choosePicture';
import { type Area, drawPicture, measurePicture, type Picture, type Size } from '../../platform/drawPicture';
import { openAppSettings } from '../../platform/systemSettings';
import { services } from '../../runtime/services';
import { shrinkInto } from './cropGeometry';
import type { PictureOptions } from './pictureOptions';

export type PictureSourceName = Parameters<typeof choosePicture>[0];

/** A chosen picture that waits for the user to cut a part out of it. */
export interface PictureToCrop extends Size {
  path: string;
  /** The size that the part will get. */
  result: Size;
}

const whole = (size: Size): Area => ({ x: 0, y: 0, ...size });
const rounded = ({ width, height }: Size): Size => ({ width: Math.round(width), height: Math.round(height) });

/** Gets a picture from the user and changes it as the options say. */
export function usePicturePick(onPicture: (picture: Picture) => void) {
  const [isBusy, setBusy] = useState(false);
  const [toCrop, setToCrop] = useState<PictureToCrop>();

  const attempt = async (step: () => Promise<void>) => {
    try {
      await step();
    } catch (error) {
      // Other errors need no message: the user sees that there is no picture, and can try again.
      if (!(error instanceof NoPictureError)) return;
      if (error.reason === 'permission') await openAppSettings();
      else services.alert('ATTENTION!', "Can't run camera on simulator");
    } finally {
      setBusy(false);
    }
  };

  const finish = async (path: string, area: Area, size: Size) =>
    onPicture(await drawPicture(path, area, size));

  const pick = (from: PictureSourceName, { crop, largest }: PictureOptions) =>
    attempt(async () => {
      const path = await choosePicture(from);
      if (!path) return;
      setBusy(true);
      const size = await measurePicture(path);
      if (crop) setToCrop({ path, ...size, result: rounded(crop) });
      else await finish(path, whole(size), largest ? shrinkInto(size, largest) : size);
    });

  const cut = ({ path, result }: PictureToCrop, area: Area) =>
    attempt(async () => {
      setToCrop(undefined);
      setBusy(true);
      await finish(path, area, result);
    });

  return { isBusy, toCrop, pick, cut, cancel: () => setToCrop(undefined) };
}

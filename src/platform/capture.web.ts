import type { RefObject } from 'react';
import type { View } from 'react-native';
import { pictureSize } from './pictureSize';

const load = () => import('react-native-view-shot');

/** Loads the code in advance. If that fails, `captureView` tries again. */
export const prepareCapture = () => void load().catch(() => undefined);

/** The pixel ratio from which a picture that is smaller than the view can still be read. */
const FINE = 2;

/** Phones multiply the size by their pixel ratio themselves; here it has to be done. */
export async function captureView(view: RefObject<View | null>, width: number): Promise<string> {
  const { captureRef } = await load();
  const size = pictureSize(view, width * devicePixelRatio);
  // On the coarse screen of a computer the picture keeps the size of the view.
  return captureRef(view, {
    ...(devicePixelRatio >= FINE && size),
    format: 'jpg',
    quality: 1,
    result: 'base64',
  });
}

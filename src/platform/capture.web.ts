import type { RefObject } from 'react';
import type { View } from 'react-native';
import { pictureSize } from './pictureSize';

const load = () => import('react-native-view-shot');

/** Fetches the code ahead. What fails is asked for again with the picture. */
export const prepareCapture = () => void load().catch(() => undefined);

/** How fine a screen has to be for a smaller picture of it to be read. */
const FINE = 2;

/** Phones count the size in their own fine points; here that has to be said. */
export async function captureView(view: RefObject<View | null>, width: number): Promise<string> {
  const { captureRef } = await load();
  const size = pictureSize(view, width * devicePixelRatio);
  // A computer's screen has no points to spare: there the picture keeps the size that the view has.
  return captureRef(view, {
    ...(devicePixelRatio >= FINE && size),
    format: 'jpg',
    quality: 1,
    result: 'base64',
  });
}

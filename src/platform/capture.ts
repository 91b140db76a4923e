import type { RefObject } from 'react';
import type { View } from 'react-native';
import { pictureSize } from './pictureSize';

const load = () => import('react-native-view-shot');

/** Fetches the code ahead. What fails is asked for again with the picture. */
export const prepareCapture = () => void load().catch(() => undefined);

/** A picture of what a view shows, in its shape: a JPEG in Base64. Rejects where there is none to take. */
export async function captureView(view: RefObject<View | null>, width: number): Promise<string> {
  const { captureRef } = await load();
  const size = pictureSize(view, width);
  return captureRef(view, { ...size, format: 'jpg', quality: 1, result: 'base64' });
}

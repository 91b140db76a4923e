import type { RefObject } from 'react';
import type { View } from 'react-native';
import { pictureSize } from './pictureSize';

const load = () => import('react-native-view-shot');

/** Loads the code in advance. If that fails, `captureView` tries again. */
export const prepareCapture = () => void load().catch(() => undefined);

/** A picture of a view as a JPEG in Base64, with the view's proportions. Rejects if the view isn't shown. */
export async function captureView(view: RefObject<View | null>, width: number): Promise<string> {
  const { captureRef } = await load();
  const size = pictureSize(view, width);
  return captureRef(view, { ...size, format: 'jpg', quality: 1, result: 'base64' });
}

import type { RefObject } from 'react';
import type { View } from 'react-native';
import { pictureSize } from './pictureSize';

/** A picture of what a view shows, in its shape: a JPEG in Base64. Rejects where there is none to take. */
export async function captureView(view: RefObject<View | null>, width: number): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  const size = pictureSize(view, width);
  return captureRef(view, { ...size, format: 'jpg', quality: 1, result: 'base64' });
}

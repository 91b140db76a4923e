import type { RefObject } from 'react';
import type { View } from 'react-native';
import { pictureSize } from './pictureSize';

/** Phones count the size in their own fine points; here that has to be said. */
export async function captureView(view: RefObject<View | null>, width: number): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  const size = pictureSize(view, width * devicePixelRatio);
  return captureRef(view, { ...size, format: 'jpg', quality: 1, result: 'base64' });
}

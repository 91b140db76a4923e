import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Size } from './drawPicture';

/** Phones count the size in their own fine points; here that has to be said. */
export async function captureView(view: RefObject<View | null>, size: Size): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  const [width, height] = [size.width, size.height].map((length) => Math.round(length * devicePixelRatio));
  return captureRef(view, { width, height, format: 'jpg', quality: 1, result: 'base64' });
}

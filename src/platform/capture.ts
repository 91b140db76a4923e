import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Size } from './drawPicture';

/** A picture of what a view shows: a JPEG in Base64. Rejects where there is none to take. */
export async function captureView(view: RefObject<View | null>, size: Size): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { ...size, format: 'jpg', quality: 1, result: 'base64' });
}

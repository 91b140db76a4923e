import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Size } from './drawPicture';

/** Of a picture so wide that keeps the view's shape. */
export function pictureSize(view: RefObject<View | null>, width: number): Size {
  const shown = view.current?.getBoundingClientRect();
  if (!shown?.width || !shown.height) throw new Error('The view shows nothing');
  return { width: Math.round(width), height: Math.round((width * shown.height) / shown.width) };
}

import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { Size } from './drawPicture';

/** The size of a picture with this width and the view's proportions. Throws if the view isn't shown. */
export function pictureSize(view: RefObject<View | null>, width: number): Size {
  const shown = view.current?.getBoundingClientRect();
  if (!shown?.width || !shown.height) throw new Error('The view shows nothing');
  return { width: Math.round(width), height: Math.round((width * shown.height) / shown.width) };
}

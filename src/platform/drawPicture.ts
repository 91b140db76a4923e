import { ImageManipulator } from 'expo-image-manipulator';

export interface Size {
  width: number;
  height: number;
}

export interface Area extends Size {
  x: number;
  y: number;
}

export interface Picture extends Size {
  /** A file on the phone; in a browser a data URL. */
  path: string;
  /** A JPEG in Base64. */
  data: string;
}

const JPEG_QUALITY = 0.8;

/** The size of the picture as it is shown. The one in the file may be that of a rotated picture. */
export async function measurePicture(path: string): Promise<Size> {
  const { width, height } = await ImageManipulator.manipulate(path).renderAsync();
  return { width, height };
}

/** Cuts an area out of a picture and scales it to `size`. */
export async function drawPicture(path: string, { x, y, ...area }: Area, size: Size): Promise<Picture> {
  const drawn = await ImageManipulator.manipulate(path)
    .crop({ originX: x, originY: y, ...area })
    .resize(size)
    .renderAsync();
  const { uri, base64 = '' } = await drawn.saveAsync({ base64: true, compress: JPEG_QUALITY });
  return { path: uri, data: base64, ...size };
}

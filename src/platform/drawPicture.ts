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
  /** The file on the phone; in a browser an address that lives as long as the page. */
  path: string;
  /** A JPEG in Base64. */
  data: string;
}

const JPEG_QUALITY = 0.8;

/** The size in which a picture is seen: the file's own may lie on its side. */
export async function measurePicture(path: string): Promise<Size> {
  const { width, height } = await ImageManipulator.manipulate(path).renderAsync();
  return { width, height };
}

/** Draws an area of a picture in a size of its own. */
export async function drawPicture(path: string, { x, y, ...area }: Area, size: Size): Promise<Picture> {
  const drawn = await ImageManipulator.manipulate(path)
    .crop({ originX: x, originY: y, ...area })
    .resize(size)
    .renderAsync();
  const { uri, base64 = '' } = await drawn.saveAsync({ base64: true, compress: JPEG_QUALITY });
  return { path: uri, data: base64, ...size };
}

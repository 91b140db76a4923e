import type { Area, Picture, Size } from './drawPicture';

const JPEG_QUALITY = 0.8;

async function load(path: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = path;
  await image.decode();
  return image;
}

export async function measurePicture(path: string): Promise<Size> {
  const { naturalWidth, naturalHeight } = await load(path);
  return { width: naturalWidth, height: naturalHeight };
}

/** Uses a canvas: in a browser, the module for phones processes each pixel in JavaScript, which takes seconds. */
export async function drawPicture(path: string, area: Area, size: Size): Promise<Picture> {
  const canvas = Object.assign(document.createElement('canvas'), size);
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('The browser draws no pictures');
  // JPEG has no transparency: transparent parts would become black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, size.width, size.height);
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(await load(path), area.x, area.y, area.width, area.height, 0, 0, size.width, size.height);
  const address = canvas.toDataURL('image/jpeg', JPEG_QUALITY);
  return { path: address, data: address.slice(address.indexOf(',') + 1), ...size };
}

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

export type PictureType = 'png' | 'jpg';

/** Loaded with the first picture: most tests never ask for one. */
async function load() {
  const sharp: typeof import('sharp').default = require('sharp');
  const fontfile = join(__dirname, '../../node_modules/@expo-google-fonts/cairo/700Bold/Cairo_700Bold.ttf');
  // Writing a first text makes the font known to the SVG renderer as well.
  await sharp({ text: { text: 'a', font: 'Cairo', fontfile } })
    .png()
    .toBuffer();
  return sharp;
}

let loaded: ReturnType<typeof load> | undefined;
const sharpOnce = () => {
  loaded ??= load();
  return loaded;
};

const photos = new Map<string, Promise<string>>();

/** The renderer of drawings knows no WebP. */
async function readPhoto(path: string): Promise<string> {
  const sharp = await sharpOnce();
  const file = await readFile(join(__dirname, '../..', path));
  return `data:image/png;base64,${(await sharp(file).png().toBuffer()).toString('base64')}`;
}

/** A drawing with the pictures that it names. */
export async function withPhotos(svg: string): Promise<string> {
  const paths = new Set([...svg.matchAll(/href="file:([^"]+)"/g)].map(([, path]) => path));
  for (const path of paths) if (!photos.has(path)) photos.set(path, readPhoto(path));
  const found = new Map<string, string>();
  for (const path of paths) found.set(path, (await photos.get(path)) ?? '');
  return svg.replace(/href="file:([^"]+)"/g, (_, path) => `href="${found.get(path)}"`);
}

/** Phones show no SVG where they expect a photo. */
export async function rasterise(svg: string, type: PictureType): Promise<Buffer> {
  const sharp = await sharpOnce();
  const image = sharp(Buffer.from(await withPhotos(svg)), { unlimited: true });
  return type === 'png'
    ? image.png({ palette: true, quality: 92 }).toBuffer()
    : image.flatten({ background: '#fff' }).jpeg({ quality: 82 }).toBuffer();
}

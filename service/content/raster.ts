import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

export type PictureType = 'png' | 'jpg';

/** Loads sharp only for the first picture, because most tests need none. */
async function load() {
  const sharp: typeof import('sharp').default = require('sharp');
  const fontfile = join(__dirname, '../../node_modules/@expo-google-fonts/cairo/700Bold/Cairo_700Bold.ttf');
  // Rendering a text with the font file registers the font, also for SVGs.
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

/** As PNG, because the SVG renderer can't read WebP. */
async function readPhoto(path: string): Promise<string> {
  const sharp = await sharpOnce();
  const file = await readFile(join(__dirname, '../..', path));
  return `data:image/png;base64,${(await sharp(file).png().toBuffer()).toString('base64')}`;
}

/** Embeds the picture files that an SVG names, see `photo`. */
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

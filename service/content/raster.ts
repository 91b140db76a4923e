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

/** Phones show no SVG where they expect a photo. */
export async function rasterise(svg: string, type: PictureType): Promise<Buffer> {
  loaded ??= load();
  const image = (await loaded)(Buffer.from(svg));
  return type === 'png'
    ? image.png({ palette: true, quality: 92 }).toBuffer()
    : image.flatten({ background: '#fff' }).jpeg({ quality: 82 }).toBuffer();
}

/** Writes the app's icons, start picture and favicon: `npx tsx tools/pictures/makeAppIcons.ts`. */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { brand } from '../drawing/brand';
import { type Art, box, ground, mark, square, svgOf } from './kit';

const TARGET = join(__dirname, '../../assets/app');
const GROUND = ['#ff8a3c', brand.orange];

/** By their path from `TARGET`. */
const pictures: Record<string, [art: Art, size: number]> = {
  icon: [square(100, ground(100, 100, GROUND), mark(50, 50, 62)), 1024],
  // Android cuts its icons to many shapes: only the middle two thirds are safe.
  adaptiveIcon: [square(100, mark(50, 50, 42)), 1024],
  splash: [square(100, mark(50, 50, 84)), 576],
  notification: [square(100, mark(50, 50, 92)), 96],
  '../../public/favicon': [square(100, box(0, 0, 100, 100, brand.orange, 22), mark(50, 50, 74)), 96],
};

async function main() {
  mkdirSync(TARGET, { recursive: true });
  for (const [name, [art, size]] of Object.entries(pictures)) {
    const image = sharp(Buffer.from(svgOf(art, size / 100)));
    // The App Store refuses icons with transparency.
    if (name === 'icon') image.flatten();
    await image.png({ compressionLevel: 9, palette: name !== 'icon' }).toFile(join(TARGET, `${name}.png`));
  }
}

void main();

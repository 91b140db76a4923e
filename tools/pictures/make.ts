/**
 * Draws the app's pictures into assets/images and writes the map of their keys.
 * `npx tsx tools/pictures/make.ts [part of a name ...]`; look at them with sheet.ts.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { withPhotos } from '../../service/content/raster';
import { arts } from './all';
import { type Art, svgOf } from './kit';
import { FIRST, mapOfPictures } from './map';

const ROOT = join(__dirname, '../..');
const IMAGES = join(ROOT, 'assets/images');

/**
 * Pixels per unit. Phones have two or three, and for large pictures two are enough. File names don't tell the scale
 * ("@3x"), because the release build for browsers would then ask for files that don't exist. So code that shows a
 * picture has to set its size.
 */
const scaleOf = ({ width, height }: Art) => (width * height > 60_000 ? 2 : 3);

async function main() {
  const parts = process.argv.slice(2);
  if (!parts.length) rmSync(IMAGES, { recursive: true, force: true });
  let total = 0;
  for (const [name, art] of Object.entries(arts)) {
    if (parts.length && !parts.some((part) => name.includes(part))) continue;
    const scale = scaleOf(art);
    const isFirst = name.endsWith(`/${FIRST}`);
    const file = isFirst ? join(ROOT, 'public', `${FIRST}.webp`) : join(IMAGES, `${name}.webp`);
    mkdirSync(join(file, '..'), { recursive: true });
    // A browser's first visit waits for this one: a third less to load, and no difference to the eye.
    const quality = isFirst ? 75 : 84;
    const { size } = await sharp(Buffer.from(await withPhotos(svgOf(art, scale))), { unlimited: true })
      .webp({ quality, alphaQuality: 90, effort: 6, smartSubsample: true })
      .toFile(file);
    total += size;
  }
  console.log(`${Math.round(total / 1024)} KB`);
  const map = join(ROOT, 'src/ui/assets/IMAGES.ts');
  writeFileSync(map, mapOfPictures());
  execFileSync(join(ROOT, 'node_modules/.bin/biome'), ['check', '--write', map], { stdio: 'inherit' });
}

void main();

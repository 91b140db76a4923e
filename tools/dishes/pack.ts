/** Copies the rendered pictures of dishes to the content host: `npx tsx tools/dishes/pack.ts FOLDER`. */
import { mkdirSync, readdirSync } from 'node:fs';
import { join, parse } from 'node:path';
import sharp from 'sharp';

const TARGET = join(__dirname, '../../service/content/media/dishes');

async function main([folder]: string[]) {
  mkdirSync(TARGET, { recursive: true });
  for (const file of readdirSync(folder).filter((name) => name.endsWith('.png')))
    await sharp(join(folder, file))
      // Removes the noise of the render, but no edges.
      .median(3)
      .modulate({ saturation: 1.08 })
      .webp({ quality: 84, effort: 6, smartSubsample: true })
      .toFile(join(TARGET, `${parse(file).name}.webp`));
}

void main(process.argv.slice(2));

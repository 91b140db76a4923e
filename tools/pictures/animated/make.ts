/** Writes the animated pictures and the splash animation: `npx tsx tools/pictures/animated/make.ts`. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { withPhotos } from '../../../service/content/raster';
import { svgOf } from '../kit';
import { splash } from './lottie';
import { animations } from './scenes';

const TARGET = join(__dirname, '../../../assets/animations');
const SCALE = 2;

async function main() {
  // With `recursive`, a folder that already exists is no error.
  mkdirSync(TARGET, { recursive: true });
  for (const [name, { time, frames, draw }] of Object.entries(animations)) {
    // The frames are drawn side by side, but `Promise.all` keeps their order. The share `i /
    // frames` stops short of 1: with 24 frames the last is 23/24, so the first frame isn't shown
    // twice when the animation repeats.
    const pictures = await Promise.all(
      Array.from({ length: frames }, async (_, i) =>
        sharp(Buffer.from(await withPhotos(svgOf(draw(i / frames), SCALE))), { unlimited: true })
          .png()
          .toBuffer(),
      ),
    );
    // Joins the frames into one picture that repeats for ever. The delay is in whole milliseconds:
    // 1.5 seconds over 24 frames is 62.5, rounded to 63.
    const { size } = await sharp(pictures, { join: { animated: true } })
      .webp({
        loop: 0,
        delay: Math.round((time * 1000) / frames),
        quality: 70,
        alphaQuality: 80,
        effort: 6,
        mixed: true,
      })
      .toFile(join(TARGET, `${name}.webp`));
    console.log(name, `${Math.round(size / 1024)} KB`);
  }
  writeFileSync(join(TARGET, 'splash.json'), `${JSON.stringify(splash)}\n`);
}

void main();

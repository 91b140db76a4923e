/**
 * `npx tsx tools/content/makeVideos.ts FRAMES [movement ...]` makes the exercise clips of the content host, and their
 * stills, for the named movements or for all; needs ffmpeg. FRAMES is a folder with frames of tools/figures, in a
 * folder for each person and movement, such as omar-squat.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { movementNames, TEACHERS } from '../../service/content/clips';
import { palette } from '../../service/content/drawing/palette';
import { cutOut } from '../figures/cutOut';
import { framesOf, pixelsOf } from '../figures/frames';
import movements from '../figures/movements.json';

const TARGET = join(__dirname, '../../service/content/media/videos');
/**
 * Width and height. The upright clips fill the screen, so their proportions are between those of short and tall phones.
 */
const SIZES = { '': [768, 432], _v: [432, 864] } as const;
/** Seconds. Players stutter when a shorter clip repeats. */
const SHORTEST = 2;

type Movement = { seconds: number; still?: number; fade?: number };

const GROUND = [1, 3, 5].map((at) => Number.parseInt(palette.studio.slice(at, at + 2), 16));

/**
 * Puts a frame in the middle of the canvas and crops its empty margin a little. In upright clips, too, everything stays
 * within the square in the middle, because lists only show that.
 */
async function laid(
  file: string,
  [width, height]: readonly [number, number],
  fade?: number,
): Promise<Buffer> {
  const frame = await sharp(file).metadata();
  const scale = 1.08 * Math.min(width / frame.width, Math.min(width * 1.07, height) / frame.height);
  const [wide, high] = [Math.round(frame.width * scale), Math.round(frame.height * scale)];
  const person = await pixelsOf(file, wide, high, fade);
  const canvas = Buffer.alloc(width * height * 3);
  for (let i = 0; i < canvas.length; i++) canvas[i] = GROUND[i % 3];
  const [left, top] = [(width - wide) >> 1, (height - high) >> 1];
  for (let y = Math.max(0, -top); y < Math.min(high, height - top); y++)
    for (let x = Math.max(0, -left); x < Math.min(wide, width - left); x++) {
      const from = (y * wide + x) * 4;
      const to = ((y + top) * width + x + left) * 3;
      const share = person[from + 3] / 255;
      for (let k = 0; k < 3; k++) canvas[to + k] += (person[from + k] - canvas[to + k]) * share;
    }
  return canvas;
}

async function makeVideo(folder: string, target: string, suffix: keyof typeof SIZES, movement: Movement) {
  const size = SIZES[suffix];
  const frames = await Promise.all(framesOf(folder).map((file) => laid(file, size, movement.fade)));
  const rounds = Math.ceil(SHORTEST / movement.seconds);
  const options = {
    f: 'rawvideo',
    pix_fmt: 'rgb24',
    s: size.join('x'),
    r: String(frames.length / movement.seconds),
    i: 'pipe:0',
    vf: 'scale=out_color_matrix=bt709',
    'c:v': 'libx264',
    preset: 'slow',
    tune: 'animation',
    crf: '34',
    'pix_fmt:v': 'yuv420p',
    colorspace: 'bt709',
    movflags: '+faststart',
    map_metadata: '-1',
    fflags: '+bitexact',
  };
  execFileSync(
    'ffmpeg',
    [
      '-y',
      '-loglevel',
      'error',
      ...Object.entries(options).flatMap(([name, value]) => [`-${name}`, value]),
      join(TARGET, `${target}${suffix}.mp4`),
    ],
    { input: Buffer.concat(Array.from({ length: rounds }, () => frames).flat()) },
  );
}

async function main() {
  const [source, ...wanted] = process.argv.slice(2);
  mkdirSync(TARGET, { recursive: true });
  for (const name of movementNames.filter((one) => !wanted.length || wanted.includes(one)))
    for (const gender of ['male', 'female'] as const) {
      const person = `${TEACHERS[gender]}-${name}`;
      const folder = join(source, person);
      if (!existsSync(folder)) {
        console.error(`There is no ${folder}`);
        continue;
      }
      const movement: Movement = movements[name];
      for (const suffix of ['', '_v'] as const)
        await makeVideo(folder, `${name}_${gender}`, suffix, movement);
      const frames = framesOf(folder);
      const still = frames[Math.round((movement.still ?? 0) * frames.length)];
      await cutOut(still, person, 480, movement.fade);
    }
}

void main();

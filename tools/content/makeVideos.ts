/**
 * Draws the exercise clips of the content host; needs ffmpeg.
 * `npx tsx tools/content/makeVideos.ts [movement ...]`: all of them without a name.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { type Gender, lookOf } from '../../service/content/drawing/figure';
import { type MovementName, movementNames, movements } from '../../service/content/drawing/movements';
import { drawScene } from '../../service/content/drawing/scene';
import { seedOf } from '../../service/content/drawing/seed';
import { picture } from '../../service/content/drawing/shapes';

const TARGET = join(__dirname, '../../service/content/media/videos');
const FRAMES_A_SECOND = 15;
const SHORTEST = 4;
const SIZES = { '': [640, 360], _v: [360, 640] } as const;

async function makeVideo(name: MovementName, gender: Gender, suffix: keyof typeof SIZES): Promise<void> {
  const movement = movements[name];
  const [width, height] = SIZES[suffix];
  const seed = seedOf(`${name}${gender}`);
  const frames = Math.round(movement.time * FRAMES_A_SECOND);
  const folder = mkdtempSync(join(tmpdir(), 'clip-'));
  for (let frame = 0; frame < frames; frame++) {
    const scene = drawScene({
      width,
      height,
      movement,
      look: lookOf(gender, seed),
      moment: frame / frames,
      seed,
    });
    const file = join(folder, `${String(frame).padStart(3, '0')}.png`);
    writeFileSync(
      file,
      await sharp(Buffer.from(picture(width, height, scene)))
        .png()
        .toBuffer(),
    );
  }
  const rounds = Math.ceil(SHORTEST / movement.time);
  execFileSync('ffmpeg', [
    ...['-y', '-loglevel', 'error', '-framerate', String(FRAMES_A_SECOND), '-i', join(folder, '%03d.png')],
    ...[
      '-vf',
      `loop=${rounds - 1}:${frames}`,
      '-c:v',
      'libx264',
      '-preset',
      'veryslow',
      '-tune',
      'animation',
    ],
    ...[
      '-crf',
      '31',
      '-pix_fmt',
      'yuv420p',
      '-movflags',
      '+faststart',
      '-map_metadata',
      '-1',
      '-fflags',
      '+bitexact',
    ],
    join(TARGET, `${name}_${gender}${suffix}.mp4`),
  ]);
  rmSync(folder, { recursive: true });
}

async function main() {
  mkdirSync(TARGET, { recursive: true });
  const wanted = process.argv.slice(2);
  for (const name of movementNames.filter((one) => !wanted.length || wanted.includes(one)))
    for (const gender of ['male', 'female'] as const)
      for (const suffix of ['', '_v'] as const) await makeVideo(name, gender, suffix);
}

void main();

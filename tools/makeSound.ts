/** Makes the only sound that is part of the app itself, for new messages; needs ffmpeg. `npx tsx tools/makeSound.ts` */
import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { toWav } from '../service/content/sounds/synth';

const TARGET = join(__dirname, '../assets/sounds/plucky.mp3');

const pluck = [
  { at: 0, pitch: 19, length: 0.3, volume: 0.55 },
  { at: 0.09, pitch: 26, length: 0.45, volume: 0.6 },
  { at: 0.09, pitch: 31, length: 0.4, volume: 0.2 },
];

execFileSync(
  'ffmpeg',
  [
    ...['-y', '-loglevel', 'error', '-i', 'pipe:0', '-codec:a', 'libmp3lame', '-b:a', '48k'],
    ...['-map_metadata', '-1', '-fflags', '+bitexact', TARGET],
  ],
  { input: toWav(pluck) },
);

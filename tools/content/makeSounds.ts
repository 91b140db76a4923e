/** Synthesises the MP3 sounds of the content host; needs ffmpeg: `npx tsx tools/content/makeSounds.ts`. */
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Note, toWav } from '../../service/content/sounds/synth';
import { COACH_VOICES, type CoachVoice, coachTune, NAMED_SOUNDS } from '../../service/content/sounds/tunes';

const TARGET = join(__dirname, '../../service/content/media/sounds');

const write = (name: string, notes: readonly Note[]) =>
  execFileSync(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error', '-i', 'pipe:0', '-c:a', 'libmp3lame', '-b:a', '40k'],
      ...['-map_metadata', '-1', '-fflags', '+bitexact', join(TARGET, `${name}.mp3`)],
    ],
    { input: toWav(notes) },
  );

mkdirSync(TARGET, { recursive: true });
for (const [name, notes] of Object.entries(NAMED_SOUNDS)) write(name, notes);
for (const voice of Object.keys(COACH_VOICES) as CoachVoice[])
  for (const recording of [0, 1, 2])
    write(`rest-${voice.replace('/', '-')}-${recording}`, coachTune(voice, 'rest', recording));

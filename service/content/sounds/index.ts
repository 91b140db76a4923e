/*
 * Delivers sounds as bytes from two sources: MP3 files on disk for the named sounds and the
 * coach's rests, and WAV files synthesised on each call for the coach's other moments. The format
 * thus depends on the moment.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { toWav } from './synth';
import { type CoachMoment, type CoachVoice, coachTune } from './tunes';

/** How many recordings there are of each moment. */
const RECORDINGS: Record<CoachVoice, Record<CoachMoment, number>> = {
  male: { warmup_1: 7, main_1: 15, main_4: 8, main_last: 15, cool_1: 5, rest: 6 },
  'female/egyptian': { warmup_1: 25, main_1: 25, main_4: 16, main_last: 19, cool_1: 13, rest: 21 },
  'female/khaligy': { warmup_1: 28, main_1: 24, main_4: 32, main_last: 25, cool_1: 16, rest: 30 },
};

const readSound = (name: string) => readFile(join(__dirname, '../media/sounds', `${name}.mp3`));

/**
 * Belongs before `namedSound`, whose promise rejects if no file has the name.
 */
export const isNamedSound = (name: string) => ['end', 'delete', 'notification', 'Celebration'].includes(name);
export const namedSound = readSound;

/** A recording of the audio coach; undefined if there is none with this number. */
export function coachSound(
  voice: CoachVoice,
  moment: CoachMoment,
  recording: number,
): Promise<Buffer> | undefined {
  // A gap inside the range: 15 and 17 exist, 16 doesn't.
  const isMissing = voice === 'female/khaligy' && moment === 'main_4' && recording === 16;
  if (recording < 1 || recording > RECORDINGS[voice][moment] || isMissing) return undefined;
  // Three files per voice serve all rests: recording 30 of "female/khaligy" reads
  // "rest-female-khaligy-0". The slash is replaced because it would otherwise name a folder.
  return moment === 'rest'
    ? readSound(`rest-${voice.replace('/', '-')}-${recording % 3}`)
    : Promise.resolve(toWav(coachTune(voice, moment, recording)));
}

/*
 * Answers a path of the content host with bytes and their type. `findMedia` splits off the
 * extension, `find` passes the request to pictures, drawings, clips or sounds, and the promise is
 * remembered so that the same path is not made twice.
 */
import { clipOf, readClip } from './clips';
import { drawPicture } from './pictures';
import { rasterise } from './raster';
import { coachSound, isNamedSound, namedSound } from './sounds';
import type { CoachMoment, CoachVoice } from './sounds/tunes';

export interface Media {
  type: string;
  bytes: Buffer;
}

function findSound(path: string): Promise<Buffer> | undefined {
  const [, named] = /^sounds\/(\w+)\.mp3$/.exec(path) ?? [];
  if (named) return isNamedSound(named) ? namedSound(named) : undefined;
  const [, male, female, moment, plain, bracketed, extension] =
    /^audiocoaching\/(?:(male)|(female\/(?:egyptian|khaligy)))\/(warmup_1|main_1|main_4|main_last|cool_1|rest)\/(?:(\d+)|a \((\d+)\))\.(wav|mp3)$/.exec(
      path,
    ) ?? [];
  // The two voices number their files differently: "male/rest/3.mp3", but "female/khaligy/rest/a
  // (3).mp3". The wrong form for a voice leaves the number undefined.
  const number = male ? plain : bracketed;
  // Rest sounds must be mp3 and those of the other moments wav; any other mix counts as not found.
  if (!number || (moment === 'rest') !== (extension === 'mp3')) return undefined;
  return coachSound((male ?? female) as CoachVoice, moment as CoachMoment, Number(number));
}

function findPicture(name: string, type: 'png' | 'jpg'): Promise<Buffer> | undefined {
  // A thumbnail is the same picture at the same size.
  const svg = drawPicture(name.replace(/_thumb$/, ''));
  return svg === undefined ? undefined : rasterise(svg, type);
}

/** Small signs are delivered as SVG. */
function findDrawing(name: string): Promise<Buffer> | undefined {
  const svg = drawPicture(name);
  return svg === undefined ? undefined : Promise.resolve(Buffer.from(svg));
}

const TYPES: Record<string, string> = {
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  mp4: 'video/mp4',
  mp3: 'audio/mpeg',
  wav: 'audio/wav',
};

function find(path: string, name: string, extension: string): Promise<Buffer> | undefined {
  if (extension === 'png' || extension === 'jpg') return findPicture(name, extension);
  if (extension === 'svg') return findDrawing(name);
  if (extension !== 'mp4') return findSound(path);
  const clip = clipOf(name);
  return clip && readClip(clip);
}

/**
 * Keeps promises rather than bytes, so that requests arriving while a file is still being made
 * wait for the same work.
 */
const known = new Map<string, Promise<Buffer>>();

/** The file at a path of the content host; undefined if there is none. */
export async function findMedia(path: string): Promise<Media | undefined> {
  const [, name, ending] = /^(.+)\.(\w+)$/.exec(path) ?? [];
  const extension = ending?.toLowerCase().replace('jpeg', 'jpg');
  // Also ends paths without an extension, for which `extension` is undefined.
  if (!TYPES[extension]) return undefined;
  const found = known.get(path) ?? find(path, name, extension);
  if (!found) return undefined;
  known.set(path, found);
  try {
    return { type: TYPES[extension], bytes: await found };
  } catch (failure) {
    // Forgets the failed promise; otherwise every later request for this path would fail with the
    // same error.
    known.delete(path);
    throw failure;
  }
}

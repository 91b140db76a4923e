import { keeper } from '../app';
import type { Media } from './media';

const uploadsOf = keeper('uploads', (_: object) => new Map<string, Media>());

const SIGNATURES: readonly (readonly [start: string, type: string])[] = [
  ['ffd8ff', 'image/jpeg'],
  ['89504e47', 'image/png'],
];

/** The picture that an app sent as base64 text, with or without "data:...,"; nothing if it is none. */
function readPicture(text: string): Media | undefined {
  // A form that left the "+" of base64 as it was has turned it into a blank.
  const bytes = Buffer.from(text.replace(/^data:[^,]*,/, '').replaceAll(' ', '+'), 'base64');
  const start = bytes.toString('hex', 0, 4);
  const type = SIGNATURES.find(([signature]) => start.startsWith(signature))?.[1];
  return type ? { type, bytes } : undefined;
}

/** Keeps a picture under a new path of the folder and returns the path. */
export function storePicture(world: object, folder: string, text: unknown): string | undefined {
  const picture = typeof text === 'string' ? readPicture(text) : undefined;
  if (!picture) return undefined;
  const uploads = uploadsOf(world);
  const path = `${folder}-${uploads.size + 1}.${picture.type === 'image/png' ? 'png' : 'jpg'}`;
  uploads.set(path, picture);
  return path;
}

export const findUpload = (world: object, path: string): Media | undefined => uploadsOf(world).get(path);

import { keeper } from '../app';
import type { Media } from './media';

const uploadsOf = keeper('uploads', (_: object) => new Map<string, Media>());

const SIGNATURES: readonly (readonly [start: string, type: string])[] = [
  ['ffd8ff', 'image/jpeg'],
  ['89504e47', 'image/png'],
];

/** Decodes a picture sent as base64 text, with or without "data:...,". Undefined if it is no picture. */
function readPicture(text: string): Media | undefined {
  // If the app doesn't escape the "+" in a form, it arrives as a blank.
  const bytes = Buffer.from(text.replace(/^data:[^,]*,/, '').replaceAll(' ', '+'), 'base64');
  const start = bytes.toString('hex', 0, 4);
  const type = SIGNATURES.find(([signature]) => start.startsWith(signature))?.[1];
  return type ? { type, bytes } : undefined;
}

/**
 * Stores a picture sent as base64 text. Returns its new path, which begins with `folder`, or undefined if it is no
 * picture.
 */
export function storePicture(world: object, folder: string, text: unknown): string | undefined {
  const picture = typeof text === 'string' ? readPicture(text) : undefined;
  if (!picture) return undefined;
  const uploads = uploadsOf(world);
  const path = `${folder}-${uploads.size + 1}.${picture.type === 'image/png' ? 'png' : 'jpg'}`;
  uploads.set(path, picture);
  return path;
}

export const findUpload = (world: object, path: string): Media | undefined => uploadsOf(world).get(path);

import { device } from '../platform/device';
import { keyValueStore } from '../platform/keyValueStore';

/** An Android phone can't read an entry of more than 2 MB back, and a character takes up to 3 bytes. */
const LONGEST = device.platform === 'android' && !device.isBrowser ? 500_000 : Number.POSITIVE_INFINITY;

const partKey = (key: string, part: number) => (part ? `${key}.${part}` : key);

/** A full part, which may be one character short, is always followed by another. */
const isFull = (part: string, longest: number) => part.length >= longest - 1;

const isHighSurrogate = (code: number) => code >= 0xd800 && code < 0xdc00;

function cut(text: string, longest: number): string[] {
  const parts: string[] = [];
  let start = 0;
  do {
    let end = start + longest;
    // Half an emoji doesn't survive the way to the disk.
    if (isHighSurrogate(text.charCodeAt(end - 1))) end--;
    parts.push(text.slice(start, end));
    start = end;
  } while (isFull(parts[parts.length - 1], longest));
  return parts;
}

/** Stores a text of any length, a long one in several entries. */
export function setLongText(key: string, text: string, longest = LONGEST): Promise<void> {
  const parts = cut(text, longest);
  if (parts.length === 1) return keyValueStore.set(key, text);
  return keyValueStore.multiSet(parts.map((part, index) => [partKey(key, index), part]));
}

export async function getLongText(key: string, longest = LONGEST): Promise<string | null> {
  let part = await keyValueStore.get(key);
  if (part === null) return null;
  let text = part;
  for (let index = 1; part && isFull(part, longest); index++) {
    part = await keyValueStore.get(partKey(key, index));
    text += part ?? '';
  }
  return text;
}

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

/** Not quite empty: then a store may say that there is no entry, and it would stay. */
const EMPTIED = ' ';

/** The entries that a longer text has left. */
async function partsFrom(key: string, first: number): Promise<string[]> {
  const found: string[] = [];
  for (let part = first; (await keyValueStore.get(partKey(key, part))) !== null; part++)
    found.push(partKey(key, part));
  return found;
}

/** Entries that surely are alone: a slow phone needs as long for a look as for a write. */
const alone = new Set<string>();

/** Stores a text of any length, a long one in several entries. Nothing is left of a longer one before it. */
export async function setLongText(key: string, text: string, longest = LONGEST): Promise<void> {
  const parts = cut(text, longest);
  if (parts.length > 1) alone.delete(key);
  const left = Number.isFinite(longest) && !alone.has(key) ? await partsFrom(key, parts.length) : [];
  if (parts.length + left.length === 1) {
    alone.add(key);
    return keyValueStore.set(key, text);
  }
  // Emptied in the same write: the app may end before they are removed.
  await keyValueStore.multiSet([
    ...parts.map((part, index): [string, string] => [partKey(key, index), part]),
    ...left.map((name): [string, string] => [name, EMPTIED]),
  ]);
  // The last one first: a gap would hide those behind it.
  for (const name of left.reverse()) await keyValueStore.remove(name);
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

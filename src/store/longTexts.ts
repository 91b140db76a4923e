import { device } from '../platform/device';
import { keyValueStore } from '../platform/keyValueStore';

/** Characters per entry. Android can't read back entries of more than 2 MB, and a character takes up to 3 bytes. */
const LONGEST = device.platform === 'android' && !device.isBrowser ? 500_000 : Number.POSITIVE_INFINITY;

const partKey = (key: string, part: number) => (part ? `${key}.${part}` : key);

/** A full part is always followed by another one. It may be one character short, see `cut`. */
const isFull = (part: string, longest: number) => part.length >= longest - 1;

const isHighSurrogate = (code: number) => code >= 0xd800 && code < 0xdc00;

function cut(text: string, longest: number): string[] {
  const parts: string[] = [];
  let start = 0;
  do {
    let end = start + longest;
    // Don't cut an emoji in half: that wouldn't survive being written to disk.
    if (isHighSurrogate(text.charCodeAt(end - 1))) end--;
    parts.push(text.slice(start, end));
    start = end;
  } while (isFull(parts[parts.length - 1], longest));
  return parts;
}

/** A space, because a store may report an empty entry as missing, and it would never be removed. */
const EMPTIED = ' ';

/** The number of entries that each text takes, by key, if this run of the app has read or written the text. */
const counts = new Map<string, number>();

/** How many entries an earlier run of the app has left under the key. */
async function countStored(key: string): Promise<number> {
  let count = 1;
  while ((await keyValueStore.get(partKey(key, count))) !== null) count++;
  return count;
}

/** Stores a text of any length, in several entries if necessary, and removes what a longer one has left. */
export async function setLongText(key: string, text: string, longest = LONGEST): Promise<void> {
  const parts = cut(text, longest);
  const before = counts.get(key) ?? (Number.isFinite(longest) ? await countStored(key) : 1);
  const count = Math.max(parts.length, before);
  counts.set(key, count);
  if (count === 1) return keyValueStore.set(key, text);
  // Superfluous entries are emptied in the same write, because the app may end before they are removed.
  await keyValueStore.multiSet(
    Array.from({ length: count }, (_, part) => [partKey(key, part), parts[part] ?? EMPTIED]),
  );
  // From the last one back, since `countStored` ends at a gap.
  for (let part = count - 1; part >= parts.length; part--) await keyValueStore.remove(partKey(key, part));
  counts.set(key, parts.length);
}

export async function getLongText(key: string, longest = LONGEST): Promise<string | null> {
  let part = await keyValueStore.get(key);
  if (part === null) return null;
  let text = part;
  let count = 1;
  for (; part && isFull(part, longest); count++) {
    part = await keyValueStore.get(partKey(key, count));
    text += part ?? '';
  }
  counts.set(key, count);
  return text;
}

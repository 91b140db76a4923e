import type { KeyValueStore } from './keyValueStore.types';
import { largeTexts } from './largeTexts.web';

/**
 * Characters. Longer texts go into the database, since the first read of `localStorage` blocks the page until all of it
 * is loaded: 40 ms for 300,000 characters on a fast machine.
 */
const LONGEST = 50_000;
/** Stored in place of a text that is in the database. */
const ELSEWHERE = '';

async function get(key: string): Promise<string | null> {
  const text = localStorage.getItem(key);
  return text === ELSEWHERE ? ((await largeTexts.get(key)) ?? null) : text;
}

async function set(key: string, text: string): Promise<void> {
  if (text.length > LONGEST) {
    const isTaken = await largeTexts.set(key, text).then(
      () => true,
      // Some browsers have no database in private mode.
      () => false,
    );
    if (isTaken) return localStorage.setItem(key, ELSEWHERE);
  }
  const wasElsewhere = localStorage.getItem(key) === ELSEWHERE;
  localStorage.setItem(key, text);
  if (wasElsewhere) await largeTexts.remove(key);
}

/** If the browser's storage is switched off or full, calls reject. They never throw. */
export const keyValueStore: KeyValueStore = {
  get,
  set,
  remove: async (key) => {
    const wasElsewhere = localStorage.getItem(key) === ELSEWHERE;
    localStorage.removeItem(key);
    if (wasElsewhere) await largeTexts.remove(key);
  },
  keys: async () => Object.keys(localStorage),
  multiGet: (keys) =>
    Promise.all(keys.map(async (key): Promise<[string, string | null]> => [key, await get(key)])),
  multiSet: async (pairs) => {
    for (const [key, text] of pairs) await set(key, text);
  },
};

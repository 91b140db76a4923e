import type { KeyValueStore } from './keyValueStore.types';
import { largeTexts } from './largeTexts.web';

/**
 * The page stands still for `localStorage`, at the first look into it for all that lies there: 300,000 characters
 * take 40 ms of each start on a quick machine.
 */
const LONGEST = 50_000;
/** Stands in place of a text that lies in the database. */
const ELSEWHERE = '';

async function get(key: string): Promise<string | null> {
  const text = localStorage.getItem(key);
  return text === ELSEWHERE ? ((await largeTexts.get(key)) ?? null) : text;
}

async function set(key: string, text: string): Promise<void> {
  if (text.length > LONGEST) {
    const isTaken = await largeTexts.set(key, text).then(
      () => true,
      // Some browsers have no database for a private page.
      () => false,
    );
    if (isTaken) return localStorage.setItem(key, ELSEWHERE);
  }
  const wasElsewhere = localStorage.getItem(key) === ELSEWHERE;
  localStorage.setItem(key, text);
  if (wasElsewhere) await largeTexts.remove(key);
}

/** The browser's own storage; it may be switched off or full, which shows as a rejection, never as a throw. */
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

import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './keyValueStore.types';
import { timely } from './timely';

/** What waits to be written in one piece; null removes an entry. */
let held: Map<string, string | null> | undefined;
const works = new Set<Promise<unknown>>();
let writing: Promise<void> | undefined;

const set = (key: string, text: string) => timely(AsyncStorage.setItem(key, text));
const remove = (key: string) => timely(AsyncStorage.removeItem(key));

async function write(entries: [string, string | null][]): Promise<void> {
  const texts = entries.filter((entry): entry is [string, string] => entry[1] !== null);
  // A phone that is nearly full may have room for some.
  const one = () => Promise.all(texts.map(([key, text]) => set(key, text)));
  await timely(AsyncStorage.multiSet(texts)).catch(one);
  await Promise.all(entries.filter(([, text]) => text === null).map(([key]) => remove(key)));
}

/** Further presses join in until it sets out; what is written after that comes next. */
async function writeHeld(): Promise<void> {
  const failures: unknown[] = [];
  while (held) {
    while (works.size) await Promise.all(works);
    const entries = [...held];
    held = undefined;
    await write(entries).catch((reason) => failures.push(reason));
  }
  writing = undefined;
  if (failures.length) throw failures[0];
}

/** Text values that outlive the process. */
export const keyValueStore: KeyValueStore = {
  get: async (key) => held?.get(key) ?? (held?.has(key) ? null : timely(AsyncStorage.getItem(key))),
  set: async (key, text) => void (held ? held.set(key, text) : await set(key, text)),
  remove: async (key) => void (held ? held.set(key, null) : await remove(key)),
  async keys() {
    await keyValueStore.writing;
    return timely(AsyncStorage.getAllKeys());
  },
  async multiGet(keys) {
    await keyValueStore.writing;
    return [...(await timely(AsyncStorage.multiGet(keys)))];
  },
  async multiSet(pairs) {
    if (!held) return timely(AsyncStorage.multiSet(pairs));
    for (const [key, text] of pairs) held.set(key, text);
  },
  together(work) {
    held ??= new Map();
    const ended: Promise<unknown> = timely(work)
      .catch(() => undefined)
      .finally(() => works.delete(ended));
    works.add(ended);
    writing ??= writeHeld();
    return writing;
  },
  get writing() {
    return writing && timely(writing).catch(() => undefined);
  },
};

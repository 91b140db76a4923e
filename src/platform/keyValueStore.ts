import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './keyValueStore.types';
import { timely } from './timely';

/** Changes held back by `together`, to be written in one step. Null removes an entry. */
const due = new Map<string, string | null>();
/** Work passed to `together` that is still running and may add to `due`. */
const works = new Set<Promise<unknown>>();
/** While this runs, all changes go through `due`. Otherwise an older value from there could overwrite a newer one. */
let writing: Promise<string[]> | undefined;

type Entry = [key: string, text: string | null];

const set = (key: string, text: string) => timely(AsyncStorage.setItem(key, text));
const remove = (key: string) => timely(AsyncStorage.removeItem(key));
async function setAll(entries: Entry[]): Promise<void> {
  const texts = entries.filter((entry): entry is [string, string] => entry[1] !== null);
  // `AsyncStorage` doesn't take an empty list.
  if (texts.length) await timely(AsyncStorage.multiSet(texts));
}

/** The parts of a long text, such as "program" and "program.1", have the same name. */
const nameOf = ([key]: Entry) => key.split('.')[0];

/** Resolves with the keys that couldn't be written. */
async function write(entries: Entry[]): Promise<string[]> {
  const isTaken = await setAll(entries).then(
    () => true,
    () => false,
  );
  const refused: string[] = [];
  const writeText = async (parts: Entry[]) => {
    // A phone that is nearly full may have room for some texts.
    if (!isTaken) await setAll(parts);
    for (const [key, text] of parts) if (text === null) await remove(key);
  };
  const texts = [...new Set(entries.map(nameOf))].map((name) =>
    entries.filter((entry) => nameOf(entry) === name),
  );
  await Promise.all(
    texts.map((parts) => writeText(parts).catch(() => refused.push(...parts.map(([key]) => key)))),
  );
  return refused;
}

/**
 * Waits until all work passed to `together` has ended, then writes. What is changed during the write is written after
 * it.
 */
async function writeDue(): Promise<string[]> {
  const refused: string[] = [];
  while (works.size || due.size) {
    while (works.size) await Promise.all(works);
    const entries = [...due];
    refused.push(...(await write(entries)));
    for (const [key, text] of entries) if (due.get(key) === text) due.delete(key);
  }
  writing = undefined;
  return refused;
}

/** Text values that outlive the process. */
export const keyValueStore: KeyValueStore = {
  async get(key) {
    const text = due.get(key);
    return text === undefined ? timely(AsyncStorage.getItem(key)) : text;
  },
  set: async (key, text) => (writing ? void due.set(key, text) : set(key, text)),
  remove: async (key) => (writing ? void due.set(key, null) : remove(key)),
  async keys() {
    await keyValueStore.writing;
    return timely(AsyncStorage.getAllKeys());
  },
  async multiGet(keys) {
    await keyValueStore.writing;
    return [...(await timely(AsyncStorage.multiGet(keys)))];
  },
  async multiSet(pairs) {
    if (!writing) return timely(AsyncStorage.multiSet(pairs));
    for (const [key, text] of pairs) due.set(key, text);
  },
  together(work) {
    const ended: Promise<unknown> = timely(work)
      .catch(() => undefined)
      .finally(() => works.delete(ended));
    works.add(ended);
    writing ??= writeDue();
    return writing;
  },
  get writing() {
    return writing && timely(writing).catch(() => undefined);
  },
};

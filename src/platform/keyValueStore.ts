import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './keyValueStore.types';
import { timely } from './timely';

/** Texts by their names; null removes an entry. */
type Texts = Map<string, string | null>;
/** What waits to be written in one piece, and what is just being written. */
let held: Texts | undefined;
let underWay: Texts | undefined;
const works = new Set<Promise<unknown>>();
/** As long as there is either, everything goes this way: nothing older may come after it. */
let writing: Promise<string[]> | undefined;

const set = (key: string, text: string) => timely(AsyncStorage.setItem(key, text));
const remove = (key: string) => timely(AsyncStorage.removeItem(key));

function hold(key: string, text: string | null): void {
  held ??= new Map();
  held.set(key, text);
}

/** What the phone is about to hold; undefined where only it can tell. */
const expected = (key: string) => (held?.has(key) ? held.get(key) : underWay?.get(key));

/** Ends with the names that the phone hasn't taken. */
async function write(entries: [string, string | null][]): Promise<string[]> {
  const texts = entries.filter((entry): entry is [string, string] => entry[1] !== null);
  const isTaken = await timely(AsyncStorage.multiSet(texts)).then(
    () => true,
    () => !texts.length,
  );
  const refused: string[] = [];
  const writeOne = async ([key, text]: [string, string | null]) => {
    if (text === null) await remove(key);
    // A phone that is nearly full may have room for some.
    else if (!isTaken) await set(key, text);
  };
  await Promise.all(entries.map((entry) => writeOne(entry).catch(() => refused.push(entry[0]))));
  return refused;
}

/** Further presses join in until it sets out; what is written after that comes next. */
async function writeHeld(): Promise<string[]> {
  const refused: string[] = [];
  while (held) {
    while (works.size) await Promise.all(works);
    underWay = held;
    held = undefined;
    refused.push(...(await write([...underWay])));
    underWay = undefined;
  }
  writing = undefined;
  return refused;
}

/** Text values that outlive the process. */
export const keyValueStore: KeyValueStore = {
  async get(key) {
    const text = expected(key);
    return text === undefined ? timely(AsyncStorage.getItem(key)) : text;
  },
  set: async (key, text) => (writing ? hold(key, text) : set(key, text)),
  remove: async (key) => (writing ? hold(key, null) : remove(key)),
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
    for (const [key, text] of pairs) hold(key, text);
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

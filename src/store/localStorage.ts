import { keyValueStore } from '../platform/keyValueStore';

/** Stores the JSON text of a value; null clears it. */
export const setDataToLocalStorage = (key: string, value: unknown): Promise<void> =>
  // Nothing has no JSON text: it clears as null does.
  keyValueStore.set(key, JSON.stringify(value ?? null));

/** The stored value, or null. Rejects when the stored text is not JSON. */
export async function getDataFromLocalStorage<Value = unknown>(key: string): Promise<Value | null> {
  const text = await keyValueStore.get(key);
  return text === null ? null : JSON.parse(text);
}

/** Whether it worked; never rejects. */
export const removeDataFromLocalStorage = (key: string): Promise<boolean> =>
  keyValueStore.remove(key).then(
    () => true,
    () => false,
  );

/** Says whose deletion isn't over; the first screen looks here before it loads what ends it. */
export const ASKED_DELETION = '@ASKED_DELETION';

/** The key of a value that belongs to one user of this device. It goes with that one's account. */
export const userKey = (name: string, userId: string | number = ''): string => `${name}@${userId}`;

/** The names of all values that belong to the user. */
export const keysOfUser = async (userId: string | number): Promise<string[]> =>
  (await keyValueStore.keys()).filter((key) => key.endsWith(userKey('', userId)));

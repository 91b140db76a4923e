import { keyValueStore } from '../platform/keyValueStore';

/** Stores the value as JSON. Null and undefined clear it. */
export const setDataToLocalStorage = (key: string, value: unknown): Promise<void> =>
  keyValueStore.set(key, JSON.stringify(value ?? null));

/** Null when there is none. Rejects when the stored text isn't JSON. */
export async function getDataFromLocalStorage<Value = unknown>(key: string): Promise<Value | null> {
  const text = await keyValueStore.get(key);
  return text === null ? null : JSON.parse(text);
}

/** Resolves whether it worked; never rejects. */
export const removeDataFromLocalStorage = (key: string): Promise<boolean> =>
  keyValueStore.remove(key).then(
    () => true,
    () => false,
  );

/**
 * Names the account whose deletion isn't finished. The first screen reads it before it loads the code that finishes the
 * deletion.
 */
export const ASKED_DELETION = '@ASKED_DELETION';

/** The storage key of a value that belongs to one user. Such values are deleted with the account. */
export const userKey = (name: string, userId: string | number = ''): string => `${name}@${userId}`;

export const keysOfUser = async (userId: string | number): Promise<string[]> =>
  (await keyValueStore.keys()).filter((key) => key.endsWith(userKey('', userId)));

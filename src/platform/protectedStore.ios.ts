import * as SecureStore from 'expo-secure-store';
import type { ProtectedStore } from './protectedStore.types';
import { timely } from './timely';

// Readable while the phone is locked, since a push may start the app then. Not copied to another phone by a backup.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * Entries have new names: earlier versions stored theirs with access for backups, and the keychain can't change that.
 */
const ownName = (key: string) => `${key}.thisDevice`;

const read = (name: string) => timely(SecureStore.getItemAsync(name));
const remove = (name: string) => timely(SecureStore.deleteItemAsync(name));

async function set(key: string, text: string): Promise<void> {
  await timely(SecureStore.setItemAsync(ownName(key), text, options));
  await remove(key);
}

export const protectedStore: ProtectedStore = {
  async get(key) {
    const [own, older] = await Promise.all([read(ownName(key)), read(key)]);
    const text = own ?? older;
    // If this fails, the old entry is still there, and the next start tries again.
    if (text !== null && older !== null) await set(key, text).catch(() => undefined);
    return text;
  },
  set,
  // The older entry goes first: if only that were left, it would be read again.
  remove: async (key) => {
    await remove(key);
    await remove(ownName(key));
  },
};

import * as SecureStore from 'expo-secure-store';
import type { ProtectedStore } from './protectedStore.types';
import { timely } from './timely';

// A push may start the app while the phone is locked; no backup takes it to another phone.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The keychain never changes who may read an entry: earlier versions have stored theirs for backups, too. */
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
    // A phone that can't do it now has its entry still, and the next start tries again.
    if (text !== null && older !== null) await set(key, text).catch(() => undefined);
    return text;
  },
  set,
  // The older one first: alone it would count again.
  remove: async (key) => {
    await remove(key);
    await remove(ownName(key));
  },
};

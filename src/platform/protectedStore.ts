import * as SecureStore from 'expo-secure-store';
import type { ProtectedStore } from './protectedStore.types';
import { timely } from './timely';

// A push may start the app while the phone is locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The phone's keychain or keystore, for what must not lie in the plain key-value store. */
export const protectedStore: ProtectedStore = {
  get: (key) => timely(SecureStore.getItemAsync(key)),
  set: (key, text) => timely(SecureStore.setItemAsync(key, text, options)),
  remove: (key) => timely(SecureStore.deleteItemAsync(key)),
};

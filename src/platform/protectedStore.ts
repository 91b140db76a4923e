import * as SecureStore from 'expo-secure-store';
import type { ProtectedStore } from './protectedStore.types';
import { timely } from './timely';

/** The phone's keystore, for secrets that must not be in the plain key-value store. */
export const protectedStore: ProtectedStore = {
  get: (key) => timely(SecureStore.getItemAsync(key)),
  set: (key, text) => timely(SecureStore.setItemAsync(key, text)),
  remove: (key) => timely(SecureStore.deleteItemAsync(key)),
};

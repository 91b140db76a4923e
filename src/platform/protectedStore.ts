import * as SecureStore from 'expo-secure-store';
import type { ProtectedStore } from './protectedStore.types';

/** The phone's keychain or keystore, for what must not lie in the plain key-value store. */
export const protectedStore: ProtectedStore = {
  get: (key) => SecureStore.getItemAsync(key),
  set: (key, text) => SecureStore.setItemAsync(key, text),
  remove: (key) => SecureStore.deleteItemAsync(key),
};

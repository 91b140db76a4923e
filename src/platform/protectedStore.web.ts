import { keyValueStore } from './keyValueStore';
import type { ProtectedStore } from './protectedStore.types';

/** Browsers have no protected storage for pages. The normal one is used, which only this site can read. */
const named = (key: string) => `protected.${key}`;

export const protectedStore: ProtectedStore = {
  get: (key) => keyValueStore.get(named(key)),
  set: (key, text) => keyValueStore.set(named(key), text),
  remove: (key) => keyValueStore.remove(named(key)),
};

import { keyValueStore } from './keyValueStore';
import type { ProtectedStore } from './protectedStore.types';

/** A browser has no protected store for pages: its own storage, which only this site can read, serves. */
const named = (key: string) => `protected.${key}`;

export const protectedStore: ProtectedStore = {
  get: (key) => keyValueStore.get(named(key)),
  set: (key, text) => keyValueStore.set(named(key), text),
  remove: (key) => keyValueStore.remove(named(key)),
};

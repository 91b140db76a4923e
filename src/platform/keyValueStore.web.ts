import type { KeyValueStore } from './keyValueStore.types';

/** The browser's own storage; it may be switched off or full, which shows as a rejection, never as a throw. */
export const keyValueStore: KeyValueStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async (key) => localStorage.removeItem(key),
  multiGet: async (keys) => keys.map((key) => [key, localStorage.getItem(key)]),
  multiSet: async (pairs) => {
    for (const [key, text] of pairs) localStorage.setItem(key, text);
  },
};

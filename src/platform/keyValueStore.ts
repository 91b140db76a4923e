import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './keyValueStore.types';
import { timely } from './timely';

/** Text values that outlive the process. */
export const keyValueStore: KeyValueStore = {
  get: (key) => timely(AsyncStorage.getItem(key)),
  set: (key, text) => timely(AsyncStorage.setItem(key, text)),
  remove: (key) => timely(AsyncStorage.removeItem(key)),
  keys: () => timely(AsyncStorage.getAllKeys()),
  multiGet: async (keys) => [...(await timely(AsyncStorage.multiGet(keys)))],
  multiSet: (pairs) => timely(AsyncStorage.multiSet(pairs)),
};

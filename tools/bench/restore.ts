import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAppStore } from '../../src/store/createStore';
import { persist } from '../../src/store/persistence';
import { type Bench, ratioOf, timeOf } from './measure';
import { signInMember } from './member';

/** How much longer restoring a full state at the start takes than parsing the same text as JSON. */
export const restore: Bench = async () => {
  const store = createAppStore();
  const persistor = persist(store);
  await persistor.restored;
  for (const action of await signInMember()) store.dispatch(action);
  await persistor.flush();

  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const texts = new Map<string, string>();
  for (const [key, text] of entries) {
    // A long entry is stored in several parts: "name", "name.1" and so on.
    const [name] = key.split('.');
    texts.set(name, (texts.get(name) ?? '') + text);
  }
  const bytes = `[${[...texts.values()].join(',')}]`;

  const value = await ratioOf(
    () => timeOf(() => persist(createAppStore()).restored),
    () => timeOf(() => JSON.parse(bytes)),
  );
  return [{ what: `restoring ${Math.round(bytes.length / 1024)} kB, against JSON.parse`, value, limit: 3 }];
};

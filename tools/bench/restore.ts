import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAppStore } from '../../src/store/createStore';
import { persist } from '../../src/store/persistence';
import { type Bench, ratioOf, timeOf } from './measure';
import { signInMember } from './member';

/** Bringing a full state back at the start, against reading the same bytes as JSON once. */
export const restore: Bench = async () => {
  const store = createAppStore();
  const persistor = persist(store);
  await persistor.restored;
  for (const action of await signInMember()) store.dispatch(action);
  await persistor.flush();

  const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  const texts = new Map<string, string>();
  for (const [key, text] of entries) {
    // The later parts of a long entry follow its first one.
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

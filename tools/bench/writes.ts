import { keyValueStore } from '../../src/platform/keyValueStore';
import { createAppStore } from '../../src/store/createStore';
import { persist } from '../../src/store/persistence';
import type { Bench } from './measure';
import { burst, signInMember } from './member';

const CHANGED = ['root', 'METRICS_STORAGE', 'GAME_INFO'];

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** How often each stored entry is written during a burst of 100 actions. */
export const writes: Bench = async () => {
  const store = createAppStore();
  const persistor = persist(store);
  await persistor.restored;
  for (const action of await signInMember()) store.dispatch(action);
  await persistor.flush();

  const written: string[] = [];
  const { set, multiSet } = keyValueStore;
  keyValueStore.set = (key, text) => {
    written.push(key);
    return set(key, text);
  };
  keyValueStore.multiSet = (pairs) => {
    written.push(pairs[0][0]);
    return multiSet(pairs);
  };
  for (const [index, action] of burst.entries()) {
    store.dispatch(action);
    if (index % 10 === 0) await pause(1);
  }
  await pause(1500);
  Object.assign(keyValueStore, { set, multiSet });

  const counts = CHANGED.map((changed) => written.filter((key) => key === changed).length);
  if (counts.includes(0)) throw new Error('A changed entry was not written');
  return [
    { what: 'writes of a changed entry in a burst', value: Math.max(...counts), limit: 2 },
    {
      what: 'writes of unchanged entries in a burst',
      value: written.filter((key) => !CHANGED.includes(key)).length,
      limit: 0,
    },
  ];
};

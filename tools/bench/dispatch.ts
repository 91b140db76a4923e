import { type AppStore, createAppStore } from '../../src/store/createStore';
import { persist } from '../../src/store/persistence';
import type { Action } from '../../src/store/types';
import { type Bench, ratioOf, timeOf } from './measure';
import { burst, signInMember } from './member';

/** How much longer a dispatch takes with saving than without. The writes that follow later aren't counted. */
export const dispatch: Bench = async () => {
  const signIn = await signInMember();
  const send = (store: AppStore, actions: Action[]) => {
    for (const action of actions) store.dispatch(action);
  };

  const plain = createAppStore();
  send(plain, signIn);
  const saving = createAppStore();
  const persistor = persist(saving);
  await persistor.restored;
  send(saving, signIn);

  const value = await ratioOf(
    async () => {
      // Each burst starts with nothing left to write.
      await persistor.flush();
      return timeOf(() => send(saving, burst));
    },
    () => timeOf(() => send(plain, burst)),
    200,
  );
  await persistor.flush();
  return [{ what: 'dispatch with saving, against without', value, limit: 1.5 }];
};

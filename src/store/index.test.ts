import { keyValueStore } from '../platform/keyValueStore';
import { protectedStore } from '../platform/protectedStore';

test('what the last run stored is there for all readers once the store reports ready', async () => {
  await keyValueStore.set('root', '{"appLang":"en","user":{"id":5,"info":{"name":"Sara"}}}');
  await protectedStore.set('session', '{"userId":5,"ac":"T"}');
  const { persistor, State, store, storeRestored } = require('.') as typeof import('.');
  expect(State.getUserName()).toBe('');
  await storeRestored;
  expect(State.getUserName()).toBe('Sara');
  store.dispatch({ type: 'SWITCH_LANG', data: 'ar' });
  expect(State.getAppLang()).toBe('ar');
  await persistor.flush();
  expect(await keyValueStore.get('root')).toContain('"appLang":"ar"');
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import { Cache } from '../api/Cache';
import { beforeRestart } from '../platform/beforeRestart';
import { dayOf } from '../platform/dates';
import { keyValueStore } from '../platform/keyValueStore';
import * as otherPages from '../platform/otherPages';
import { protectedStore } from '../platform/protectedStore';
import { resetCalendarAndNut } from './actions/setters';
import { createAppStore } from './createStore';
import { getLongText, setLongText } from './longTexts';
import { persist } from './persistence';
import { recordTogether } from './recordTogether';
import { root, writeInPlace } from './root';
import { State } from './state';
import type { Action } from './types';

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  await protectedStore.remove('session');
  root.touched.clear();
});

/** Starts the app with what the last run has stored. */
async function start() {
  const store = createAppStore();
  const persistor = persist(store);
  await persistor.restored;
  return { store, ...persistor };
}

const signIn = (id: number) =>
  ({ type: 'LoginSucc', data: { ac: `T${id}`, user: { id, info: {} } } }) as const;
const entry = async (key: string) => JSON.parse((await keyValueStore.get(key)) ?? 'null');

test('what changed is there after a restart, except what only lived with the process', async () => {
  const first = await start();
  first.store.dispatch(signIn(1));
  first.store.dispatch({ type: 'SetSubs', data: { subs: [{ id: 7, program_id: 203 }] } });
  first.store.dispatch({ type: 'Busy' });
  first.store.dispatch({ type: 'Busy2' });
  first.store.dispatch({ type: 'SilentBusy' });
  first.store.dispatch({ type: 'SET_GOAL_TRACKING_BUSY', data: { isBusy: true, reason: 'weight' } });
  first.store.dispatch({ type: 'BUSY', payload: true });
  writeInPlace('appState', 'current_screen', 'Home');
  await first.flush();

  const { store } = await start();
  const { appState, subsState, metricsState } = store.getState();
  expect(subsState.subs).toEqual([{ id: 7, program_id: 203 }]);
  expect(appState).toMatchObject({ ac: 'T1', user: { id: 1 }, busy: true, busy2: false, silentBusy: false });
  // A goal-tracking request that never ended would keep all later ones from starting.
  expect([appState.isGoalTrackingBusy?.isBusy, metricsState.busy]).toEqual([false, false]);
  expect(appState).not.toHaveProperty('current_screen');
});

test('an order to update the app ends with the update, and a window about the connection with the app', async () => {
  const orderedBy = async (version: string) => {
    const { store, flush } = await start();
    store.dispatch({ type: 'ForceUpdate', data: true, message: { title: 'Update', version } });
    store.dispatch({ type: 'ShowNoNetwork', data: true });
    await flush();
    return (await start()).store.getState().appState;
  };
  expect(await orderedBy(Cache.installedVersion())).toMatchObject({
    force_update: true,
    show_nonetwork: false,
  });
  const afterUpdate = await orderedBy('1.0.0');
  expect([afterUpdate.force_update, afterUpdate.force_update_message]).toEqual([undefined, undefined]);
});

test('what an older version has stored about the week of meals gets its date', async () => {
  const { store, flush } = await start();
  store.dispatch(signIn(1));
  store.dispatch({ type: 'SUB_LAST_RETRIEVE', date: '2026-03-06', week: 10, year: 2026 });
  await flush();
  expect((await start()).store.getState().appState.cartWeek).toBe('2026-02-28');
});

test('the stored copy wins field by field, and nothing is written before it is back', async () => {
  await keyValueStore.set('root', '{"appLang":"en","lastShownTooltips":{"Home":3}}');
  await keyValueStore.set('SUBS_STORAGE', '{"subs":[{"id"');
  await keyValueStore.set('METRICS_STORAGE', '"text"');
  const store = createAppStore();
  const persistor = persist(store);
  store.dispatch({ type: 'SWITCH_LANG', data: 'ar' });
  store.dispatch({ type: 'CURRENT_POPUP', data: 'EnableNotifications' });
  await persistor.flush();
  expect(await entry('root')).toMatchObject({ appLang: 'en' });
  await persistor.restored;
  const { appState, subsState, metricsState } = store.getState();
  expect(appState).toMatchObject({ appLang: 'en', currentPopup: 'EnableNotifications', seenVideos: [] });
  expect(appState.lastShownTooltips).toEqual({ Home: 3 });
  expect(subsState).toEqual({ subs: [], loadedSub: false });
  expect(metricsState.currentFiltrationPeriod).toBe('monthly');
});

test('a burst is one write of what changed, and a slice written in place goes with it', async () => {
  const { store } = await start();
  store.dispatch({ type: 'Busy' });
  await jest.advanceTimersByTimeAsync(1000);
  const set = jest.spyOn(keyValueStore, 'set');
  for (let count = 0; count < 100; count++) store.dispatch({ type: 'WaterCup', count });
  writeInPlace('subsState', 'startWorkoutSwap', 'FINISHED');
  expect(set).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(set.mock.calls.map(([key]) => key)).toEqual(['root', 'SUBS_STORAGE']);
  expect(await entry('root')).toMatchObject({ count: 99 });
  expect(await entry('SUBS_STORAGE')).toMatchObject({ startWorkoutSwap: 'FINISHED' });

  // Neither an action that changes nothing nor a field that is never saved causes a write.
  State.setSeconds(5);
  store.dispatch({ type: 'unknown' } as never);
  await jest.advanceTimersByTimeAsync(1000);
  expect(set).toHaveBeenCalledTimes(2);

  // A failed write is tried again even if nothing has changed since. The other slices are written all the same.
  set.mockImplementation((key, text) =>
    key === 'root' ? Promise.reject(new Error('full')) : AsyncStorage.setItem(key, text),
  );
  store.dispatch({ type: 'Logout' });
  await jest.advanceTimersByTimeAsync(1000);
  set.mockRestore();
  expect(await entry('root')).toMatchObject({ count: 99 });
  expect(await entry('SUBS_STORAGE')).not.toHaveProperty('subs');
  await beforeRestart.run();
  expect(await entry('root')).not.toHaveProperty('count');
});

test('a swapped exercise is saved by itself, and what only lives with the process starts no write', async () => {
  const { store, flush } = await start();
  const scheduleOf = (id: number) => [
    { day: 4, week: 3, sections: [{ items: [{ items: [{ element: { id } }] }] }] },
  ];
  store.dispatch(signIn(1));
  const workout = { schedule: scheduleOf(7) };
  store.dispatch({ type: 'SetSubs', data: { subs: [{ id: 7, program_id: 203, workout }] } } as Action);
  await flush();
  const set = jest.spyOn(keyValueStore, 'set');
  State.setSeconds(5);
  State.setCurrentScreen('Home');
  await jest.advanceTimersByTimeAsync(1000);
  expect(set).not.toHaveBeenCalled();

  State.replaceWorkout(4, 3, 7, { element: { id: 8 } });
  await jest.advanceTimersByTimeAsync(1000);
  expect(set.mock.calls.map(([key]) => key)).toEqual(['SUBS_STORAGE']);
  set.mockRestore();
  // The app ends without a word.
  const { subsState } = (await start()).store.getState();
  expect(subsState.subs?.[0].workout?.schedule).toMatchObject(scheduleOf(8));
});

describe('what is recorded together', () => {
  const swap = () => root.dispatch({ type: 'START_WORKOUT_SWAP', data: 'FINISHED' });
  const onPhone = async () => JSON.parse((await AsyncStorage.getItem('SUBS_STORAGE')) ?? '{}');

  test('is on the phone before the app restarts', async () => {
    await start();
    recordTogether(swap);
    await beforeRestart.run();
    expect(await onPhone()).toMatchObject({ startWorkoutSwap: 'FINISHED' });
  });

  test('is due again where a full phone has refused it', async () => {
    const { flush } = await start();
    await flush();
    const full = new Error('full');
    jest.mocked(AsyncStorage.multiSet).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
    recordTogether(swap);
    await keyValueStore.writing;
    expect(await onPhone()).toEqual({});
    await flush();
    expect(await onPhone()).toMatchObject({ startWorkoutSwap: 'FINISHED' });
  });
});

describe('a program that a load brings again', () => {
  const graph = 'x'.repeat(100_000);
  const load = (): Action => ({ type: 'SetSubs', data: { subs: [{ id: 7, program_id: 203, graph }] } });

  test.each<[string, boolean, () => void | Promise<void>]>([
    ['is there already', false, () => undefined],
    ['replaces what another page of the browser has written', true, () => setLongText('SUBS_STORAGE', '{}')],
    ['is written anew after a removal', true, () => keyValueStore.remove('SUBS_STORAGE')],
  ])('%s', async (_, isWritten, happen) => {
    const { store, flush } = await start();
    store.dispatch(signIn(1));
    store.dispatch(load());
    await flush();
    const kept = await entry('SUBS_STORAGE');
    await happen();
    const set = jest.spyOn(keyValueStore, 'set');
    store.dispatch(load());
    await jest.advanceTimersByTimeAsync(1000);
    expect(set.mock.calls.map(([key]) => key)).toEqual(isWritten ? ['SUBS_STORAGE'] : []);
    set.mockRestore();
    expect(await entry('SUBS_STORAGE')).toEqual(kept);
  });

  test('is written for the next user, and again after a write that the phone has refused', async () => {
    const { store } = await start();
    store.dispatch(signIn(1));
    store.dispatch(load());
    await jest.advanceTimersByTimeAsync(1000);
    store.dispatch({ type: 'Logout' });
    store.dispatch(signIn(2));
    store.dispatch(load());
    // A write that fails may have stored the text all the same, or half of it.
    const { set } = keyValueStore;
    const refuse = jest.spyOn(keyValueStore, 'set').mockImplementation(async (key, text) => {
      await set(key, text);
      throw new Error('full');
    });
    await jest.advanceTimersByTimeAsync(1000);
    expect(await entry('SUBS_STORAGE')).toMatchObject({ subs: [{ id: 7 }], '@user': 2 });
    refuse.mockReset().mockImplementation(set);
    store.dispatch({ type: 'Busy' });
    await jest.advanceTimersByTimeAsync(1000);
    expect(refuse.mock.calls.map(([key]) => key)).toContain('SUBS_STORAGE');
    refuse.mockRestore();
  });
});

describe('the points', () => {
  const SUBS = [{ id: 7, program_id: 203 }];
  const earn = (points: number) => ({ type: 'SET_GAME_INFO', gameInfo: { points } }) as const;
  const restart = async () => (await start()).store.getState().subsState;

  /** A member whose app has saved everything. */
  async function startMember() {
    const member = await start();
    member.store.dispatch(signIn(1));
    member.store.dispatch({ type: 'SetSubs', data: { subs: SUBS } });
    member.store.dispatch(earn(3));
    await member.flush();
    return member;
  }

  test('are saved without the program', async () => {
    const { store, flush } = await startMember();
    const set = jest.spyOn(keyValueStore, 'set');
    store.dispatch(earn(4));
    await flush();
    writeInPlace('subsState', 'gameInfo', { points: 5 });
    store.dispatch({ type: 'unknown' } as never);
    await flush();
    expect(set.mock.calls.map(([key]) => key)).toEqual(['GAME_INFO', 'GAME_INFO']);
    set.mockRestore();
    expect(await restart()).toMatchObject({ subs: SUBS, gameInfo: { points: 5 } });
  });

  test('of a version that saved them with the program are kept, also by a phone that is full', async () => {
    await startMember();
    await keyValueStore.remove('GAME_INFO');
    await keyValueStore.set(
      'SUBS_STORAGE',
      JSON.stringify({ subs: SUBS, gameInfo: { points: 9 }, '@user': 1 }),
    );
    const { store, flush } = await start();
    const { set } = keyValueStore;
    const full = jest
      .spyOn(keyValueStore, 'set')
      .mockImplementation((key, text) =>
        key === 'GAME_INFO' ? Promise.reject(new Error('full')) : set(key, text),
      );
    store.dispatch({ type: 'LOADED_SUB', data: true });
    await flush();
    full.mockRestore();
    expect(await restart()).toMatchObject({ loadedSub: true, gameInfo: { points: 9 } });

    await flush();
    store.dispatch({ type: 'LOADED_SUB', data: false });
    await flush();
    expect(await entry('SUBS_STORAGE')).not.toHaveProperty('gameInfo');
    expect(await restart()).toMatchObject({ loadedSub: false, gameInfo: { points: 9 } });
  });

  test('go with their user, also if the app ends before all is written', async () => {
    const { store, flush } = await startMember();
    const before = await keyValueStore.get('GAME_INFO');
    store.dispatch({ type: 'Logout' });
    await flush();
    expect(await entry('GAME_INFO')).not.toHaveProperty('gameInfo');
    store.dispatch(signIn(2));
    store.dispatch({ type: 'SetSubs', data: { subs: SUBS } });
    await flush();
    await keyValueStore.set('GAME_INFO', before ?? '');
    const subsState = await restart();
    expect(subsState.subs).toEqual(SUBS);
    expect(subsState).not.toHaveProperty('gameInfo');
  });
});

describe('the access token', () => {
  test('lies in the protected store only, and goes with the sign-out', async () => {
    const { store, flush } = await start();
    store.dispatch(signIn(1));
    await flush();
    expect(await keyValueStore.get('root')).not.toContain('T1');
    expect(await protectedStore.get('session')).toContain('T1');
    store.dispatch({ type: 'Logout' });
    await flush();
    expect(await protectedStore.get('session')).toBeNull();
  });

  test('does not sign in whoever installs the app again', async () => {
    const first = await start();
    first.store.dispatch(signIn(1));
    await first.flush();
    await AsyncStorage.clear();
    const { store, flush } = await start();
    expect(store.getState().appState.ac).toBeUndefined();
    store.dispatch({ type: 'Refresh' });
    await flush();
    expect(await protectedStore.get('session')).toBeNull();
  });

  test('tells whose a spoilt record was; a spoilt one itself signs out', async () => {
    const first = await start();
    first.store.dispatch(signIn(1));
    first.store.dispatch({ type: 'SetSubs', data: { subs: [{ id: 7, program_id: 203 }] } });
    await first.flush();
    await keyValueStore.set('root', (await keyValueStore.get('root'))?.slice(0, 99) ?? '');
    const { store, flush } = await start();
    expect(store.getState()).toMatchObject({
      appState: { ac: 'T1', user: { id: 1 }, isProfileDue: true },
      subsState: { subs: [{ id: 7 }] },
    });
    store.dispatch({ type: 'WaterCup', count: 3 });
    await flush();
    expect(await entry('root')).toMatchObject({ count: 3, user: { id: 1 } });

    await protectedStore.set('session', '{"userId":1,');
    expect((await start()).store.getState().appState).toMatchObject({ prevID: 1, user: { info: {} } });
  });

  test('is missing on a new phone that got the rest from a backup: the user has left, and may come back', async () => {
    const first = await start();
    first.store.dispatch({ ...signIn(1), data: { ac: 'T1', user: { id: 1, info: { mobile: '20100' } } } });
    first.store.dispatch({ type: 'MarkedMeals', markedMeals: [{ id: 3, day: 1, week: 1 }] });
    first.store.dispatch({ type: 'SetSubs', data: { subs: [{ id: 7, program_id: 203 }] } });
    await first.flush();
    const session = await protectedStore.get('session');

    // If the protected store can't be read, it may still have the session.
    const read = jest.spyOn(protectedStore, 'get').mockRejectedValueOnce(new Error('locked'));
    expect((await start()).store.getState().appState).toMatchObject({ user: { id: 1 } });
    read.mockRestore();
    expect(await protectedStore.get('session')).toBe(session);

    await protectedStore.remove('session');
    const { store } = await start();
    expect(store.getState().subsState).toEqual({});
    expect(store.getState().appState).toMatchObject({ prevID: 1, markedMeals: [{ id: 3 }] });
    store.dispatch(signIn(2));
    expect(store.getState().appState).toMatchObject({ user: { id: 2 }, markedMeals: [] });
    expect(store.getState().appState.user?.info).not.toHaveProperty('mobile');
  });
});

describe('an eaten meal', () => {
  const meal = (id: number, user = 1) => ({ id, user, day: 1, week: 1, date: dayOf() });
  const eat = (...markedMeals: ReturnType<typeof meal>[]) => ({ type: 'MarkedMeals', markedMeals }) as const;
  const eaten = ({ store }: Awaited<ReturnType<typeof start>>) =>
    store.getState().appState.markedMeals?.map(({ id }) => id);

  test('that an earlier version has kept is still eaten, and waits for its user over a sign-out', async () => {
    const user = { id: 1, info: {} };
    await keyValueStore.set('root', JSON.stringify({ user, markedMeals: [meal(3)], '@user': 1 }));
    await protectedStore.set('session', '{"userId":1,"ac":"T1"}');
    const first = await start();
    expect(eaten(first)).toEqual([3]);
    first.store.dispatch({ type: 'Logout' });
    await first.flush();
    expect(await entry('root')).not.toHaveProperty('markedMeals');
    expect(eaten(await start())).toEqual([3]);
  });

  test('stays eaten when an older page of the browser begins a new day', async () => {
    const heard: (() => void)[] = [];
    const follow = jest
      .spyOn(otherPages, 'onChangeElsewhere')
      .mockImplementation((key, listener) => void (key === 'MARKED_MEALS' && heard.push(listener)));
    const [older, newer] = [await start(), await start()];
    follow.mockRestore();
    newer.store.dispatch(eat(meal(3), meal(4)));
    await newer.flush();
    heard[0]();
    await jest.advanceTimersByTimeAsync(1);
    older.store.dispatch(resetCalendarAndNut());
    await older.flush();
    expect(eaten(await start())).toEqual([3, 4]);
  });
});

test('after a sign-in on another page of the browser, this one no longer saves its own user', async () => {
  const heard: (() => unknown)[] = [];
  const follow = jest
    .spyOn(otherPages, 'onChangeElsewhere')
    .mockImplementation((key, listener) => void (key === 'root' && heard.push(listener)));
  const { store, flush } = await start();
  follow.mockRestore();
  store.dispatch(signIn(1));
  await flush();
  await protectedStore.set('session', JSON.stringify({ userId: 2, ac: 'T2' }));
  await keyValueStore.set('root', JSON.stringify({ user: { id: 2 }, '@user': 2 }));
  // The stores of the other tests would save, too.
  const restart = jest.spyOn(beforeRestart, 'run').mockImplementation(flush);
  await heard[0]();
  restart.mockRestore();
  store.dispatch({ type: 'SetInfo', data: { weight: 80 } });
  await flush();
  expect((await start()).store.getState().appState).toMatchObject({ ac: 'T2', user: { id: 2 } });
});

test('a text too long for one entry comes back whole, emojis included, and so does a shorter one after it', async () => {
  const texts = ['💪'.repeat(12), `x${'💪'.repeat(12)}`, 'x'.repeat(20), 'x'.repeat(10), 'x'.repeat(9), 'x'];
  for (const text of texts) {
    await setLongText('long', text, 10);
    // Each entry goes to the disk as UTF-8, which has no half emojis.
    for (const [, part] of await keyValueStore.multiGet(['long', 'long.1', 'long.2']))
      expect(Buffer.from(part ?? '').toString()).toBe(part ?? '');
    expect(await getLongText('long', 10)).toBe(text);
  }
});

test('a short text leaves nothing of a long one before it, also when the app ends meanwhile', async () => {
  const left = async () => {
    const names = (await keyValueStore.keys()).filter((name) => name.startsWith('program'));
    return (await keyValueStore.multiGet(names)).map(([, text]) => text);
  };
  await setLongText('program', 'x'.repeat(35), 10);
  expect(await left()).toHaveLength(4);
  const remove = jest.spyOn(keyValueStore, 'remove').mockRejectedValue(new Error('The app has ended'));
  await setLongText('program', '{}', 10).catch(() => undefined);
  remove.mockRestore();
  expect((await left()).join('').trim()).toBe('{}');
  await setLongText('program', '{}', 10);
  expect(await left()).toEqual(['{}']);
  await setLongText('program', '{}', 10);
  // Once a text is known to take one entry, a slow storage isn't searched for more.
  const get = jest.spyOn(keyValueStore, 'get');
  await setLongText('program', '[]', 10);
  expect(get).not.toHaveBeenCalled();
  get.mockRestore();
  await setLongText('program', 'x'.repeat(35), 10);
  await setLongText('program', '{}', 10);
  expect(await left()).toEqual(['{}']);
  // The next start may write before it has read the text.
  await setLongText('program', 'x'.repeat(35), 10);
  await jest.isolateModulesAsync(async () => {
    jest.doMock('../platform/keyValueStore', () => ({ keyValueStore }));
    await require('./longTexts').setLongText('program', '{}', 10);
  });
  expect(await left()).toEqual(['{}']);
});

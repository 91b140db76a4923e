import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { givenAnswers } from '../api/testing';
import { provide, services } from '../runtime/services';
import { followUser } from './changeOfUser';
import { createAppStore } from './createStore';
import { persist } from './persistence';
import { root } from './root';
import type { Action, RootState } from './types';
import { changeUnsentSets, keepUnsentSets } from './unsentSets';

// Both functions are mocks already. These are the implementations behind them.
const getItem = jest.mocked(AsyncStorage.getItem).getMockImplementation()!;
const setItem = jest.mocked(AsyncStorage.setItem).getMockImplementation()!;
const { getItemAsync } = SecureStore;
const FAULTS: Record<string, () => Promise<never>> = {
  silent: () => new Promise(() => undefined),
  rejecting: () => Promise.reject(new Error('broken')),
};

let reports: string[];

/** Lets reads and writes of some keys fail. The protected store counts, too, with the key "session". */
function spoil(fault: string, reads: string[], writes: string[] = []): void {
  const answer = <Given extends unknown[], Answer>(
    keys: string[],
    real: (...given: Given) => Promise<Answer>,
  ) => ((...given: Given) => (keys.includes(String(given[0])) ? FAULTS[fault]() : real(...given))) as never;
  jest.spyOn(AsyncStorage, 'getItem').mockImplementation(answer(reads, getItem));
  jest.spyOn(AsyncStorage, 'setItem').mockImplementation(answer(writes, setItem));
  jest.spyOn(SecureStore, 'getItemAsync').mockImplementation(answer(reads, getItemAsync));
}
const mend = () => spoil('', []);

beforeEach(async () => {
  jest.useFakeTimers();
  mend();
  givenAnswers(() => 'no answer');
  await AsyncStorage.clear();
  await SecureStore.deleteItemAsync('session');
  reports = [];
  const logError = (error: unknown) => void reports.push((error as Error).message);
  provide({ SentryManager: { ...services.SentryManager, logError } });
});
afterEach(() => jest.useRealTimers());

/** Starts the app, which must not wait longer than five seconds for the phone's storage. */
async function start() {
  root.touched.clear();
  const store = createAppStore(followUser);
  const { restored, flush } = persist(store);
  let isOpen = false;
  void restored.then(() => {
    isOpen = true;
  });
  await jest.advanceTimersByTimeAsync(5000);
  expect(isOpen).toBe(true);
  return { ...store, flush };
}

const SET = { signature: '1-10-1-1-73-12-2603011', set_count: '12', new: true };
const OTHER_SET = { signature: '1-10-1-1-80-12-2603011', set_count: '8', new: true };
const signIn = (id: number) =>
  ({ type: 'LoginSucc', data: { ac: `T${id}`, user: { id, info: { name: `name ${id}` } } } }) as const;
const load = (id: number): Action => ({ type: 'SetSubs', data: { subs: [{ id, program_id: 203 }] } });

/** Stores a member's data on the phone. */
async function liveOneDay(): Promise<void> {
  const { dispatch, flush } = await start();
  const day: Action[] = [
    signIn(1),
    load(7),
    { type: 'SET_GAME_INFO', gameInfo: { points: 3 } },
    { type: 'HIDE_RED_DOT', hideRedDot: true },
    { type: 'GET_NUTRITION_NEXT_WEEK', data: { id: 5 } as never },
    { type: 'UPDATE_METRICS_VALUES', data: { water: 2 } },
    { type: 'IS_DEMO_DAY_CLOSED', payload: true },
    { type: 'ADD_WORKOUT_RECORD', data: { 73: [SET] } },
    { type: 'UPDATE_SERVER_LAST_UPDATED_DATE' },
  ];
  for (const action of day) dispatch(action);
  await keepUnsentSets(1, { 73: [SET] });
  await flush();
}

type Case = [key: string, before: object, change: Action, after: object, of: (state: RootState) => unknown];

const CASES: Case[] = [
  [
    'root',
    { hideRedDot: true, user: { id: 1, info: { name: 'name 1' } } },
    { type: 'WaterCup', count: 3 },
    { count: 3 },
    ({ appState }) => appState,
  ],
  [
    'SUBS_STORAGE',
    { subs: [{ id: 7 }] },
    { type: 'START_WORKOUT_SWAP', data: 'FINISHED' },
    { startWorkoutSwap: 'FINISHED' },
    ({ subsState }) => subsState,
  ],
  [
    'GAME_INFO',
    { gameInfo: { points: 3 } },
    { type: 'LOADED_SUB', data: true },
    {},
    ({ subsState }) => subsState,
  ],
  [
    'NEXT_WEEK_NUTRITION',
    { nextWeekNutrition: { id: 5 } },
    { type: 'WaterCup', count: 3 },
    {},
    ({ appState }) => appState,
  ],
  [
    'METRICS_STORAGE',
    { water: 2 },
    { type: 'SET_CURRENT_FILTERATION_PERIOD', data: 'weekly' },
    { currentFiltrationPeriod: 'weekly' },
    ({ metricsState }) => metricsState,
  ],
  [
    'GLOBAL_STORAGE',
    { isDemoDayFinished: true },
    { type: 'NUTRITION_INDICATOR_HIDDEN', payload: true },
    { isNutritionIndicatorHidden: true },
    ({ globalState }) => globalState,
  ],
  [
    'WORKOUT_RECORDS',
    { serverLastUpdated: expect.any(String) },
    { type: 'ADD_WORKOUT_RECORD', data: { 80: [OTHER_SET] } },
    { logs: { 73: [SET], 80: [OTHER_SET] } },
    ({ workoutsRecordsState }) => workoutsRecordsState,
  ],
];

describe.each(Object.keys(FAULTS))('on a phone whose store is %s', (fault) => {
  test.each(CASES)('%s holds nothing up, stays, and comes late', async (key, before, change, after, of) => {
    await liveOneDay();
    const kept = await getItem(key);
    spoil(fault, [key]);
    const { dispatch, flush, getState } = await start();
    expect(reports).toEqual([expect.stringMatching(/^The saved \w+ can't be read$/)]);
    // All other entries are restored, and the member is signed in.
    expect(getState().appState).toMatchObject({ ac: 'T1', user: { id: 1 } });
    for (const [other, entry, , , read] of CASES)
      if (other !== key)
        expect(read(getState())).toMatchObject(other === 'root' ? { hideRedDot: true } : entry);
      else expect(read(getState())).not.toMatchObject(entry);

    dispatch(change);
    await flush();
    expect(await getItem(key)).toBe(kept);

    mend();
    await jest.advanceTimersByTimeAsync(10_000);
    const both = { ...before, ...after };
    expect(of(getState())).toMatchObject(both);
    await flush();
    expect(JSON.parse((await getItem(key)) ?? '')).toMatchObject({ ...both, '@user': 1 });
    expect(of((await start()).getState())).toMatchObject(both);
  });

  test('an older copy of the points, which a full phone has left with the program, does not come back', async () => {
    await liveOneDay();
    const program = JSON.parse((await getItem('SUBS_STORAGE')) ?? '');
    await setItem('SUBS_STORAGE', JSON.stringify({ ...program, gameInfo: { points: 1 } }));
    spoil(fault, ['SUBS_STORAGE']);
    const { getState } = await start();
    mend();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(getState().subsState).toMatchObject({ subs: [{ id: 7 }], gameInfo: { points: 3 } });
  });

  test('a set that was corrected and sent before the logs are read is not due again', async () => {
    await liveOneDay();
    spoil(fault, ['WORKOUT_RECORDS']);
    const { dispatch, getState } = await start();
    const sent = { 73: [{ signature: SET.signature, set_count: '15' }] };
    dispatch({ type: 'ADD_WORKOUT_RECORD', data: sent });
    await changeUnsentSets(1, () => ({}));
    mend();
    await jest.advanceTimersByTimeAsync(10_000);
    expect(getState().workoutsRecordsState.logs).toEqual(sent);
    expect(await getItem('unsentSets@1')).toBeNull();
  });

  test('what the service or a sign-in gives anew is written; unsent sets stay', async () => {
    await liveOneDay();
    spoil(fault, ['SUBS_STORAGE', 'METRICS_STORAGE', 'WORKOUT_RECORDS']);
    const { dispatch, flush, getState } = await start();
    dispatch(load(8));
    await flush();
    expect(await getItem('SUBS_STORAGE')).toContain('"id":8');
    expect(await getItem('METRICS_STORAGE')).toContain('"water":2');

    dispatch({ type: 'Logout' });
    dispatch(signIn(2));
    dispatch({ type: 'ADD_WORKOUT_RECORD', data: { 80: [OTHER_SET] } });
    await flush();
    expect(await getItem('METRICS_STORAGE')).not.toContain('"water":2');

    mend();
    await jest.advanceTimersByTimeAsync(60_000);
    await flush();
    expect(getState().workoutsRecordsState.logs).toEqual({ 80: [OTHER_SET] });
    expect(await getItem('WORKOUT_RECORDS')).not.toContain(SET.signature);
    expect(await getItem('unsentSets@1')).toContain(SET.signature);
  });

  test.each([
    ['the session', ['root'], 'T1', 1],
    ['nobody, as long as neither can be read', ['root', 'session'], undefined, undefined],
    ['the user without a token, who can not ask for anything', ['session'], undefined, 1],
  ])('%s tells who is signed in', async (_who, spoilt, ac, id) => {
    await liveOneDay();
    const kept = await AsyncStorage.multiGet(CASES.map(([key]) => key));
    const session = await getItemAsync('session');
    spoil(fault, spoilt);
    const { dispatch, flush, getState } = await start();
    expect([getState().appState.ac, getState().appState.user?.id]).toEqual([ac, id]);
    expect(getState().subsState.subs).toHaveLength(id ? 1 : 0);
    // At the next start, everything is there.
    dispatch({ type: 'LOADED_SUB', data: true });
    await flush();
    if (!id) expect(await AsyncStorage.multiGet(CASES.map(([key]) => key))).toEqual(kept);
    mend();
    expect(await getItemAsync('session')).toBe(session);
    const { appState, subsState } = (await start()).getState();
    expect([appState.ac, appState.user?.info?.name, subsState.subs?.length]).toEqual(['T1', 'name 1', 1]);
  });

  test('somebody signs in although nothing can be read', async () => {
    await liveOneDay();
    spoil(fault, [...CASES.map(([key]) => key), 'session']);
    const { dispatch, flush } = await start();
    dispatch(signIn(2));
    dispatch(load(8));
    await flush();
    mend();
    const { appState, subsState, workoutsRecordsState } = (await start()).getState();
    expect([appState.ac, appState.user?.info?.name, subsState.subs?.[0].id]).toEqual(['T2', 'name 2', 8]);
    expect(workoutsRecordsState.logs).toEqual({});
  });

  test('what changes is written, though nobody can tell what is there: a glass of water at once', async () => {
    const { dispatch } = await start();
    spoil(fault, ['SUBS_STORAGE', 'METRICS_STORAGE']);
    dispatch({ type: 'UPDATE_METRICS_VALUES', data: { water: 2 } });
    dispatch({ type: 'SetSubs', data: { subs: [{ id: 7, program_id: 203, graph: 'x'.repeat(100_000) }] } });
    await jest.advanceTimersByTimeAsync(1000);
    const written = async () =>
      (await AsyncStorage.multiGet(['METRICS_STORAGE', 'SUBS_STORAGE'])).map(String);
    expect(await written()).toContainEqual(expect.stringContaining('"water":2'));
    await jest.advanceTimersByTimeAsync(5000);
    expect(await written()).toContainEqual(expect.stringContaining('"id":7'));
  });

  test('a write without an answer holds no other one up, and is due again', async () => {
    const { dispatch, flush } = await start();
    spoil(fault, [], ['METRICS_STORAGE']);
    dispatch({ type: 'UPDATE_METRICS_VALUES', data: { water: 2 } });
    dispatch({ type: 'IS_DEMO_DAY_CLOSED', payload: true });
    for (let time = 0; time < 2; time++) {
      void flush();
      await jest.advanceTimersByTimeAsync(6000);
    }
    expect(await getItem('GLOBAL_STORAGE')).toContain('"isDemoDayFinished":true');
    expect(reports).toEqual(["metricsState can't be saved"]);
    mend();
    await flush();
    expect(await getItem('METRICS_STORAGE')).toContain('"water":2');
  });
});

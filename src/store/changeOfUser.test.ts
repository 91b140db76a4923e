import AsyncStorage from '@react-native-async-storage/async-storage';
import { givenAnswers } from '../api/testing';
import { keyValueStore } from '../platform/keyValueStore';
import { protectedStore } from '../platform/protectedStore';
import { provide, services } from '../runtime/services';
import { logSets, updateWorkoutLogsState } from '../services/loggedSets';
import { settle } from './actions/testing';
import { followUser } from './changeOfUser';
import { createAppStore } from './createStore';
import { persist } from './persistence';
import { root } from './root';
import { getUser } from './state/user';
import { showUnsentSets } from './unsentSets';

/** Whether a write to the phone's storage fails, by its number since the start of the test. */
let isRefused: (write: number) => boolean;
let writes: number;

function onPhone<Store extends object>(store: Store, methods: (keyof Store)[]): void {
  for (const method of methods) {
    const real = store[method] as (...given: unknown[]) => Promise<void>;
    jest.spyOn(store, method as never).mockImplementation((async (...given: unknown[]) => {
      writes += 1;
      if (isRefused(writes)) throw new Error('no write');
      return real.apply(store, given);
    }) as never);
  }
}

beforeAll(() => {
  onPhone(keyValueStore, ['set', 'multiSet', 'remove']);
  onPhone(protectedStore, ['set', 'remove']);
});

beforeEach(async () => {
  isRefused = () => false;
  await AsyncStorage.clear();
  await protectedStore.remove('session');
  writes = 0;
});

/** Starts the app with what the phone has stored. */
async function start() {
  root.touched.clear();
  const store = createAppStore(followUser);
  const persistor = persist(store);
  await persistor.restored;
  await showUnsentSets();
  return { store, save: persistor.flush };
}

type App = Awaited<ReturnType<typeof start>>;

const signIn = ({ store }: App, id: number) =>
  store.dispatch({ type: 'LoginSucc', data: { ac: `T${id}`, user: { id, info: { name: `name ${id}` } } } });
const load = ({ store }: App, id: number) =>
  store.dispatch({ type: 'SetSubs', data: { subs: [{ id: id * 10, program_id: 203 }] } });

type Step = (app: App) => unknown;

const signOut: Step = ({ store }) => store.dispatch({ type: 'Logout' });

/** Sara (1) logs a set without a connection. Then Omar (2) signs in, whether or not Sara has signed out. */
const story = (isSignedOut: boolean): Step[] => [
  (app) => signIn(app, 1),
  (app) => load(app, 1),
  async () => {
    const sets = [{ signature: '1-10-1-1-73-12-2603011', set_count: '12', new: true }];
    await logSets(73, sets);
  },
  ...(isSignedOut ? [signOut] : []),
  (app) => signIn(app, 2),
  (app) => load(app, 2),
];

const isOnPhone = async () => {
  const texts = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  // `setNumbers` contains the beginning of the signature, but no sets.
  return texts.some(([key, text]) => key !== 'setNumbers' && text?.includes('1-10-1-1-73'));
};

async function tell(steps: Step[], isSavedBetween: boolean): Promise<void> {
  givenAnswers(() => 'no answer');
  const app = await start();
  for (const step of steps) {
    await step(app);
    if (isSavedBetween) await app.save();
  }
  await settle();
  await app.save();
}

/** Whatever the phone has stored, it must all belong to one user. */
async function check(): Promise<void> {
  isRefused = () => false;
  const isLogged = await isOnPhone();
  const sent = givenAnswers(() => ({ body: {} }));
  const app = await start();
  const { appState, subsState, workoutsRecordsState } = app.store.getState();
  const id = appState.ac ? appState.user?.id : undefined;
  const ofOthers = (subsState.subs ?? []).filter((sub) => sub.id !== Number(id) * 10);
  expect([id, ofOthers]).toEqual([id, []]);
  if (id === 2) expect(workoutsRecordsState.logs).toEqual({});
  expect(appState.user?.info?.name).toBe(id && `name ${id}`);

  signIn(app, 2);
  await settle();
  void updateWorkoutLogsState();
  await settle();
  expect(sent).toEqual([]);
  signIn(app, 1);
  await settle();
  expect('73' in root.state.workoutsRecordsState.logs).toBe(isLogged);
  void updateWorkoutLogsState();
  await settle();
  expect(sent.map(({ url, body }) => [url.split('=')[1], body?.includes('1-10-1-1-73')])).toEqual(
    isLogged ? [['T1', true]] : [],
  );
}

describe.each([
  ['each step is saved', true, true],
  ['all of it happens in one moment', true, false],
  ['nobody signs out', false, true],
])('two people on one phone, %s', (_title, isSignedOut, isSavedBetween) => {
  const steps = story(isSignedOut);

  test('nothing is lost or mixed, whichever write is the last one', async () => {
    await tell(steps, isSavedBetween);
    const all = writes;
    expect(all).toBeGreaterThan(5);
    await check();
    for (let last = 0; last < all; last++) {
      await AsyncStorage.clear();
      await protectedStore.remove('session');
      writes = 0;
      isRefused = (write) => write > last;
      await tell(steps, isSavedBetween);
      await check();
    }
  });

  test('nor when a single write fails', async () => {
    await tell(steps, isSavedBetween);
    const all = writes;
    for (let failing = 1; failing <= all; failing++) {
      isRefused = () => false;
      await AsyncStorage.clear();
      await protectedStore.remove('session');
      writes = 0;
      isRefused = (write) => write === failing;
      await tell(steps, isSavedBetween);
      expect(await isOnPhone()).toBe(true);
      await check();
    }
  });
});

test("who takes over from somebody ends that one's conversations and messages", async () => {
  const left: string[] = [];
  const signOutOf = (name: string) => ({ signOut: () => void left.push(`${name} ${getUser().id}`) });
  provide({
    IntercomManager: { ...services.IntercomManager, ...signOutOf('messenger') },
    CustomerIOManager: { ...services.CustomerIOManager, ...signOutOf('messages') },
  });
  const app = await start();
  signIn(app, 1);
  signIn(app, 1);
  expect(left).toEqual([]);
  signIn(app, 2);
  expect(left).toEqual(['messenger 1', 'messages 1']);
});

test('the pushes of whoever is replaced end here, also those of a guest who becomes a member', async () => {
  const app = await start();
  const left: unknown[] = [];
  const signOutOf = jest
    .spyOn(services.CloudMessagingManager, 'signOut')
    .mockImplementation(() => void left.push(getUser().id));
  signIn(app, 1);
  signIn(app, 1);
  signIn(app, 2);
  app.store.dispatch({ type: 'SetInfo', data: { reg_method: 'guest' } });
  signIn(app, 3);
  signOut(app);
  expect(left).toEqual([1, 2, 3]);
  signOutOf.mockRestore();
});

/*
 * Checks where the splash leads and how long it waits for the update check, the start-up data and
 * a trainer. Time is faked, and the network, the update check and the service are replaced, so
 * each test sets its conditions, opens a Splash over a prepared store and moves the clock. The
 * calls to navigate show the chosen screen, and the waits just before and after a limit pin down
 * its moment. Dispatches to the store stand in for answers that come late.
 */
import { replaceFetch } from '../../platform/http';
import { State, store } from '../../store';
import { fakeTime, serve, settle } from '../../store/actions/testing';
import { restored } from '../../store/createStore';
import type { AppState } from '../../store/types';
import { Splash } from './Splash';

/**
 * One object for the whole file: a test changes isFetching on it while a splash is running, and
 * the splash sees the new value.
 */
const mockCheck = { syncCodePush: async () => undefined, isFetching: false };
jest.mock('../../services/updateCheck', () => ({ CodePushInit: jest.fn(() => mockCheck) }));
let mockTakesUpdates = true;
jest.mock('../../platform/updates', () => ({ takesUpdates: () => mockTakesUpdates }));
jest.mock('../../ui/CacheManager', () => ({ cacheManager: { cachingMultipleFiles: async () => true } }));

let mockConnected = true;
jest.mock('../../platform/network', () => ({
  getNetInfo: async () => ({ isConnected: mockConnected }),
  watchConnection: () => () => undefined,
}));

const TRAINER = { id: 3, info: { name: 'Omar' } };
const MEMBER = { ac: 'T', user: { id: 1, info: { finish_wizard: true } } };
/**
 * There is a gender but no finish_wizard, which makes the questionnaire unfinished without sending
 * her back to the quiz.
 */
const NEWCOMER = { ac: 'T', user: { id: 1, info: { gender: 'female', goal: [] } } };

let navigate: jest.Mock;
let spinner: jest.Mock;

/**
 * Settles after the timers, so that promises they started are done before the test looks at the
 * result.
 */
const pass = async (milliseconds: number) => {
  await jest.advanceTimersByTimeAsync(milliseconds);
  await settle();
};
/**
 * Sets the value that open() had put back to 0, which is how the splash learns that the check is
 * over.
 */
const updateCheckEnds = () => store.dispatch({ type: 'CPState', message: '', value: 1 });

/** Opens a splash over the given state, and waits until its first requests are answered. */
async function open(state: Partial<AppState>): Promise<Splash> {
  // The store is shared by the tests, so the user of the one before has to go first. The given
  // state is spread last and can therefore also take a default away, as startupdata: undefined
  // does.
  store.dispatch({ type: 'Logout' });
  const appState = {
    startupdata: {},
    trainers: undefined,
    cpvalue: 0,
    appLastActive: '2025-03-05',
    ...state,
  };
  store.dispatch(restored({ appState }));
  const splash = new Splash({ navigate } as never, spinner);
  splash.mount();
  await settle();
  return splash;
}

beforeEach(() => {
  fakeTime(new Date(2025, 2, 5, 9));
  mockConnected = true;
  mockTakesUpdates = true;
  mockCheck.isFetching = false;
  navigate = jest.fn();
  spinner = jest.fn();
  // The limit for an update that is being fetched, in milliseconds. Tests that call serve again
  // choose their own answers.
  serve({ 'GET /cp_config': { body: { cpWaitTime: 30_000 } } });
});
afterEach(() => jest.useRealTimers());

it('moves on 2 s after the update check is done, whatever the limit is', async () => {
  await open(MEMBER);
  await pass(3000);
  updateCheckEnds();
  // The check ended at 3000 ms, and the screen opens at 5500 ms, not at 5499.
  await pass(2499);
  expect(navigate).not.toHaveBeenCalled();
  await pass(1);
  expect(navigate.mock.calls).toEqual([['Tabbed']]);
  // A long wait afterwards shows that no leftover timer navigates a second time.
  await pass(60_000);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(spinner).not.toHaveBeenCalled();
});

it('where no update can come, it opens the first screen as soon as the direction was looked at', async () => {
  mockTakesUpdates = false;
  const calls = serve({});
  await open(MEMBER);
  updateCheckEnds();
  await pass(10);
  expect(navigate.mock.calls).toEqual([['Tabbed']]);
  // The waiting time for updates isn't asked for where none can come.
  expect(calls.map(({ name }) => name)).not.toContain('GET /cp_config');
});

it('waits for start-up data that it never had no longer than until they are there', async () => {
  mockTakesUpdates = false;
  // This request stays open, so the dispatch below is what delivers the data.
  serve({ 'GET /startupdata': 'no answer' });
  await open({ startupdata: undefined });
  updateCheckEnds();
  await pass(1000);
  expect(navigate).not.toHaveBeenCalled();
  store.dispatch({ type: 'SetStartupData', data: {} });
  await pass(10);
  expect(navigate.mock.calls).toEqual([['Intro']]);
});

it('offline it moves on after 2 s, and waits 5 s more for start-up data that it never had', async () => {
  mockConnected = false;
  serve({ 'GET /cp_config': 'no answer', 'GET /startupdata': 'no answer' });
  await open({ startupdata: undefined });
  // Both waits together end at 7500 ms.
  await pass(7499);
  expect(navigate).not.toHaveBeenCalled();
  await pass(1);
  expect(navigate).toHaveBeenCalledWith('Intro');
});

it.each<[string, Partial<AppState>, string]>([
  ['a member', MEMBER, 'Tabbed'],
  ['somebody new', { startupdata: undefined }, 'Intro'],
  ['somebody in the questionnaire without a trainer', NEWCOMER, 'Tabbed'],
])('a line that swallows every request holds %s back for 9 s', async (_who, state, screen) => {
  // These promises neither resolve nor fail, so the splash has to move on by its own limits. The
  // two waits below put that moment between 8990 and 9010 ms.
  replaceFetch(() => new Promise(() => undefined));
  await open(state);
  await pass(8990);
  expect(navigate).not.toHaveBeenCalled();
  await pass(20);
  expect(navigate.mock.calls).toEqual([[screen]]);
  await pass(60_000);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('an update that is being fetched may take as long as the service says, and shows that it works', async () => {
  mockCheck.isFetching = true;
  await open(MEMBER);
  await pass(10_000);
  expect(spinner).toHaveBeenCalledTimes(1);
  // Together with the 10 seconds before, this comes to 30,499 ms. The screen opens one millisecond
  // later, half a second after the 30 seconds that the service allows.
  await pass(20_499);
  expect(navigate).not.toHaveBeenCalled();
  await pass(1);
  expect(navigate).toHaveBeenCalledWith('Tabbed');

  navigate.mockClear();
  await open(MEMBER);
  await pass(12_000);
  // The fetch ends long before the limit, and the splash moves on within a second instead of using
  // up the 30.
  mockCheck.isFetching = false;
  await pass(1000);
  expect(navigate).toHaveBeenCalledWith('Tabbed');
});

it('a new day clears what belongs to the day before', async () => {
  const endedDays = [{ date: '2025-03-04', day: 1, week: 1 }];
  // The clock stands on 5 March 2025. Last active on that day, the member keeps the ended day;
  // last active on the 4th, the list is emptied. Both runs leave the 5th as the last active day.
  for (const [appLastActive, left] of [
    ['2025-03-05', 1],
    ['2025-03-04', 0],
  ] as const) {
    await open({ ...MEMBER, appLastActive, endedDays });
    updateCheckEnds();
    await pass(2000);
    expect(State.getAppState().endedDays).toHaveLength(left);
    expect(State.getAppState().appLastActive).toBe('2025-03-05');
  }
});

it('whoever left before telling the gender goes on in the quiz, without a way back', async () => {
  const calls = serve({});
  await open({ ac: 'T', user: { id: 1, info: {} } });
  updateCheckEnds();
  await pass(2500);
  expect(navigate.mock.calls).toEqual([['Wizard', { hideBack: true }]]);
  // Without a gender no trainer is looked for.
  expect(calls.map(({ name }) => name)).not.toContain('POST /program/match');
});

describe('an unfinished questionnaire', () => {
  const choose = async (state: Partial<AppState>) => {
    await open(state);
    updateCheckEnds();
    await pass(2500);
  };

  it('goes on with the trainer at hand', async () => {
    await choose({ ...NEWCOMER, trainers: [TRAINER] });
    expect(navigate.mock.calls).toEqual([['Chat', { profile: TRAINER }]]);
  });

  it('has a trainer found by the answers so far; one who comes late opens over the tabs', async () => {
    const calls = serve({ 'POST /program/match': 'no answer' });
    await choose(NEWCOMER);
    const match = calls.find(({ name }) => name === 'POST /program/match');
    // The gender and the empty goal are her own answers. The other fields are filled in for
    // questions that she hasn't answered yet.
    expect(match?.body).toEqual({
      payload: {
        gender: 'female',
        target: 'muscle',
        focus: 'all',
        weight_target: 'slow_loss',
        goal: [],
        place: 'home',
      },
    });
    // With no trainer in sight, the tabs open within these 15 seconds, so a slow match doesn't
    // hold her on the splash.
    await pass(15_000);
    expect(navigate.mock.calls).toEqual([['Tabbed']]);
    store.dispatch({ type: 'Trainers', data: [TRAINER] });
    store.dispatch({ type: 'Refresh' });
    // The chat has opened by the time both dispatches return, without any timer. It comes after
    // the tabs, which stay below it.
    expect(navigate.mock.calls).toEqual([['Tabbed'], ['Chat', { profile: TRAINER }]]);
  });

  it('a trainer found for the next user of the phone opens nothing', async () => {
    serve({ 'POST /program/match': 'no answer' });
    await choose(NEWCOMER);
    // Logging out ends the wait for good: neither the late trainer nor the time limit, which
    // opened the tabs in the test before, may navigate now.
    store.dispatch({ type: 'Logout' });
    store.dispatch({ type: 'Trainers', data: [TRAINER] });
    await pass(15_000);
    expect(navigate).not.toHaveBeenCalled();
  });
});

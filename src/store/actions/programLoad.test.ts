/*
 * Checks how the program, workout and meal loads merge a server answer into the stored
 * subscription: whose days win, which loader shows, when points are kept, and what a failed or
 * refused load leaves to the next one. A test usually fills the store with `given`, sets the
 * server's answers with `serve`, dispatches a load, and then reads the store or the recorded
 * actions and calls. The clock is faked, so pauses between retries pass only when a test advances
 * it. The loader also keeps state in module variables outside the store, so the order of loads
 * within a test matters.
 */
import { API } from '../../api/API';
import type { Position, Sub, User } from '../../api/records';
import { keyValueStore } from '../../platform/keyValueStore';
import { quietServices, services } from '../../runtime/services';
import { State } from '../state';
import { resetStore } from '../testing';
import type { AppState } from '../types';
import { reportEfforts } from './effortReports';
import { getNutrition, getWorkouts, loadSubs } from './index';
import { isLoadDue } from './programLoad';
import { daysBefore } from './programRecord';
import { type Call, fakeTime, namesOf, serve, settle } from './testing';

/**
 * Both dates are built in local time, and months count from 0, so 2 is March. `TODAY` has to name
 * the same day as `WEDNESDAY`, or `given` would make each load look like the first of a new day.
 */
const WEDNESDAY = new Date(2026, 2, 4, 0, 30);
const SATURDAY = new Date(2026, 2, 7, 9);
const TODAY = '2026-03-04';

const day = (id: number, title: string) => ({ id, day: id, week: 1, title });
/**
 * `own` replaces whole top-level fields: passing a `range` drops the default `follow` with it. The
 * default position, week 1 day 2, has one day before it.
 */
const sub = (own: Partial<Sub> = {}): Sub => ({
  id: 7,
  program_id: 203,
  type: 'Premium',
  range: { days: 84, follow: { week: 1, day: 2 } },
  workout: { schedule: [day(1, 'server'), day(2, 'server'), day(3, 'server')] },
  nutration: { shopping_list: { 1: { protein: [{ name: 'Eggs' }] } } },
  ...own,
});
/**
 * Two days against the server's three. The titles thus show whose copy of a day won, and the third
 * day can come from the server alone.
 */
const stored = sub({ workout: { schedule: [day(1, 'mine'), day(2, 'mine')] } });

/**
 * `record` is spread last, so it can replace the default `subs`, even with undefined.
 */
const profile = (record: object = {}) => ({
  'GET /get_profile': { body: { data: { Profile: { subs: [sub()], ...record } } } },
  'GET /user/me': { body: { id: 1, info: {} } },
  'GET /sessions/': { body: { sessions: [] } },
});
const failing = { 'GET /get_profile': { status: 500 } };

/**
 * The subscriptions are copied because loads change the stored record in place, which would
 * otherwise carry over into `stored` and later tests. With `subLastRetrieve` at `TODAY`, no new
 * day begins unless a test says so.
 */
function given({ subs = [stored], ...appState }: Partial<AppState> & { subs?: Sub[] } = {}) {
  return resetStore({
    appState: { ac: 'T', user: { id: 1, info: {} }, subLastRetrieve: TODAY, ...appState },
    subsState: { subs: JSON.parse(JSON.stringify(subs)) },
  });
}

const titles = () => State.getDefaultSub().workout?.schedule?.map(({ title }) => title);

beforeEach(() => {
  Object.assign(services, quietServices());
  fakeTime(WEDNESDAY);
});
afterEach(() => jest.useRealTimers());

// A missing position has no days before it, and a missing day counts as day 1. Week 3, day 2 gives
// two full weeks and one day: 2 * 7 + 1 = 15.
it.each([
  [undefined, 0],
  [null, 0],
  [{ week: 2 }, 7],
  [{ week: 1, day: 1 }, 0],
  [{ week: 2, day: 1 }, 7],
  [{ week: 3, day: 2 }, 15],
])('counts the days before %j', (position, count) => {
  const days = daysBefore(position);
  expect(days).toHaveLength(count);
  if (count) expect(days[0]).toEqual({ day: 1, week: 1 });
});

describe('the full load', () => {
  it('stores the program and ends the loaders', async () => {
    const store = given();
    const supplement = { schedule: [{ sections: [] }, {}, {}] };
    serve(
      profile({ subs: [sub({ supplement }), sub({ id: 8 })], gameinfo: { points: 5 }, set_game_info: 1 }),
    );

    expect(await store.dispatch(loadSubs())).toBe(true);
    // With a program in the answer, the loaders end only after a follow-up request for the user,
    // which `loadSubs` doesn't wait for.
    await settle();

    const { subsState, appState } = store.getState();
    expect(subsState).toMatchObject({ loadedSub: true, gameInfo: { points: 5 }, subs: [{ id: 7 }] });
    expect(subsState.subs?.[0].supplement?.schedule).toHaveLength(1);
    expect(subsState.subs?.[0].follow).toEqual([{ day: 1, week: 1 }]);
    expect(appState).toMatchObject({ busy2: false, silentBusy: false, error: '' });
  });

  // The arguments are `set_game_info`, `resetCalendar` and `source`. A swap also follows a change
  // on the server, yet it keeps the local days, unlike a new week or a new program.
  it.each<[string, Parameters<typeof loadSubs>, string]>([
    ['a screen', [true, false, undefined], 'mine'],
    ['a swap', [false, false, 'swap'], 'mine'],
    ['a new week', [true, false, 'movenextweek'], 'server'],
    ['a new program', [true, false, 'matchandchange'], 'server'],
    ['a calendar reset', [true, true, undefined], 'server'],
  ])('for %s shows the days as changed by: %3$s', async (_name, args, expected) => {
    const store = given();
    serve(profile());
    await store.dispatch(loadSubs(...args));
    expect(titles()).toEqual([expected, expected, 'server']);
  });

  it.each<[string, Partial<Sub>]>([
    [
      'other days of rest',
      { workout: { schedule: [day(1, 'server'), { ...day(2, 'server'), is_rest: true }] } },
    ],
    ['other settings', { program: { info: { duration: 30 } } }],
  ])('shows the days as another device has had them built, with %s', async (_, rebuilt) => {
    const store = given({ subs: [{ ...stored, program: { info: { duration: 40 } } }] });
    serve(profile({ subs: [sub(rebuilt)] }));
    await store.dispatch(loadSubs());
    expect(titles()?.slice(0, 2)).toEqual(['server', 'server']);
  });

  // The mark that the server's days are due is set before the request, so it survives the failure.
  // Either kind of load then has to honour it and clear it, which the second reload proves by
  // keeping the local day again.
  it("that should have brought the server's days and failed leaves that to the next one", async () => {
    for (const [reload, answer] of [
      [loadSubs(), profile()],
      [getWorkouts(), { 'GET /workout_program': { body: sub() } }],
    ] as const) {
      const store = given();
      serve(failing);
      await store.dispatch(loadSubs(true, true, 'Flashes'));
      serve(answer);
      await store.dispatch(reload);
      expect(titles()).toEqual(['server', 'server', 'server']);

      const mine = sub({ workout: { schedule: [day(1, 'mine')] } });
      // Puts a local day back. The store holds the server's days by now, so a reload couldn't
      // otherwise show which copy it prefers.
      store.dispatch({ type: 'UpdateSub', data: mine });
      await store.dispatch(reload);
      expect(titles()).toEqual(['mine', 'server', 'server']);
      await settle();
    }
  });

  // The stored reminder has an old title and no place in the program. The load gives it the title
  // and position of day 2, where the program stands, and saves it with its date and the water
  // setting intact. Once the server returns the renamed reminder, there is nothing left to save.
  it('names the reminder after a change of the program or the language, once', async () => {
    const user = (title: string, place?: Position) => {
      const next_workout = { schedule: '2026-03-06T16:30:00.000Z', schedule_type: 'date', title, ...place };
      return { id: 1, info: { notification_system: { next_workout, water: { enabled: true } } } };
    };
    const onPhone = jest.spyOn(services.CloudMessagingManager, 'reBuildNotificationSystem');
    const store = given({ user: user('before') as User, subs: [] });
    const renamed = user('server', { day: 2, week: 1 });
    const answers = { ...profile(), 'GET /user/me': { body: user('before') } };
    const savesIn = (calls: Call[]) => calls.filter(({ body }) => (body as User)?.info?.notification_system);
    const calls = serve({ ...answers, 'PATCH /user/info': { body: renamed } });

    await store.dispatch(loadSubs());
    await settle();
    expect(savesIn(calls)).toEqual([expect.objectContaining({ body: { info: renamed.info } })]);
    expect(onPhone).toHaveBeenLastCalledWith(renamed.info.notification_system);

    const later = serve({ ...answers, 'GET /user/me': { body: renamed } });
    await store.dispatch(loadSubs());
    await settle();
    expect(savesIn(later)).toEqual([]);
  });

  it('takes back no points that are booked while it looks for done days', async () => {
    const { dispatch } = given();
    serve(profile({ gameinfo: { points: 5 } }));
    await dispatch(loadSubs());
    // Books the points at the moment the load reads the done days, after it has already accepted
    // the answer's 5. The load compares the stored `gameInfo` before and after that read, and
    // drops its own when the two differ.
    const read = jest.spyOn(keyValueStore, 'get').mockImplementation(async (entry) => {
      if (entry.includes('doneDays')) dispatch({ type: 'SET_GAME_INFO', gameInfo: { points: 17 } });
      return null;
    });
    await dispatch(loadSubs());
    read.mockRestore();
    expect(State.getUserPoints()).toBe(17);
  });

  it('takes back no points that were earned while it was under way', async () => {
    const { dispatch } = given();
    serve(profile({ gameinfo: { points: 5 } }));
    await dispatch(loadSubs());
    expect(State.getUserPoints()).toBe(5);
    // Not awaited, so the 10 points are stored before the answer arrives. The comparison around
    // the done days starts too late to notice them. What `awaitGameInfo` returned before the
    // request has to reject the 5.
    const load = dispatch(loadSubs());
    dispatch({ type: 'SET_GAME_INFO', gameInfo: { points: 10 } });
    await load;
    expect(State.getUserPoints()).toBe(10);

    // The service may count the actions only after it has written its answer.
    let arrive = () => {};
    jest.spyOn(API, 'LogUserActions').mockReturnValueOnce(
      new Promise((_, reject) => {
        arrive = reject;
      }),
    );
    const report = reportEfforts([{ id: 1, quantity: 1 }], [], {});
    await dispatch(loadSubs());
    expect(State.getUserPoints()).toBe(10);
    // Fails the report. While it was pending, a load left the 10 points alone. Now that it has
    // ended, even without success, the server's 5 counts again.
    arrive();
    await report;
    await dispatch(loadSubs());
    expect(State.getUserPoints()).toBe(5);
  });

  it('takes the days of another subscription as they come', async () => {
    const store = given();
    serve(profile({ subs: [sub({ id: 9 })] }));
    await store.dispatch(loadSubs());
    expect(titles()).toEqual(['server', 'server', 'server']);
  });

  // The silent loader needs three things: the source "home", a stored program, and meals that
  // belong to the current week. On Saturday a new week begins, so the first load of that day shows
  // the full loader, and a later one is silent again.
  it.each([
    ['home', TODAY, WEDNESDAY, [stored], 'SilentBusy'],
    ['home', TODAY, WEDNESDAY, [], 'Busy2'],
    ['home', TODAY, SATURDAY, [stored], 'Busy2'],
    ['home', '2026-03-07', SATURDAY, [stored], 'SilentBusy'],
    ['', TODAY, WEDNESDAY, [stored], 'Busy2'],
  ] as const)('from "%s", last on %s, on %s: the right loader', async (source, last, now, subs, type) => {
    jest.setSystemTime(now);
    const store = given({ subLastRetrieve: last, subs: [...subs] });
    serve(failing);
    await store.dispatch(loadSubs(true, false, source));
    const loaders = store.actions.filter((action) => /Busy/.test(action.type));
    expect(loaders).toEqual([{ type }]);
  });

  // The same Saturday start as in the table above, but the plan loaded in advance carries this
  // week's date, 2026-03-07, so nothing outdated would show.
  it("shows a new week's meals while it loads, if they were stored before", async () => {
    jest.setSystemTime(SATURDAY);
    const nextWeekNutrition = { saturday: '2026-03-07', schedule: [{ day: 1, week: 1 }] };
    const store = given({ nextWeekNutrition });
    serve(failing);
    await store.dispatch(loadSubs(true, false, 'home'));
    expect(store.actions).toContainEqual({ type: 'SilentBusy' });
  });

  // A status 500 is still an answer, so it neither marks the connection as missing nor clears an
  // earlier mark; only a stored program clears it. On Saturday the stored meals date from
  // 2026-02-28, which is before 2026-03-07, so a load is due without any failure. The mark belongs
  // to one user, and signing in as another voids it.
  it('is due with a new connection if it has found none, or if a new week has begun', async () => {
    const store = given();
    const load = async (answers: Parameters<typeof serve>[0]) => {
      serve(answers);
      await store.dispatch(loadSubs());
      return isLoadDue();
    };
    expect(await load(failing)).toBe(false);
    expect(await load({ 'GET /get_profile': 'no answer' })).toBe(true);
    expect(await load(failing)).toBe(true);
    expect(await load(profile())).toBe(false);
    jest.setSystemTime(SATURDAY);
    expect(await isLoadDue()).toBe(true);
    expect(await load(profile())).toBe(false);

    await load({ 'GET /get_profile': 'no answer' });
    store.dispatch({ type: 'LoginSucc', data: { ac: 'T2', user: { id: 2, info: {} } } });
    expect(await isLoadDue()).toBe(false);
  });

  // Whether the user was a member is read before the request, since storing the answer overwrites
  // what it is judged by.
  it('sees the end of a membership', async () => {
    const store = given({ endedDays: [{ date: TODAY, day: 1, week: 1 }] });
    store.dispatch({ type: 'SetSubs', data: { subs: [stored], subinfo: { status: 1 } } });
    const visibility = jest.spyOn(services.IntercomManager, 'setInAppMessageVisibility');
    serve(profile({ subs: [sub({ type: 'Free', range: { days: 0 } })], subinfo: { status: 0 } }));

    await store.dispatch(loadSubs());

    expect(visibility).toHaveBeenCalledWith('GONE');
    expect(store.getState().appState.endedDays).toEqual([]);
  });

  it('keeps the calendar of a member whose membership comes in the program record', async () => {
    const endedDays = [{ date: TODAY, day: 1, week: 1 }];
    const gift = sub({ type: 'Free', subinfo: { status: 1 } });
    const store = given({ endedDays, subs: [gift] });
    serve(profile({ subs: [gift] }));
    await store.dispatch(loadSubs());
    expect(store.getState().appState.endedDays).toEqual(endedDays);
  });

  // The failed load has already stored today's date, so the second one no longer sees a new day.
  // Only the note made by the first tells it that the metrics are old. The third load finds that
  // note used up.
  it('refreshes the metrics of a new day once, also when the first load of the day fails', async () => {
    const refresh = jest.spyOn(services.metrics, 'fetchMetricsData');
    const store = given({ subLastRetrieve: '2026-03-03', markedMeals: [{ id: 1, day: 1, week: 1 }] });
    serve(failing);
    await store.dispatch(loadSubs());
    expect(store.getState().appState).toMatchObject({ markedMeals: [], subLastRetrieve: TODAY });
    expect(refresh).not.toHaveBeenCalled();

    serve(profile());
    await store.dispatch(loadSubs());
    await settle();
    await store.dispatch(loadSubs());
    expect(refresh.mock.calls).toHaveLength(1);
  });

  it.each([
    [true, 'حدث خطأ!'],
    [false, ''],
  ])('that fails ends the loaders; connected: %s', async (isConnected, error) => {
    const store = given();
    store.dispatch({ type: 'CONNECTION_CHANGED', isConnected });
    serve({ 'GET /get_profile': 'no answer' });
    expect(await store.dispatch(loadSubs())).toBe(false);
    expect(store.getState().appState).toMatchObject({ busy2: false, error });
    expect(titles()).toEqual(['mine', 'mine']);
  });

  it('ends the loader when the answer holds no program', async () => {
    const store = given();
    serve(profile({ subs: undefined }));
    await store.dispatch(loadSubs());
    expect(store.getState().appState.busy2).toBe(false);
    expect(titles()).toEqual(['mine', 'mine']);
  });

  // Each order raises the count, and the result carries it as `days`, so 2 proves that a second
  // operation ran. The plain load is refused while the first runs and resolves to false. The one
  // that follows a change waits for the first to end and then starts anew, hence the second
  // stretch of time.
  it.each(['movenextweek', 'Flashes'] as const)(
    'runs again after the one under way when it has to show a change (%s)',
    async (source) => {
      const store = given({ startupdata: { features: ['asyncApi'] } });
      let orders = 0;
      serve({
        ...profile(),
        'GET /async/operation/get_profile': () => ({ status: 202, body: { orderId: `o${++orders}` } }),
        'GET /async/fetchResult': () => ({
          body: { status: 'done', result: { data: { Profile: { subs: [sub({ days: orders })] } } } },
        }),
      });
      const first = store.dispatch(loadSubs());
      const plain = store.dispatch(loadSubs());
      const changed = store.dispatch(loadSubs(true, false, source));

      await jest.advanceTimersByTimeAsync(3000);
      await settle();
      expect(await Promise.all([first, plain])).toEqual([true, false]);
      await jest.advanceTimersByTimeAsync(3000);
      await settle();
      expect(await changed).toBe(true);
      expect(State.getDefaultSub().days).toBe(2);
    },
  );

  it('takes only a record for a program, from a long-running operation too', async () => {
    for (const features of [[], ['asyncApi']]) {
      const store = given({ startupdata: { features } });
      const result = { data: { Profile: 'busy' } };
      serve({
        'GET /get_profile': { body: result },
        'GET /async/operation/get_profile': { status: 202, body: { orderId: 'o1' } },
        'GET /async/fetchResult': { body: { status: 'done', result } },
      });
      const outcome = store.dispatch(loadSubs());
      await jest.advanceTimersByTimeAsync(3000);
      expect(await outcome).toBe(false);
      expect(titles()).toEqual(['mine', 'mine']);
    }
  });

  it('leaves what was ticked on the shopping list, also when that has changed', async () => {
    const store = given({ cartItems: ['Eggs'], cartWeek: '2026-02-28' });
    const nutration = { shopping_list: { 1: { protein: [{ name: 'Oats' }] } } };
    serve({
      ...profile({ subs: [sub({ nutration })] }),
      'GET /nut_program': { body: { cart: { None: [] } } },
    });
    expect(await store.dispatch(loadSubs())).toBe(true);
    expect(await store.dispatch(getNutrition())).toBe(true);
    expect(State.getCart()).toEqual(['Eggs']);
  });

  // The same event is served each time, so a reload that could start another would go on without
  // end. Two profile requests are right: the first load and the reload it caused.
  it('fetches server events that may not start the next reload, when one has started this', async () => {
    const store = given();
    const event = { status: 200, body: { events: [{ name: 'server_clear_cache' }] } };
    const calls = serve({ ...profile(), 'GET /flash/userFlashes': event });
    await store.dispatch(loadSubs(false));
    await settle();
    await settle();
    expect(namesOf(calls).filter((name) => name === 'GET /get_profile')).toHaveLength(2);
  });
});

describe('the workout load', () => {
  const answer = (id: number) => ({
    id,
    program_id: 203,
    range: { follow: { week: 2, day: 1 } },
    workout: { schedule: [day(1, 'server')] },
  });

  // The server sends one day here and the stored record has two; both local days stay. Week 2, day
  // 1 puts seven days into `follow`.
  it('keeps the rest of the record and what the user changed', async () => {
    const store = given({ endedDays: [{ date: TODAY, day: 1, week: 1 }] });
    serve({ 'GET /workout_program': { body: answer(7) } });
    const before = State.getDefaultSub();
    expect(await store.dispatch(getWorkouts(0, { type: 'SHOW_NUTR_POPUP', showNutrPopup: true }))).toBe(true);
    const { subsState, appState } = store.getState();
    expect(titles()).toEqual(['mine', 'mine']);
    // A new record: otherwise, no screen that selects it would redraw.
    expect(State.getDefaultSub()).not.toBe(before);
    expect(subsState.subs?.[0]).toMatchObject({ type: 'Premium', nutration: stored.nutration });
    expect(subsState.subs?.[0].follow).toHaveLength(7);
    expect(appState).toMatchObject({ busy2: false, showNutrPopup: true });
    expect(appState.endedDays).toHaveLength(1);
  });

  // The old id has to be read before the answer is merged into the record, or 7 and 8 could no
  // longer be told apart.
  it('empties the calendar when the program is another one', async () => {
    const store = given({ endedDays: [{ date: TODAY, day: 1, week: 1 }], lastFollowDate: TODAY });
    serve({ 'GET /workout_program': { body: answer(8) } });
    await store.dispatch(getWorkouts());
    expect(titles()).toEqual(['server']);
    expect(store.getState().appState).toMatchObject({ endedDays: [], lastFollowDate: 'REST_CASE' });
  });

  // Ten retries after the first try make eleven calls with ten pauses of 1000 ms, so 10 seconds
  // are just enough. The loader starts again with each try, but the error waits for the last.
  it('tries eleven times, a second apart, and reports one error', async () => {
    const store = given();
    const calls = serve({ 'GET /workout_program': 'no answer' });
    const outcome = store.dispatch(getWorkouts());
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await outcome).toBe(false);
    expect(calls).toHaveLength(11);
    expect(store.actions).toEqual([
      ...Array(11).fill({ type: 'Busy2' }),
      { type: 'Error', data: 'حدث خطأ!' },
    ]);
  });
});

// The follow-up waits 500 ms, so at first only this week's meals have been requested. The refresh
// has to precede the next week's request, which would otherwise fetch the plan made before it.
it('loads the meals, then the next week', async () => {
  const store = given();
  const calls = serve({ 'GET /nut_program_nw': { body: { weeks: 2 } } });
  await store.dispatch(getNutrition());
  expect(store.getState()).toMatchObject({ subsState: { loadedSub: true }, appState: { busy2: false } });
  expect(namesOf(calls)).toEqual(['GET /nut_program']);
  await jest.advanceTimersByTimeAsync(500);
  await settle();
  expect(namesOf(calls).slice(1)).toEqual(['GET /nut_program_refresh', 'GET /nut_program_nw']);
  expect(State.getNextWeekNutrition()).toMatchObject({ weeks: 2 });
});

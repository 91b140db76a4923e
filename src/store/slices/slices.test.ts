import { settings } from '../../api/settings';
import { root } from '../root';
import { resetStore } from '../testing';
import { ACTION_TYPES as METRICS } from './metricsState';

const member = (id: number, info = {}) => ({ id, username: `u${id}`, info });
const signIn = (id: number, info = {}) =>
  ({ type: 'LoginSucc', data: { ac: `T${id}`, user: member(id, info) } }) as const;

test('reducers read the state from before the action, subscribers the new one', () => {
  const store = resetStore({
    subsState: { subs: [{ id: 7, program_id: 203 }] },
    appState: { user: { id: 1, info: {} } },
  });
  const seen: unknown[] = [];
  store.subscribe(() => seen.push([root.state === store.getState(), root.state.appState.prevID]));
  store.dispatch({ type: 'ENDED_DAYS', date: '2026-03-05', day: 1, week: 1 });
  expect(root.state.appState.endedDays).toEqual([{ date: '2026-03-05', day: 1, week: 1, sub_id: 7 }]);
  // Three slices note the user who signs out, although the first one has removed the user from the state by then.
  store.dispatch({ type: 'Logout' });
  const { appState, metricsState, workoutsRecordsState } = root.state;
  expect([appState.prevID, metricsState.prevID, workoutsRecordsState.prevID]).toEqual([1, 1, 1]);
  expect(seen).toEqual([
    [true, undefined],
    [true, 1],
  ]);
});

test('a deferred action gets dispatch and state, and its result comes back', async () => {
  const store = resetStore({ appState: { ac: 'T' } });
  await expect(
    root.dispatch(async (dispatch, getState) => {
      dispatch({ type: 'Busy' });
      return [getState().appState.ac, getState().appState.busy];
    }),
  ).resolves.toEqual(['T', true]);
  expect(store.actions).toEqual([{ type: 'Busy' }]);
});

test('an unknown action changes nothing, and names of every record are no actions', () => {
  const store = resetStore();
  const before = store.getState();
  // @ts-expect-error: an action that no slice takes is an error of its sender.
  store.dispatch({ type: 'constructor' });
  expect(store.getState()).toBe(before);
});

describe('who signs out and in', () => {
  const personal = {
    markedMeals: [{ id: 1, day: 1, week: 1 }],
    endedDays: [{ date: '2026-03-05', day: 1, week: 1 }],
    lastFollowDate: '2026-03-05',
  };
  const logs = { 73: [{ signature: 's' }] } as never;
  const signedIn = () =>
    resetStore({
      appState: {
        ...personal,
        ac: 'T1',
        user: member(1, { trackingUID: 'track' }),
        busy: true,
        selectedLanguage: 3,
        videos: [],
      },
      subsState: { subs: [{ id: 7, program_id: 203 }] },
      metricsState: { weightChartData: [1] },
      workoutsRecordsState: { logs },
      liveClassesState: { classesStatus: [{ id: 1, status: 'live' }], endedClasses: [] },
    });

  test('signing out keeps the list of keepsakes and nothing else', () => {
    const store = signedIn();
    store.dispatch({ type: 'Logout' });
    const { appState, subsState, liveClassesState } = store.getState();
    expect(appState).toMatchObject({
      ...personal,
      user: { info: { trackingUID: 'track' } },
      prevID: 1,
      selectedLanguage: 3,
      alreadySelectedLanguage: true,
    });
    for (const gone of ['ac', 'busy', 'videos', 'cartItems', 'lastShownTooltips'])
      expect(appState).not.toHaveProperty(gone);
    expect([subsState, liveClassesState]).toEqual([{}, {}]);
  });

  test.each([
    ['the same user finds everything again', 1, personal, [1], logs],
    [
      'another user finds nothing',
      2,
      { markedMeals: [], endedDays: [], lastFollowDate: null },
      undefined,
      {},
    ],
  ])('%s', (_title, id, kept, weights, keptLogs) => {
    const store = signedIn();
    store.dispatch({ type: 'Logout' });
    // A refused request may sign out once more.
    store.dispatch({ type: 'Logout' });
    store.dispatch(signIn(id));
    const { appState, metricsState, workoutsRecordsState, liveClassesState } = store.getState();
    expect(appState).toMatchObject({ ...kept, ac: `T${id}`, socialId: id, prevID: 1, loginError: '' });
    expect(appState.user?.info?.trackingUID).toBe('track');
    expect(metricsState.weightChartData).toEqual(weights);
    expect(workoutsRecordsState.logs).toEqual(keptLogs);
    expect(liveClassesState).toEqual({ classesStatus: [], classesReminders: [] });
  });

  test.each([
    ['mobile', false, {}, undefined],
    ['guest', false, logs, 2],
    // The account has figures of its own.
    ['guest', true, logs, undefined],
  ])(
    'a first sign-in keeps the personal fields; what was logged as "%s" stays if the account existed: %s',
    (reg_method, existed, keptLogs, water) => {
      const store = resetStore({
        appState: { ...personal, user: reg_method === 'guest' ? member(1) : { info: {} } },
        metricsState: { water: 2 },
        workoutsRecordsState: { logs },
      });
      store.dispatch({ type: 'SetInfo', data: { reg_method } });
      const user = member(5, { reg_method: 'mobile' });
      store.dispatch({ type: 'LoginSucc', data: { ac: 'T5', user, existed } });
      expect(store.getState().appState).toMatchObject(personal);
      expect(store.getState().metricsState.water).toBe(water);
      expect(store.getState().workoutsRecordsState.logs).toEqual(keptLogs);
    },
  );
});

const INVITATION = `${settings.site}invite/KEY`;
test.each([
  ['an invitation that a member has tapped', INVITATION, {}, INVITATION],
  ["a guest's own invitation", INVITATION, { setup_params: INVITATION, reg_method: 'guest' }, INVITATION],
  ["no member's own one", INVITATION, { setup_params: INVITATION }, undefined],
  ['no other link', `${settings.site}app`, {}, undefined],
])('a sign-out leaves %s for the next sign-up', (_, setup_params, info, expected) => {
  const store = resetStore({ appState: { user: member(1, info), dynamicURLInfo: { setup_params } } });
  store.dispatch({ type: 'Logout' });
  store.dispatch({ type: 'Logout' });
  expect(store.getState().appState.dynamicURLInfo?.setup_params).toBe(expected);
});

test('a workout left halfway by signing out stays until its user is back or the account is deleted', () => {
  const store = resetStore();
  const leave = (id: number) => {
    store.dispatch(signIn(id));
    store.dispatch({ type: 'WORK_OUT_DETAILS', workoutDetails: { startedAt: id } });
    store.dispatch({ type: 'Logout' });
  };
  const foundBy = (id: number) => {
    store.dispatch(signIn(id));
    return store.getState().appState.workoutDetails?.startedAt;
  };
  for (const id of [1, 2, 3]) leave(id);
  store.dispatch({ type: 'FORGET_LEFT_WORKOUT', user: 1 });
  expect([1, 2, 2].map(foundBy)).toEqual([undefined, 2, 2]);
  store.dispatch({ type: 'AccountDeleted' });
  store.dispatch({ type: 'LoginSucc', data: { ac: 'T9', user: { id: 9, info: { reg_method: 'guest' } } } });
  store.dispatch({ type: 'WORK_OUT_DETAILS', workoutDetails: { startedAt: 9 } });
  expect(foundBy(3)).toBe(3);
});

test('who signs in while another one is stored finds nothing of that one, and no screen hears of it', () => {
  const store = resetStore({
    appState: { ac: 'T1', user: member(1, { name: 'Sara' }), markedMeals: [{ id: 1, day: 1, week: 1 }] },
    subsState: { subs: [{ id: 7, program_id: 203 }] },
  });
  const seen: unknown[] = [];
  store.subscribe(() => seen.push(root.state.appState.user?.id));
  store.dispatch(signIn(2));
  expect(seen).toEqual([2]);
  const { appState, subsState } = store.getState();
  expect(appState).toMatchObject({ ac: 'T2', markedMeals: [], prevID: 1 });
  expect([appState.user?.info, subsState]).toEqual([{ trackingUID: undefined }, {}]);
});

test('loaders: each kind sets its own flag, some endings end them all', () => {
  const store = resetStore();
  const flags = () => {
    const { busy, busy2, silentBusy } = store.getState().appState;
    return [busy, busy2, silentBusy].map(Boolean);
  };
  const start = () => (['Busy', 'Busy2', 'SilentBusy'] as const).map((type) => store.dispatch({ type }));
  for (const [type, after] of [
    ['Refresh', [false, true, true]],
    ['GlobalMessage', [false, true, true]],
    ['RefreshAll', [false, false, false]],
    ['Error', [false, false, false]],
  ] as const) {
    start();
    expect(flags()).toEqual([true, true, true]);
    store.dispatch({ type });
    expect(flags()).toEqual(after);
  }
});

test.each([
  ['a text', 'No', 'No'],
  ['an empty text, which clears', '', ''],
  [
    'a transport failure',
    { request: { _response: '{"error":"x","error_description":"Wrong"}' }, error_description: 'other' },
    'Wrong',
  ],
  ['the page of a server on the way', '<html><h1>502</h1></html>', 'حدث خطأ!'],
  ['a transport failure without words', { request: { _response: '<html>' } }, 'حدث خطأ!'],
  ['a refusal', { error: 'x', error_description: 'Taken' }, 'Taken'],
  ['a list of errors', ['First', 'Second'], 'First'],
  ['a list of records', [{}], 'حدث خطأ!'],
  ['nothing', undefined, 'حدث خطأ!'],
])('the error text of %s', (_title, data, text) => {
  const store = resetStore();
  store.dispatch({ type: 'Error', data });
  store.dispatch({ type: 'GlobalMessage', data });
  expect(store.getState().appState).toMatchObject({
    error: text,
    global_message: { title: 'حدث خطأ', body: text },
  });
});

test('a popup that comes ready keeps its own words', () => {
  const store = resetStore();
  store.dispatch({ type: 'GlobalMessage', data: { title: 'Offline', body: 'Try later' } });
  expect(store.getState().appState.global_message).toEqual({ title: 'Offline', body: 'Try later' });
});

test('closing days: one per date; the rest-day marker empties the list, its dismissal does not', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 0, 30) });
  const store = resetStore();
  store.dispatch({ type: 'ENDED_DAYS', day: 1, week: 1 });
  store.dispatch({ type: 'ENDED_DAYS', day: 2, week: 1 });
  expect(store.getState().appState).toMatchObject({
    endedDays: [{ date: '2026-03-05', day: 2 }],
    lastFollowDate: '2026-03-05',
  });
  store.dispatch({ type: 'LastFollowDate', lastFollowDate: 'DISSMIS_REST_CASE' });
  expect(store.getState().appState.endedDays).toHaveLength(1);
  store.dispatch({ type: 'LastFollowDate', lastFollowDate: 'REST_CASE' });
  expect(store.getState().appState.endedDays).toEqual([]);
  jest.useRealTimers();
});

test('program records: a load, a follow-up and the copy that readers get', () => {
  const store = resetStore({ subsState: { gameInfo: { points: 5 } } });
  const subs = [
    { id: 7, program_id: 203 },
    { id: 8, program_id: 204 },
  ];
  store.dispatch({ type: 'SetSubs', data: { subs, subinfo: { status: 1 }, gameinfo: { points: 9 } } });
  expect(store.getState().subsState).toMatchObject({
    currentSubInfo: { status: 1 },
    gameInfo: { points: 5 },
  });
  expect(store.getState().subsState.today).toEqual(expect.any(Array));
  store.dispatch({ type: 'SubFollow', sub_id: '7' as never, data: { day: 1, week: 1 } });
  const [first, second] = store.getState().subsState.subs ?? [];
  expect(first.follow).toEqual([{ day: 1, week: 1 }]);
  expect(second).toEqual({ id: 8, program_id: 204 });
  expect(second).not.toBe(subs[1]);
  store.dispatch({ type: 'UpdateSub', data: first });
  expect(store.getState().subsState.subs).toEqual([first]);
});

test('quick-workout challenges: progress is found by a loose id, class marks by a strict one', () => {
  const store = resetStore();
  const follow = (program_id: never, day: number) =>
    store.dispatch({ type: 'ChallengeSubFollow', data: { sub_id: null, program_id, day, week: 1 } });
  follow(41 as never, 1);
  follow('41' as never, 2);
  expect(store.getState().fwsState.currentChallenges).toEqual([
    { sub_id: null, challenge_id: 41, progress: { follow: { day: 2, week: 1 } } },
  ]);
  store.dispatch({ type: 'ClearChallenge', data: '41' });
  expect(store.getState().fwsState.currentChallenges).toEqual([]);
  for (const id of [12, '12', 12]) store.dispatch({ type: 'SET_CLASS_REMINDER', data: { id, date: 'd' } });
  expect(store.getState().liveClassesState.classesReminders?.map(({ id }) => id)).toEqual(['12', 12]);
});

test('joining and leaving a challenge move it between the lists', () => {
  const store = resetStore({ challengesState: { challenges: [{ id: 'a' }, { id: 'b' }] } });
  const row = { id: 900, group_id: 'a', challenge_id: 'a', status: 2 };
  store.dispatch({ type: 'UPDATE_CHALLENGES', data: { data: [row], challenge: { id: 'a' } } });
  expect(store.getState().challengesState).toMatchObject({
    challenges: [{ id: 'b' }],
    user_subscriptions: [row],
    subscriptionsChallenges: [{ id: 'a' }],
  });
  store.dispatch({ type: 'UNSUBSCRIBE_CHALLENGES', data: { id: 'a' } });
  expect(store.getState().challengesState).toMatchObject({
    challenges: [{ id: 'b' }, { id: 'a' }],
    user_subscriptions: [],
    subscriptionsChallenges: [],
  });
});

test('metric values are merged field by field, periods beside each other', () => {
  const store = resetStore({ metricsState: { weightChartData: [1] } });
  store.dispatch({ type: METRICS.UPDATE_METRICS_VALUES, data: { fat: { value: 30 } } });
  for (const metricId of ['calories', 'workouts'])
    store.dispatch({
      type: METRICS.METRIC_LAST_PERIOD_IN_DAYS,
      data: { metricId, period: 'weekly', payload: {} },
    });
  store.dispatch({ type: METRICS.SET_CURRENT_FILTERATION_PERIOD, data: '' });
  expect(store.getState().metricsState).toMatchObject({
    weightChartData: [1],
    fat: { value: 30 },
    metricsLastPeriodInDays: { 'calories-weekly': {}, 'workouts-weekly': {} },
    currentFiltrationPeriod: 'monthly',
  });
});

test('initial values are not shared: a record written in place stays out of the next ones', () => {
  resetStore().getState().challengesState.challenges.push({ id: 'a' });
  const store = resetStore();
  expect(store.getState().challengesState.challenges).toEqual([]);
  store.dispatch({ type: 'Logout' });
  expect(store.getState().challengesState.status).toBe(true);
});

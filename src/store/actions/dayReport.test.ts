import { quietServices, services } from '../../runtime/services';
import { doneDay, resetStore } from '../testing';
import { subFollow } from './index';
import { fakeTime, namesOf, serve, settle } from './testing';

const TODAY = '2026-03-04';
const schedule = [1, 2, 3, 4, 5, 6, 7].map((day) => ({
  id: day,
  day,
  week: 1,
  is_rest: day > 4,
  sections: [],
}));
const program = (type: string) => ({
  id: 7,
  program_id: 203,
  type: 'Premium',
  range: { days: 84, follow: { week: 1, day: 3 } },
  program: { id: 203, info: { type } },
  workout: { schedule },
  follow: [],
});

function given({ member = true, type = 'normal' } = {}) {
  const record = program(type);
  return resetStore({
    appState: { ac: 'T', user: { id: 1, info: { orient_status: 'new', days: 4 } } },
    subsState: { subs: [member ? record : { ...record, type: 'Free' }], currentSubInfo: {} },
  });
}

const PLACE = { programId: 203, day: 3, week: 1 };
const CHALLENGE_DAY = { programId: 41, day: 2, week: 1, isChallenge: true };
const follow = 'POST /sub/follow';
const reload = { 'GET /workout_program': { body: program('normal') } };
const noReload = { 'GET /get_profile': { status: 500 } };

beforeEach(() => {
  Object.assign(services, quietServices());
  fakeTime(new Date(2026, 2, 4, 9));
});
afterEach(() => jest.useRealTimers());

it('reports the day, then tells the calendar once the program is reloaded', async () => {
  const points = jest.spyOn(services.ActionHandler, 'handleAction');
  const store = given();
  const calls = serve({ [follow]: { body: { day: 3, week: 1, workout_streak: 1 } }, ...reload, ...noReload });
  const feedback = { dailyworkoutevaluation: 2, level: 1 };

  expect(await store.dispatch(subFollow(doneDay({ ...PLACE, feedback, seconds: 1500 })))).toBe('accepted');
  await settle();

  expect(calls[0].body).toEqual({
    sub_id: 7,
    program_id: 203,
    day: 3,
    week: 1,
    type: 1,
    feedback,
    day_type: 1,
    workout_time: 1500,
  });
  expect(points.mock.calls).toEqual([[{ id: 5, quantity: 1 }]]);
  expect(calls[1]).toMatchObject({ name: 'PUT /sub/info', body: { sub_id: 7, info: { nextRestDays: 0 } } });
  expect(store.getState().appState.endedDays ?? []).toEqual([]);

  await jest.advanceTimersByTimeAsync(500);
  await settle();
  expect(store.getState().appState).toMatchObject({
    busy: false,
    busy2: false,
    endedDays: [{ date: TODAY, day: 3, week: 1 }],
    lastFollowDate: TODAY,
  });
});

it.each([
  [true, 3, true],
  [false, 3, false],
  [false, 4, true],
])('member %s, day %s: asks for a rating: %s', async (member, day, asks) => {
  const store = given({ member });
  serve({ [follow]: { body: {} }, ...reload, ...noReload });
  await store.dispatch(subFollow(doneDay({ ...PLACE, day })));
  expect(store.actions).toContainEqual({ type: 'ShowRate', data: asks });
});

it.each([
  ['its last workout', 4],
  ['a rest day behind that', 7],
])('replaces the intro week by the real program with %s', async (_, day) => {
  const store = given({ type: 'orientation' });
  const calls = serve({ [follow]: { body: {} }, ...reload, ...noReload });
  await store.dispatch(subFollow(doneDay({ ...PLACE, day })));
  expect(store.getState().appState.orientationWeekEnd).toBe(true);
  await jest.advanceTimersByTimeAsync(500);
  await settle();
  const match = calls.find(({ name }) => name === 'POST /sub/match_and_change');
  expect(match?.body).toMatchObject({ info: { orient_status: 'finished', weekDays: [1, 2, 3, 4] } });
  expect(namesOf(calls)).not.toContain('GET /workout_program');
});

it.each([
  ['before its last workout', 3, false, {}],
  ['while the service refuses the real program', 4, true, { 'POST /sub/match_and_change': { status: 500 } }],
])('the intro week stays %s', async (_, day, isOver, match) => {
  const store = given({ type: 'orientation' });
  const calls = serve({ [follow]: { body: {} }, ...reload, ...noReload, ...match });
  await store.dispatch(subFollow(doneDay({ ...PLACE, day })));
  await jest.advanceTimersByTimeAsync(20_000);
  await settle();
  expect(store.getState().appState.orientationWeekEnd ?? false).toBe(isOver);
  expect(store.getState().appState.endedDays).toMatchObject([{ day }]);
  expect(namesOf(calls)).toContain('GET /workout_program');
});

it('a challenge day moves only the challenge on', async () => {
  const store = given();
  store.dispatch({ type: 'SET_CURRENT_CHALLENGES', data: [{ sub_id: null, challenge_id: 41 }] });
  const calls = serve({ [follow]: { body: { sub_id: null, program_id: 41, day: 3, week: 1 } } });
  expect(await store.dispatch(subFollow(doneDay(CHALLENGE_DAY)))).toBe('accepted');
  await jest.advanceTimersByTimeAsync(500);
  expect(calls.map(({ body }) => body)).toMatchObject([{ sub_id: null, program_id: 41, type: 8 }]);
  expect(store.getState().fwsState.currentChallenges).toMatchObject([
    { challenge_id: 41, progress: { follow: { day: 3, week: 1 } } },
  ]);
  expect(store.getState().appState).toMatchObject({ busy: false });
  expect(store.getState().appState.show_rate).toBeUndefined();
});

it('shows why a day was refused', async () => {
  const store = given();
  const calls = serve({
    [follow]: { status: 400, body: { error: 'x', error_description: 'Closed already' } },
  });
  expect(await store.dispatch(subFollow(doneDay(PLACE)))).toBe('refused');
  await jest.advanceTimersByTimeAsync(500);
  expect(store.getState().appState).toMatchObject({
    busy: false,
    global_message: { body: 'Closed already' },
  });
  expect(calls).toHaveLength(1);
});

it.each([401, 408, 429, 503])(
  'a day answered with %d waits like one without a connection',
  async (status) => {
    const store = given();
    serve({ [follow]: { status, body: { error: 'x', error_description: 'Not now' } } });
    expect(await store.dispatch(subFollow(doneDay(PLACE)))).toBe('unanswered');
    expect(store.getState().appState).toMatchObject({ busy: false, global_message: null });
  },
);

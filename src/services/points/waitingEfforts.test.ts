import AsyncStorage from '@react-native-async-storage/async-storage';
import { createService } from '../../../service';
import { type Fault, spoil } from '../../api/faults';
import type { GameInfo, UserAction } from '../../api/records';
import { replaceFetch } from '../../platform/http';
import { keyValueStore } from '../../platform/keyValueStore';
import { loadSubs } from '../../store/actions';
import { fakeTime } from '../../store/actions/testing';
import { root } from '../../store/root';
import { connectionChanged } from '../../store/slices/network';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { sendWaiting } from '../waiting';
import { ActionHandler } from './ActionHandler';

const WORKOUT = 1;
const MEAL = 2;
const FIRST_CUP = 7;
const CUP = 9;
const ALL_DAY_MEALS = 10;
const ALL_DAY_ACTIONS = 11;
const REPORT = '/api/useraction/log_actions';

const service = createService();

/** The state after a restart. With null for `gameInfo`, only the sign-in is left. */
const start = (gameInfo: GameInfo | null | undefined = State.getSubsState().gameInfo) =>
  resetStore({
    appState: { ac: service.tokenOf('free'), user: { id: 212, info: {} } },
    subsState: { gameInfo: gameInfo ? JSON.parse(JSON.stringify(gameInfo)) : undefined },
  });

const rest = () => jest.advanceTimersByTimeAsync(1);
async function load() {
  await root.dispatch(loadSubs());
  await rest();
}
async function doIt(...ids: number[]) {
  const results = ids.flatMap((id) => ActionHandler.handleAction({ id, quantity: 1 }));
  await rest();
  return results.map(({ type }) => type);
}
const sent = () =>
  service.log
    .filter(({ path }) => path === REPORT)
    .map(({ body }) => (body as { actions: UserAction[] }).actions);

/** The points as another phone would load them. */
async function onService(): Promise<GameInfo> {
  const headers = { Authorization: `Bearer ${service.tokenOf('free')}` };
  const answer = await service.fetch('http://service/api/get_profile', { headers });
  return (await answer.json()).data.Profile.gameinfo;
}
const onAnotherPhone = (id: number) =>
  service.fetch(`http://service${REPORT}`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${service.tokenOf('free')}`, 'Content-Type': 'application/json' },
    body: JSON.stringify({ actions: [{ id, quantity: 1 }], calc_points: true }),
  });

beforeEach(async () => {
  await AsyncStorage.clear();
  fakeTime(new Date(2026, 2, 4, 12));
  service.reset();
  replaceFetch(service.fetch);
  start(null);
  await load();
});
afterEach(() => {
  jest.useRealTimers();
  replaceFetch();
});

test.each<Fault>([
  'refused',
  'out of order',
  'a page',
  'never answered',
  'carried out, never answered',
  'carried out, answer lost',
])('a workout counts once, and is celebrated once, when its report was: %s', async (fault) => {
  spoil(service, REPORT, fault);
  expect(await doIt(WORKOUT)).toEqual(['NEW_BADGE']);
  await jest.advanceTimersByTimeAsync(31_000);
  const earned = State.getGameInfo();

  for (let starts = 0; starts < 3; starts++) {
    start();
    await load();
    expect(State.getGameInfo()).toMatchObject({
      points: earned.points,
      badges: earned.badges,
      actions: { [WORKOUT]: 1 },
    });
  }
  expect(await onService()).toMatchObject({ points: earned.points, actions: { [WORKOUT]: 1 } });
  expect(await doIt(CUP)).toEqual([]);
});

test('after a day without a line only what is missing goes, in one report', async () => {
  spoil(service, REPORT, 'carried out, answer lost');
  await doIt(CUP);
  const restoreLine = service.fault({ path: REPORT, drop: true });
  await doIt(FIRST_CUP, CUP, CUP, ALL_DAY_MEALS, WORKOUT);
  const earned = State.getUserPoints();
  restoreLine();
  await onAnotherPhone(MEAL);
  const { length } = sent();

  start();
  await load();
  expect(State.getUserPoints()).toBe(earned);
  const missing = [FIRST_CUP, CUP, ALL_DAY_MEALS, ALL_DAY_ACTIONS, WORKOUT].map((id) => ({
    id,
    quantity: id === CUP ? 2 : 1,
  }));
  expect(sent().slice(length)).toEqual([missing]);
  await load();
  expect(State.getGameInfo()).toEqual(await onService());
  expect(State.getGameInfo()).toMatchObject({ points: earned + 5, actions: { [CUP]: 3, [MEAL]: 1 } });
});

test('an action that the service has never counted goes again once, however often its answers are lost', async () => {
  service.fault({ path: REPORT, drop: true, times: 2 });
  await doIt(CUP);
  await load();
  spoil(service, REPORT, 'carried out, answer lost');
  await doIt(CUP);
  start();
  await load();
  await load();
  expect((await onService()).actions).toEqual({ [CUP]: 2 });
});

test('levels that were reached without a line are kept', async () => {
  const restoreLine = service.fault({ path: REPORT, drop: true });
  await doIt(...Array(20).fill(MEAL));
  const { points, level_id } = State.getGameInfo();
  expect(level_id).toBe(3);
  restoreLine();
  await load();
  await load();
  expect(State.getGameInfo()).toMatchObject({ points, level_id });
  expect(await onService()).toMatchObject({ points, level_id });
});

test('a whole day of yesterday makes none of today', async () => {
  service.fault({ path: REPORT, drop: true, times: 3 });
  await doIt(ALL_DAY_MEALS, WORKOUT);
  jest.setSystemTime(new Date(2026, 2, 5, 8));
  start();
  await load();
  expect(sent().at(-1)).toEqual([ALL_DAY_MEALS, WORKOUT].map((id) => expect.objectContaining({ id })));
});

test('on a day without any action, those of yesterday that still wait are none of today', async () => {
  spoil(service, REPORT, 'out of order');
  await doIt(CUP);
  jest.setSystemTime(new Date(2026, 2, 5, 9));
  start();
  await load();
  expect(Object.keys(State.getGameInfo().actions_per_day ?? {})).not.toContain('2026-03-05');
});

test('reports wait for their user, who finds the points and badges again', async () => {
  service.fault({ path: REPORT, status: 500, times: 3 });
  await doIt(WORKOUT);
  start(null);
  await load();
  expect(State.getGameInfo()).toMatchObject({ points: 5, badges: [21], actions: { [WORKOUT]: 1 } });
  expect(await doIt(CUP)).toEqual([]);
  await load();
  await load();
  expect(await onService()).toMatchObject({ points: 5, actions: { [WORKOUT]: 1, [CUP]: 1 } });
});

test('a user who signs in again while a report is on its way finds the points and badges, too', async () => {
  spoil(service, REPORT, 'never answered');
  await doIt(WORKOUT);
  start(null);
  await load();
  expect(State.getGameInfo()).toMatchObject({ points: 5, badges: [21], actions: { [WORKOUT]: 1 } });
  await jest.advanceTimersByTimeAsync(31_000);
  await load();
  expect(await onService()).toMatchObject({ points: 5, actions: { [WORKOUT]: 1 } });
});

test("after a sign-in on a bad line, the user's earlier meals don't pass for the new one", async () => {
  for (let meals = 0; meals < 3; meals++) await onAnotherPhone(MEAL);
  start(null);
  service.fault({ path: REPORT, drop: true, times: 1 });
  await doIt(MEAL);
  start();
  await doIt(CUP);
  for (let loads = 0; loads < 3; loads++) await load();
  expect((await onService()).actions).toEqual({ [MEAL]: 4, [CUP]: 1 });
  expect(State.getGameInfo()).toEqual(await onService());
});

test('what was done without a line counts once, though the phone is too full to note that it was sent', async () => {
  root.dispatch(connectionChanged(false));
  await doIt(CUP);
  root.dispatch(connectionChanged(true));
  const full = (['set', 'remove'] as const).map((change) =>
    jest.spyOn(keyValueStore, change).mockRejectedValue(new Error('full')),
  );
  for (let loads = 0; loads < 3; loads++) await load();
  expect(State.getUserActionCount(CUP)).toBe(1);
  for (const fault of full) fault.mockRestore();
  for (let loads = 0; loads < 3; loads++) await load();
  expect((await onService()).actions).toEqual({ [CUP]: 1 });
});

test.each([true, false])(
  'a report on its way when the app ended counts once; it still arrives: %s',
  async (arrives) => {
    const efforts = [{ id: CUP, action: { id: CUP, quantity: 1 } }];
    const report = { key: 'of the last run', day: '2026-03-04', efforts, sentAt: Date.now() - 1000 };
    const waiting = { known: { [CUP]: 0 }, reports: [report], shown: {} };
    await keyValueStore.set('waitingEfforts@212', JSON.stringify(waiting));
    await load();
    expect([State.getUserActionCount(CUP), sent()]).toEqual([1, []]);
    if (arrives) await onAnotherPhone(CUP);
    await jest.advanceTimersByTimeAsync(11_000);
    await rest();
    expect([(await onService()).actions, sent().length]).toEqual([{ [CUP]: 1 }, 1]);
  },
);

test('what the service refuses for good is given up, and holds up nothing else', async () => {
  service.fault({ path: REPORT, drop: true, times: 2 });
  await doIt(WORKOUT, CUP);
  // Refuses the report of both actions, and then that of the workout alone.
  service.fault({ path: REPORT, status: 400, times: 2 });
  await load();
  await load();
  expect(State.getGameInfo()).toMatchObject({ points: 0, actions: { [CUP]: 1 } });
  const { length } = sent();
  await load();
  expect(sent()).toHaveLength(length);
});

test('reports go again soon after the line is back, or another one gets through', async () => {
  for (const occasion of [sendWaiting, () => doIt(CUP)]) {
    service.fault({ path: REPORT, drop: true, times: 1 });
    await doIt(WORKOUT);
    void occasion();
    await rest();
    await jest.advanceTimersByTimeAsync(10_000);
    await rest();
    expect((await onService()).actions).toEqual(State.getGameInfo().actions);
  }
  expect(State.getUserActionCount(WORKOUT)).toBe(2);
});

import { createService } from '../../../service';
import type { UserFlashes } from '../../api/records';
import { replaceFetch } from '../../platform/http';
import { restartApp } from '../../platform/restart';
import { quietServices, services } from '../../runtime/services';
import { initialRuntimeValues, runtime } from '../../runtime/values';
import { resetStore } from '../testing';
import { deleteNotification, getFlashes, makeNotificationAppeared } from '.';
import { fakeTime, settle } from './testing';

jest.mock('../../platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));

const service = createService();
const FLASHES = '/api/flash/userFlashes';

let store: ReturnType<typeof resetStore>;
const appState = () => store.getState().appState;
const types = () => store.actions.map(({ type }) => type);
const requests = (path: string) => service.log.filter((request) => request.path === path).length;

async function receive(answer: UserFlashes) {
  service.fault({ path: FLASHES, status: 200, body: answer });
  await store.dispatch(getFlashes());
}

beforeEach(() => {
  fakeTime(new Date('2026-03-05T15:00:00Z'));
  jest.mocked(restartApp).mockClear();
  service.reset();
  replaceFetch(service.fetch);
  Object.assign(services, quietServices());
  Object.assign(runtime, initialRuntimeValues());
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
});
afterEach(() => jest.useRealTimers());
afterAll(() => replaceFetch());

test('nobody signed in: nothing is asked', async () => {
  store = resetStore();
  expect(await store.dispatch(getFlashes())).toBe(false);
  expect(service.log).toEqual([]);
});

test('an empty answer empties the banner and the popups', async () => {
  store = resetStore({
    appState: { ac: service.tokenOf('member'), notifications: [{ id: 1 }], popup: [{ id: 2 }] },
  });
  await receive({});
  expect(types()).toEqual(['SetFlashes']);
  expect(appState().notifications ?? []).toEqual([]);
  expect(appState().popup ?? []).toEqual([]);
});

test('notices arrive one by one, each first and with an id of its own', async () => {
  const createdAt = '05-03-2026 14:30:00';
  await receive({ notification: ['a', 'b', 'c'].map((title) => ({ id: 5, title, createdAt })) });
  const titles = () => (appState().notificationsList ?? []).map(({ title }) => title);

  jest.advanceTimersByTime(0);
  expect(titles()).toEqual(['a']);
  jest.advanceTimersByTime(5999);
  expect(titles()).toEqual(['a']);
  jest.advanceTimersByTime(6001);
  expect(titles()).toEqual(['c', 'b', 'a']);

  const list = appState().notificationsList ?? [];
  expect(new Set([5, ...list.map(({ id }) => id)]).size).toBe(4);
  expect(list[0]).toMatchObject({ createdAt: Date.UTC(2026, 2, 5, 14, 30), appeared: false });
  expect(appState().notifications?.[0].id).toBe(5);

  // The service repeats a notice until it is dismissed.
  await receive({ notification: [{ id: 5 }, { id: 6, title: 'd' }] });
  jest.advanceTimersByTime(6000);
  expect(titles()).toEqual(['d', 'c', 'b', 'a']);
});

test('a notice that is still to come does not reach the next user', async () => {
  await receive({ notification: [{ id: 1 }, { id: 2 }] });
  jest.advanceTimersByTime(0);
  store.dispatch({ type: 'Logout' });
  const before = appState().notificationsList;
  jest.advanceTimersByTime(6000);
  expect(appState().notificationsList).toEqual(before);
});

test.each([
  'auto_close_rest_clear_cache',
  'server_clear_cache',
  'server_clear_cache_workouts',
  'server_clear_cache_nut',
])('"%s" reloads the program once, even when the server goes on sending it', async (name) => {
  store = resetStore({
    appState: {
      ac: service.tokenOf('member'),
      markedMeals: [{ id: 1, day: 1, week: 1 }],
      endedDays: [{ date: '2026-03-04', day: 1, week: 1 }],
    },
    // Without a membership, the load would bring one, which begins a new calendar.
    subsState: { subs: [{ id: 1, program_id: 1 }], currentSubInfo: { status: 1 } },
  });
  const event = jest.spyOn(services.FacebookManager, 'event');
  await receive({ events: [{ name }, { name: 'promo' }] });
  await settle();

  expect(requests('/api/get_profile')).toBe(1);
  expect(requests(FLASHES)).toBe(2);
  expect(event.mock.calls.filter(([sent]: unknown[]) => sent === 'promo')).toHaveLength(2);
  // Marks are only removed if what they belong to is new: eaten meals, or closed days of the workout calendar.
  const areMealsNew = name === 'server_clear_cache_nut';
  expect([appState().markedMeals?.length, appState().endedDays?.length]).toEqual(
    areMealsNew ? [0, 1] : [1, 0],
  );
});

test.each([
  ['server_restart', 1000],
  ['server_clear_cache_workouts_restart', 3000],
  ['server_clear_cache_video', 1000],
])('"%s" restarts the app once the user agrees', async (name, pause) => {
  store = resetStore({
    appState: { ac: service.tokenOf('member'), lastFollowDate: '2026-03-04', endedDays: [] },
  });
  const alert = jest.spyOn(services, 'alert');
  await receive({ events: [{ name }] });
  expect(alert.mock.calls[0][0]).toBe('restart.title');
  const [cancel, agree] = alert.mock.calls[0][2] ?? [];
  expect(cancel.onPress).toBeUndefined();

  agree.onPress?.();
  jest.advanceTimersByTime(pause - 1);
  expect(restartApp).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(restartApp).toHaveBeenCalledTimes(1);
  if (name === 'server_clear_cache_workouts_restart') expect(appState().lastFollowDate).toBeNull();
});

test('videos that could not be deleted ask for no restart', async () => {
  const alert = jest.spyOn(services, 'alert');
  services.media = { ...services.media, deleteAllCache: (done) => done(false) };
  await receive({ events: [{ name: 'server_clear_cache_video' }] });
  expect(alert).not.toHaveBeenCalled();
  expect(types()).toContain('RESET_DOWNLOADEDDAYS');
});

test('a conversion value waits for the attribution service', async () => {
  const name = 'update_skadn_conv_value';
  const update = jest.spyOn(services.AttributionManager, 'updateConversionValue');
  const events = [{ name }, { name, param: { skadn_conv_value: 0 } }];
  await receive({ events });
  expect(runtime.attributionEvents).toEqual([{ name, value: 0 }]);

  runtime.attributionSdkInitiated = true;
  await receive({ events });
  expect(update.mock.calls).toEqual([[0]]);
});

test('any other name is an analytics event, also one that every object has', async () => {
  const event = jest.spyOn(services.FacebookManager, 'event');
  await receive({ events: [{ name: 'toString', param: { a: 1 } }] });
  expect(event.mock.calls).toEqual([['toString', { a: 1 }]]);
});

test('the centre finds its notices by number or text', () => {
  const notificationsList = [{ id: 5 }, { id: '5' }, { id: 6 }];
  store = resetStore({ appState: { notificationsList } });
  store.dispatch(makeNotificationAppeared('6'));
  store.dispatch(deleteNotification(5));
  expect(appState().notificationsList).toEqual([{ id: 6, appeared: true }]);
});

import { keyValueStore } from '../platform/keyValueStore';
import { provide, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { resetStore } from '../store/testing';
import {
  onAppBackgrounded,
  onAppInstalled,
  onAppOpen,
  onAppOpenFromBackground,
  onAppUpdated,
} from './appLifecycle';
import { codePushHandler } from './updateCheck';

jest.mock('./updateCheck', () => ({ codePushHandler: jest.fn() }));
const mockLoad = jest.fn();
jest.mock('../store/actions/programLoad', () => ({
  loadSubs:
    (...flags: unknown[]) =>
    () =>
      mockLoad(...flags),
}));

const event = jest.fn();
const events = () =>
  event.mock.calls.splice(0).map(([name, properties]) => [name, Object.keys(properties).join()]);
const KEEPS = ['FIRST_LAUNCH_KEY', 'LAST_OPEN_DATE', 'APP_VERSION_KEY', 'APP_BUILD_KEY'];
const signedIn = { ac: 'T', user: { id: 1 }, appStartupNativePopupsDone: true };

beforeEach(async () => {
  jest.clearAllMocks();
  for (const key of KEEPS) await keyValueStore.remove(`APP_STATE_EVENTS_${key}`);
  provide({ TrivonaAnalytics: { ...services.TrivonaAnalytics, event } });
  resetStore({ appState: signedIn });
});

test('a device counts as installed once its user has confirmed a language', async () => {
  const reminder = jest.spyOn(services.CloudMessagingManager, 'reBuildNoSignupNotification');
  expect(await onAppUpdated()).toBeNull();
  await onAppInstalled();
  expect(events()).toEqual([
    ['Application Installed', 'build,version'],
    ['Application Opened', 'build,from_background,version'],
  ]);
  expect(runtime.trivona_session_id).toBeGreaterThan(0);
  await onAppInstalled();
  expect(await onAppUpdated()).toBe(true);
  expect(events()).toEqual([]);
  expect(reminder).toHaveBeenCalledTimes(1);
});

test('the first start with another build reports what was there before', async () => {
  await onAppInstalled();
  await keyValueStore.set('APP_STATE_EVENTS_APP_BUILD_KEY', '"1"');
  event.mockClear();
  await onAppUpdated();
  expect(event).toHaveBeenCalledWith('Application Updated', expect.objectContaining({ previous_build: '1' }));
  await onAppUpdated();
  expect(event).toHaveBeenCalledTimes(1);
  onAppOpen();
  expect(event).toHaveBeenLastCalledWith(
    'Application Opened',
    expect.objectContaining({ from_background: false }),
  );
});

describe('a return to the app', () => {
  const leaveAt = async (time: string, returnAt: string) => {
    jest.useFakeTimers({ now: new Date(time), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    onAppBackgrounded();
    jest.setSystemTime(new Date(returnAt));
    await onAppOpenFromBackground();
    // The program is only requested once the code for that has been imported.
    await new Promise(setImmediate);
  };
  afterEach(() => jest.useRealTimers());

  test.each([
    ['on the same day', '2026-03-02T08:00', '2026-03-02T23:00', 0],
    ['two minutes later, on the next day', '2026-03-02T23:59', '2026-03-03T00:01', 1],
  ])('%s', async (_when, left, returned, loads) => {
    await leaveAt(left, returned);
    expect(mockLoad.mock.calls).toEqual(Array(loads).fill([true, true]));
    expect(events().map(([name]) => name)).toEqual(['Application Backgrounded', 'Application Opened']);
    expect(codePushHandler).toHaveBeenCalledWith(expect.anything(), undefined, undefined, true);
  });

  test('loads the program when the nutrition plan has run out', async () => {
    const subs = [{ id: 1, nutration: { expire_date: '2026-03-01' } }] as never;
    resetStore({ appState: signedIn, subsState: { subs } });
    await leaveAt('2026-03-02T08:00', '2026-03-02T09:00');
    expect(mockLoad).toHaveBeenCalledTimes(1);
  });

  test('does nothing while the splash shows', async () => {
    resetStore({ appState: { ...signedIn, appStartupNativePopupsDone: false } });
    await leaveAt('2026-03-02T23:59', '2026-03-03T00:01');
    expect(events()).toEqual([]);
    expect(mockLoad).not.toHaveBeenCalled();
    expect(codePushHandler).not.toHaveBeenCalled();
  });
});

import type { LanguageAlias } from '../i18n/languages';
import { direction } from '../platform/direction';
import * as updates from '../platform/updates';
import { provide } from '../runtime/services';
import { runtime } from '../runtime/values';
import { serve } from '../store/actions/testing';
import { State } from '../store/state';
import { resetStore } from '../store/testing';
import { CodePushInit, codePushHandler, codePushManager } from './updateCheck';

let mockTakesUpdates = true;
jest.mock('../platform/updates', () => ({
  checkForUpdate: jest.fn(),
  takesUpdates: () => mockTakesUpdates,
}));
jest.mock('../platform/direction', () => ({
  direction: {
    isRightToLeft: jest.fn(() => true),
    force: jest.fn(),
    restart: jest.fn(async () => undefined),
  },
}));

const { checkForUpdate } = jest.mocked(updates);
const { isRightToLeft, force, restart } = jest.mocked(direction);

const install = jest.fn(async () => undefined);
const update = {
  none: undefined,
  optional: { isMandatory: false, install },
  mandatory: { isMandatory: true, install },
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  mockTakesUpdates = true;
  resetStore({ appState: { appLang: 'eg', cpvalue: 0 } });
});
afterEach(() => jest.useRealTimers());

// The layout runs from right to left.
test.each<[LanguageAlias | '', keyof typeof update, object, boolean, string]>([
  ['eg', 'none', {}, false, 'done'],
  ['', 'none', {}, false, 'done'],
  ['ar', 'optional', {}, false, 'installs later, done'],
  ['ar', 'mandatory', {}, false, 'installs now'],
  ['ar', 'mandatory', {}, true, 'installs later, done'],
  ['ar', 'mandatory', { cpEnabled: false }, false, 'done'],
  ['en', 'none', {}, false, 'turns, restarts'],
  ['en', 'optional', { cpEnabled: false }, false, 'turns, installs later, done'],
  ['en', 'mandatory', { cpEnabled: false }, true, 'turns, installs now'],
])(
  '"%s" with %s update, %o, from background %s: %s',
  async (language, offered, config, fromBackground, outcome) => {
    checkForUpdate.mockResolvedValue(update[offered]);
    resetStore({ appState: { appLang: language as LanguageAlias, cpvalue: 0 } });
    codePushHandler(config, undefined, undefined, fromBackground);
    await jest.advanceTimersByTimeAsync(1999);
    expect(checkForUpdate).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);

    const [options] = (install.mock.lastCall as unknown as [{ immediately: boolean }] | undefined) ?? [];
    const happened = [
      force.mock.calls.length && 'turns',
      options && `installs ${options.immediately ? 'now' : 'later'}`,
      restart.mock.calls.length && 'restarts',
      State.getCpValue() === 1 && 'done',
    ];
    expect(happened.filter(Boolean).join(', ')).toBe(outcome);
  },
);

test('a check that fails counts as no update', async () => {
  checkForUpdate.mockRejectedValue(new Error('bad signature'));
  codePushHandler();
  await jest.advanceTimersByTimeAsync(2000);
  expect(State.getCpValue()).toBe(1);
});

test('where no update can come, nothing is asked and nobody waits', async () => {
  mockTakesUpdates = false;
  checkForUpdate.mockResolvedValue(undefined);
  const calls = serve({});
  await codePushManager(jest.fn(), jest.fn());
  await jest.advanceTimersByTimeAsync(0);
  expect(State.getCpValue()).toBe(1);
  expect(calls).toEqual([]);
});

test('an update service that is slow to answer holds nobody back; what it finds comes with the next start', async () => {
  serve({ 'GET /cp_config': 'no answer' });
  checkForUpdate.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 4000));
    return update.mandatory;
  });
  await codePushManager(jest.fn(), jest.fn());
  await jest.advanceTimersByTimeAsync(5000);
  expect(State.getCpValue()).toBe(1);
  expect(install).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(install.mock.calls).toEqual([[{ immediately: false }]]);
});

test('a restart that fails lets the user in', async () => {
  checkForUpdate.mockResolvedValue(undefined);
  isRightToLeft.mockReturnValueOnce(false);
  restart.mockRejectedValueOnce(new Error());
  codePushHandler();
  await jest.advanceTimersByTimeAsync(2000);
  expect(State.getCpValue()).toBe(1);
});

test('the service says where to look and how long to wait; without it the defaults serve', async () => {
  const cpKey = { android: 'A', ios: 'I' };
  serve({ 'GET /cp_config': { body: { cpKey, cpWaitTime: 7000 } } });
  await codePushManager(jest.fn(), jest.fn());
  await jest.advanceTimersByTimeAsync(2000);
  expect(checkForUpdate).toHaveBeenLastCalledWith('A');
  expect(runtime.cpWaitTime).toBe(7000);
  expect(State.getAppState().codePushConfigs).toEqual({ cpKey, cpWaitTime: 7000 });

  serve({ 'GET /cp_config': 'no answer' });
  await codePushManager(jest.fn(), jest.fn());
  expect(runtime.cpWaitTime).toBe(40_000);
  expect(State.getAppState().codePushConfigs).toEqual({ cpKey, cpWaitTime: 7000 });
});

test('the splash hears how the download goes', () => {
  const event = jest.fn();
  provide({ FacebookManager: { event } as never });
  const check = new CodePushInit();
  const shown = () => [State.getAppState().cpmessage, State.getCpValue()];
  check.codePushStatusDidChange('downloading');
  expect(shown()).toEqual(['جاري تحميل بعض التحديثات  ...', 0]);
  check.codePushDownloadDidProgress({ receivedBytes: 512, totalBytes: 1024 });
  expect(shown()).toEqual(['جاري تحميل بعض التحديثات: \u200f٥٠٪', 0]);
  check.codePushStatusDidChange('installed');
  expect(shown()).toEqual(['تم التحديث', 1]);
  check.codePushStatusDidChange('failed');
  expect(event.mock.calls.flat()).toEqual(['cp_downloading_package', 'cp_update_installed']);
});

import { versions } from '../api/Cache';
import release from '../api/release.json';
import { settings } from '../api/settings';
import { givenAnswers, type SentRequest } from '../api/testing';
import { device } from '../platform/device';
import { deviceDetails } from '../platform/deviceDetails';
import { HttpFailure } from '../platform/http';
import { onUncaughtError } from '../platform/uncaughtErrors';
import { resetStore } from '../store/testing';
import { filterEvent, SentryManager } from './SentryManager';

jest.mock('../platform/uncaughtErrors', () => ({ onUncaughtError: jest.fn() }));

const build = globalThis as unknown as { __DEV__: boolean };
let sent: SentRequest[];
const reports = () => sent.splice(0).map(({ body = '' }) => JSON.parse(body.split('\n')[2]));

const failure = (status: number) => {
  const headers = { Authorization: 'Bearer SECRET' };
  const request = { method: 'GET' as const, url: 'https://x.example/me?u=SECRET', headers };
  return new HttpFailure(`Failed with ${status}`, request, { status, data: 'SECRET', headers: {}, request });
};

beforeEach(() => {
  sent = givenAnswers(() => ({}));
  settings.crashReports = 'https://0123456789abcdef@crash.example/42';
  build.__DEV__ = false;
  versions.cp_version = '4430-00';
  resetStore();
});
afterEach(() => {
  build.__DEV__ = true;
  versions.cp_version = release.cp_version;
});

const exceptionOf = (handled?: boolean) => ({
  exception: {
    values: [
      {
        type: 'Error',
        value: 'x',
        mechanism: handled === undefined ? undefined : { type: 'generic', handled },
      },
    ],
  },
});
test.each([
  ['an error marked as handled', exceptionOf(true), new Error('x'), false],
  ['an error that nothing caught', exceptionOf(false), new Error('x'), true],
  ['an error without the mark', exceptionOf(), new Error('x'), true],
  ['a record that the server does not have', exceptionOf(), failure(404), false],
  ['a fault of the server', exceptionOf(), failure(500), true],
  ['a message', { message: 'x' }, undefined, true],
])('%s', (_case, event, original, isSent) => {
  expect(filterEvent(event, original)).toBe(isSent ? event : null);
});

test('the release names the code that came over the air', () => {
  expect(SentryManager.getReleaseAndDist()).toEqual({});
  versions.cp_version = '4430-07';
  expect(SentryManager.getReleaseAndDist()).toEqual({
    release: expect.stringMatching(/^.+@\d+\.\d+\.\d+\+cpandroid:443007$/),
    dist: '443007',
  });
});

test('a report tells what happened before it, and no secret', () => {
  const installed = { appVersion: release.version, appBuild: '443', osVersion: '14', model: 'Phone 7' };
  Object.assign(device, installed);
  jest.spyOn(deviceDetails, 'bundleId').mockReturnValue('app.trivona');
  SentryManager.init();
  SentryManager.setUser({ id: 7 });
  SentryManager.logEvent('click', { a: 1 });
  SentryManager.logInfo('state', { link: 'https://x.example/?u=SECRET' });
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  SentryManager.logInfo('circle', circle);
  SentryManager.logError(failure(500));
  expect(sent[0].url).toBe(
    'https://crash.example/api/42/envelope/?sentry_version=7&sentry_key=0123456789abcdef',
  );
  expect(sent[0].body).not.toContain('SECRET');
  expect(reports()).toMatchObject([
    {
      user: { id: 7 },
      tags: { 'codepush.version': '4430-00' },
      release: `app.trivona@${release.version}+443`,
      dist: '443',
      contexts: { os: { name: 'Android', version: '14' }, device: { model: 'Phone 7' } },
      environment: 'live',
      exception: { values: [{ type: 'HttpFailure', value: 'Failed with 500 GET https://x.example/me' }] },
      breadcrumbs: [{ category: 'analytics event', message: 'click', data: { a: 1 } }, { category: 'info' }],
    },
  ]);
});

test('every report tells its place: two of one text are one only from the same place', () => {
  SentryManager.init();
  const again = () => SentryManager.logError(failure(500));
  for (let i = 0; i < 2; i++) again();
  SentryManager.logError(failure(500));
  SentryManager.logMessage('lost');
  expect(() => SentryManager.logError(Object.assign(new Error(), { message: undefined }))).not.toThrow();
  const stacks = reports().map(
    ({ exception, threads }) => (exception ?? threads).values[0].stacktrace.frames as { filename: string }[],
  );
  expect(stacks).toHaveLength(3);
  for (const frames of stacks) {
    expect(frames.some(({ filename }) => filename.includes('SentryManager.test'))).toBe(true);
  }
});

test('expected errors and those of developers reach nobody, uncaught ones do', async () => {
  SentryManager.init();
  SentryManager.logError(new Error('Network Error'));
  SentryManager.logError(failure(404));
  build.__DEV__ = true;
  SentryManager.logError(new Error('mine'));
  SentryManager.logMessage('mine');
  expect(sent).toEqual([]);

  const [report] = jest.mocked(onUncaughtError).mock.lastCall ?? [];
  await Promise.all([1, 2].map(() => report?.(new TypeError('no function'))));
  const [{ exception }, ...more] = reports();
  expect(more).toEqual([]);
  expect(exception.values[0].mechanism.handled).toBe(false);
  expect(exception.values[0].stacktrace.frames.at(-1).filename).toContain('SentryManager.test');
});

import { Cache } from '../api/Cache';
import type { EventName } from '../runtime/events';
import { provide, quietServices, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { resetStore } from '../store/testing';
import { cleanEvent, FacebookManager } from './FacebookManager';
import { connect, kits } from './kits';

const VERSION = { trivona_app_version: Cache.version() };

beforeEach(() => resetStore({ appState: { user: { id: 7 } } }));
afterEach(() => provide(quietServices()));

test('names and properties are brought into one form', () => {
  runtime.workoutTime = 185;
  expect(cleanEvent('steps  progress', { a: 1 })).toEqual(['steps__progress', { a: 1, ...VERSION }]);
  expect(cleanEvent('link', { url: 'https://a.b/c?u=SECRET&d=1' })).toEqual([
    'link',
    { url: 'https://a.b/c?u=&d=1', ...VERSION },
  ]);
  expect(cleanEvent('open\u00a0Tab\n', { trivona_app_version: 'x' })).toEqual(['open_Tab_', VERSION]);
  expect(cleanEvent('finishworkout', { duration: 99 })).toEqual([
    'finishworkout',
    { duration: 3, ...VERSION },
  ]);
  expect(cleanEvent('Finishworkout', {})).toEqual(['Finishworkout', VERSION]);
  expect(cleanEvent('click_undefined_tab', {})).toBeUndefined();
});

describe('an event', () => {
  const SINKS = [
    'TrivonaAnalytics.event',
    'CloudMessagingManager.logEvent',
    'SentryManager.logEvent',
    'IntercomManager.logEvent',
    'screenAnalytics.event',
    'GameballManager.logEvent',
  ];
  type Sink = (name: string, properties: Record<string, unknown>) => void;
  const heard: [string, string, Record<string, unknown>][] = [];

  /** Each sink also changes the properties that it gets, which must not reach the next one. */
  const listen = (failing?: string) => {
    heard.length = 0;
    for (const sink of SINKS) {
      const [object, method] = sink.split('.');
      const owner = (services as unknown as Record<string, Record<string, Sink>>)[object];
      owner[method] = (name, properties) => {
        if (sink === failing) throw new Error('gone');
        heard.push([sink, name, { ...properties }]);
        properties.spoilt = true;
      };
    }
  };

  test('reaches every sink in turn, each with properties of its own', () => {
    listen();
    const params = { type: 'x' };
    FacebookManager.event('Application Opened', params);
    expect(heard.map(([sink]) => sink)).toEqual(SINKS);
    for (const [sink, name, properties] of heard) {
      const isPush = sink === 'CloudMessagingManager.logEvent';
      expect([name, properties]).toEqual([
        'Application_Opened',
        { type: 'x', ...VERSION, ...(isPush && { user_id: 7 }) },
      ]);
    }
    expect(params).toEqual({ type: 'x' });
    resetStore();
    FacebookManager.event('logout');
    expect(heard[7][2].user_id).toBe(0);
  });

  test('ends at a sink that fails, and the caller sees nothing', () => {
    listen('SentryManager.logEvent');
    FacebookManager.event('login');
    expect(heard.map(([sink]) => sink)).toEqual(SINKS.slice(0, 2));
    expect(() => FacebookManager.event(undefined as unknown as EventName)).not.toThrow();
  });
});

test('a sign-in with Facebook that is cancelled says so', async () => {
  const logIn = jest.fn().mockResolvedValueOnce({}).mockResolvedValueOnce({ isCancelled: true });
  const request = jest.fn(async () => ({ id: '1' }));
  connect({ facebook: { ...kits.facebook, logIn, request } });
  await FacebookManager.logInWithPermissions(['email']);
  await expect(FacebookManager.logInWithPermissions(['email'])).rejects.toBe('Cancelled');
  await FacebookManager.getUserInfo(['id', 'picture.width(512).height(512)']);
  expect(request).toHaveBeenCalledWith('/me?fields=id,picture.width(512).height(512)');
});

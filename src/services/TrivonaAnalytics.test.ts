import { Cache } from '../api/Cache';
import { settings } from '../api/settings';
import { givenAnswers, type SentRequest } from '../api/testing';
import { device } from '../platform/device';
import { deviceDetails } from '../platform/deviceDetails';
import { keyValueStore } from '../platform/keyValueStore';
import type { EventName } from '../runtime/events';
import { runtime } from '../runtime/values';
import { settle } from '../store/actions/testing';
import { resetStore } from '../store/testing';
import './AttributionManager';
import { TrivonaAnalytics } from './TrivonaAnalytics';

jest.mock('../platform/deviceDetails', () => ({
  deviceDetails: {
    manufacturer: () => 'Maker',
    deviceName: () => 'Phone of Sara',
    bundleId: () => 'app.trivona',
    applicationName: () => 'Trivona',
    locales: () => [{ languageTag: 'ar-EG' }],
    timeZone: async () => 'Africa/Cairo',
    carrier: async () => Promise.reject(new Error('no SIM')),
    ipAddress: async () => '10.0.0.7',
    userAgent: async () => 'Agent',
  },
}));

const info = { name: 'Sara Ali', trackingUID: 'AD-1' };
let sent: SentRequest[];
const bodies = () => sent.map(({ url, body = '' }) => ({ url: new URL(url).pathname, ...JSON.parse(body) }));

beforeEach(() => {
  sent = givenAnswers(() => 'no answer');
  runtime.anonymousId = 'ANON';
  runtime.trivona_session_id = undefined;
  Object.assign(settings.tikTok, { appId: '', accessToken: '' });
  resetStore({ appState: { ac: 'T', user: { id: 7, info } } });
});

test('an event goes out with all that is known of user, device and app', async () => {
  await keyValueStore.set('isTrackingEnabled', 'true');
  runtime.trivona_session_id = 5;
  await TrivonaAnalytics.event('logwater', { a: 1 });
  const [payload] = bodies();
  expect(payload).toMatchObject({
    url: '/analytics/analytics/track',
    anonymousId: 'ANON',
    event: 'logwater',
    properties: { a: 1 },
    type: 'track',
    userId: 7,
    session_id: 5,
    context: {
      device: { adTrackingEnabled: true, advertisingId: 'AD-1', id: 'ANON', name: 'Phone of Sara' },
      ip: '10.0.0.7',
      locale: 'ar-EG',
      network: { bluetooth: false, carrier: '' },
      traits: { first_name: 'Sara', appInstanceId: null },
    },
  });
  expect(payload.timestamp).toMatch(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/);
});

test('what has no value is left out', async () => {
  resetStore();
  await TrivonaAnalytics.event('post');
  await TrivonaAnalytics.event('' as EventName);
  const payloads = bodies();
  expect(payloads).toHaveLength(1);
  for (const field of ['userId', 'session_id', 'properties']) expect(payloads[0]).not.toHaveProperty(field);
});

test('an identity carries the given traits over those of the user, and its sender sees it', async () => {
  const callback = jest.fn();
  await TrivonaAnalytics.identify('', { gameBallPoints: 120, city: 'Cairo', target: undefined }, callback);
  const [payload] = bodies();
  expect(payload).toMatchObject({
    url: '/analytics/analytics/identify',
    event: '',
    properties: {},
    userId: 7,
  });
  expect(payload.context.traits).toMatchObject({ name: 'Sara Ali', gameBallPoints: 120, city: 'Cairo' });
  const [record] = callback.mock.calls[0];
  expect(record.context.traits).not.toHaveProperty('target');
});

test('a report that can not be built says so in its place', async () => {
  const locales = jest.spyOn(deviceDetails, 'locales').mockImplementation(() => {
    throw new Error('none');
  });
  await TrivonaAnalytics.event('post', { b: 1 });
  locales.mockRestore();
  expect(bodies()).toEqual([
    { url: '/analytics/analytics/track', event: 'post', user: 7, appversion: Cache.version(), error: {} },
  ]);
});

test('TikTok hears of four events of signed-in users, under its own names', async () => {
  const appId = '7012345678901234567';
  Object.assign(settings.tikTok, { appId, accessToken: 'K' });
  const track = async (...names: EventName[]) => {
    for (const name of names) await TrivonaAnalytics.event(name, { build: 1 });
  };
  await track('Application Opened', 'Application_Opened' as EventName);
  const phone = jest.replaceProperty(device, 'platform', 'ios');
  await track('login', 'LogIn' as EventName);
  phone.restore();
  resetStore();
  await TrivonaAnalytics.event('signup');
  await settle();
  const events = sent.filter(({ url }) => url.startsWith(settings.tikTok.url));
  expect(events.map(({ body = '' }) => JSON.parse(body).event)).toEqual(['LaunchAPP', 'Login']);
  expect(events[0].body).toMatch(new RegExp(`,"tiktok_app_id":${appId}}$`));
  expect(JSON.parse(events[0].body ?? '')).toMatchObject({
    properties: { build: 1 },
    context: { device: { platform: 'android', gaid: 'AD-1' }, user: { external_id: '7' } },
  });
  expect(JSON.parse(events[1].body ?? '')).toMatchObject({
    context: { device: { platform: 'ios', idfa: 'AD-1' } },
  });
});

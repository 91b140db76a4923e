import { settings } from '../api/settings';
import { device } from '../platform/device';
import { provide, quietServices, services } from '../runtime/services';
import { initialRuntimeValues, runtime } from '../runtime/values';
import { fakeTime, serve, settle } from '../store/actions/testing';
import { State } from '../store/state';
import { resetStore } from '../store/testing';
import { AttributionManager } from './AttributionManager';
import { type AttributionKit, connect, kits } from './kits';

jest.mock('../platform/links', () => ({ getStartLink: async () => 'https://trivona.example/?u=SECRET&b=1' }));
jest.mock('../platform/tracking', () => ({
  getAdvertisingId: () => 'AD-1',
  trackingPermission: { request: async () => ({ granted: false, canAskAgain: false }) },
}));

const kit = { start: jest.fn(), track: jest.fn(), updateConversionValue: jest.fn(async () => undefined) };
const event = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  fakeTime();
  Object.assign(runtime, initialRuntimeValues());
  connect({
    attribution: { ...kits.attribution, ...kit, getDeviceId: async () => 'ADJ-1' } as AttributionKit,
  });
  provide({ ...quietServices(), TrivonaAnalytics: { ...services.TrivonaAnalytics, event } });
  settings.attribution.appTokens.android = 'abcdefabcdef';
  settings.attribution.eventTokens = '{"LogIn":{"android":"abc123"},"Sendreferral":{"ios":"def456"}}';
  resetStore({ appState: { ac: 'T', user: { id: 7, hashed_email_address: 'H', info: {} } } });
});
afterEach(() => jest.useRealTimers());

test('the start is recorded, and conversion values wait for the kit', async () => {
  runtime.attributionEvents = [
    { name: 'update_skadn_conv_value', value: 3 },
    { name: 'other', value: 4 },
  ];
  AttributionManager.init();
  AttributionManager.init();
  await settle();
  expect(event.mock.calls).toEqual([
    ['Attribution_Init', undefined],
    ['APP_InitialURL', { url: 'https://trivona.example/?u=&b=1' }],
  ]);
  expect(kit.start).toHaveBeenCalledTimes(1);
  expect(runtime.attributionSdkInitiated).toBe(true);

  await jest.advanceTimersByTimeAsync(1999);
  expect(kit.updateConversionValue).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(kit.updateConversionValue.mock.calls).toEqual([[3]]);
  expect(event).toHaveBeenLastCalledWith('Adjust_SKADN_Update', { value: 3, from: 'attribution_events' });
  expect(runtime.attributionEvents).toEqual([]);
});

test.each([
  ['LOGIN', { type: 'email', status: true, id: 2 }, { type: 'email', status: 'true', id: '2' }],
  ['login', undefined, {}],
  ['login', { type: null }, undefined],
  ['sendreferral', {}, undefined],
  ['steps_progress', {}, undefined],
])('%s with %j', (name, params, passedOn) => {
  AttributionManager.logEvent(name, params);
  expect(kit.track.mock.calls).toEqual(passedOn ? [['abc123', passedOn, { hashed_email_address: 'H' }]] : []);
});

// The advertising account has a token for each of these events.
test.each([
  'Application Installed',
  'Application Opened',
  'Startnow',
  'init_signup',
  'signup',
  'login',
  'confirminfo',
  'sendreferral',
  'Verifiedreferral',
])('%s reaches the advertising account', (name) => {
  settings.attribution.eventTokens = JSON.stringify({ [name.toUpperCase()]: { android: 'abc123' } });
  AttributionManager.logEvent(name);
  expect(kit.track).toHaveBeenCalledTimes(1);
});

test('the ids of the device are kept with the user, but never with the next one', async () => {
  const calls = serve({ 'PATCH /user/info': { status: 500 } });
  await AttributionManager.getTrackingUID();
  await settle();
  expect(State.getUserInfo()).toMatchObject({ trackingUID: 'AD-1', adjustUID: 'ADJ-1', appsFlyerUID: '' });
  expect(calls).toHaveLength(2);

  const asked = AttributionManager.getTrackingUID();
  resetStore({ appState: { ac: 'OTHER', user: { id: 8, info: {} } } });
  await asked;
  expect(State.getUserInfo()).not.toHaveProperty('adjustUID');
});

test('only iPhones ask whether the user may be tracked; a refusal is a no', async () => {
  expect(await AttributionManager.requestTrackingPermission()).toBe(true);
  const phone = jest.replaceProperty(device, 'platform', 'ios');
  expect(await AttributionManager.requestTrackingPermission()).toBe(false);
  phone.restore();
});

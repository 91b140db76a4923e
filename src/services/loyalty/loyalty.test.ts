import { createService } from '../../../service';
import { settings } from '../../api/settings';
import { replaceFetch } from '../../platform/http';
import { provide, quietServices, services } from '../../runtime/services';
import { settle } from '../../store/actions/testing';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import type { StoredSlices } from '../../store/types';
import { connect, kits } from '../kits';
import { sharedTraits } from '../sharing';
import { isLoyaltyOffered } from './countries';
import { GameballManager, openRewards } from './GameballManager';
import './index';
import { createQuietLoyalty } from './LoyaltyKit';
import { playerOf } from './player';

const service = createService();
/** The service that the rest of the app calls. It loads `GameballManager` when needed. */
const slot = services.GameballManager;
const kit = {
  init: jest.fn(),
  hasKey: () => kit.init.mock.calls.length > 0,
  registerPlayer: jest.fn(),
  sendEvent: jest.fn(async () => undefined),
  openProfile: jest.fn(),
};

beforeEach(() => {
  jest.resetAllMocks();
  kit.sendEvent.mockResolvedValue(undefined);
  jest.replaceProperty(settings, 'loyaltyKeys', { eg: 'EGYPT', sa: 'SAUDI' });
  replaceFetch(service.fetch);
  connect({ loyalty: kit });
});
afterEach(() => {
  jest.restoreAllMocks();
  provide(quietServices());
});

const start = async (appState: StoredSlices['appState']) => {
  given('EG', appState);
  await GameballManager.init();
};

const given = (ipcountry?: string, appState: StoredSlices['appState'] = {}) =>
  resetStore({ appState: { appLang: 'en', startupdata: { ipcountry }, ...appState } });

test.each([
  ['EG', ['EGYPT', 'en'], true],
  ['SA', ['SAUDI', 'en'], true],
  // In lower case the country has a key, but the app's own invitations stay.
  ['eg', ['EGYPT', 'en'], false],
  ['AE', undefined, false],
])('in %s the widget gets %j', async (country, expected, isOffered) => {
  given(country);
  await GameballManager.init();
  expect(kit.init.mock.calls[0]).toEqual(expected);
  expect(isLoyaltyOffered()).toBe(isOffered);
});

test("a build with keys and without the kit keeps the app's own invitations", async () => {
  connect({ loyalty: createQuietLoyalty() });
  given('EG');
  jest.replaceProperty(settings, 'isStandIn', false);
  await GameballManager.init();
  expect(isLoyaltyOffered()).toBe(false);
  // With the stand-in service, loyalty works without the kit.
  jest.replaceProperty(settings, 'isStandIn', true);
  await GameballManager.init();
  expect(isLoyaltyOffered()).toBe(true);
  const player = playerOf({ id: 7 }, sharedTraits('loyalty', {}));
  const registered = await kits.loyalty.registerPlayer(player);
  GameballManager.logEvent('login');
  await settle();
  const later = await kits.loyalty.registerPlayer(player);
  expect([registered, later]).toEqual([0, 1].map((pointsBalance) => ({ balance: { pointsBalance } })));
});

test.each([
  ['with keys', { eg: 'EGYPT', sa: '' }, 1],
  ['without keys all of it is off', { eg: '', sa: '' }, 0],
])('%s', async (_name, keys, times) => {
  jest.replaceProperty(settings, 'loyaltyKeys', keys);
  given('EG');
  void slot.init();
  slot.logEvent('login', {});
  await settle();
  expect([kit.init, kit.sendEvent].map(({ mock }) => mock.calls.length)).toEqual([times, times]);
  expect(isLoyaltyOffered()).toBe(times > 0);
});

const SARA = { id: 7, email: 'a@b.c', createdAt: '2026-01-02T03:04:05.000Z', info: { name: 'Sara' } };

test('a player is registered as who he or she is, and the balance comes back', async () => {
  await start({ user: SARA, GBReferral: 'CODE' });
  kit.registerPlayer.mockResolvedValue({ balance: { pointsBalance: 40 } });
  GameballManager.registerPlayer();
  await settle();
  expect(kit.registerPlayer).toHaveBeenCalledWith({
    playerUniqueId: 'CU-7',
    playerTypeId: 1,
    deviceToken: '',
    referrerCode: 'CODE',
    playerAttributes: expect.objectContaining({
      firstName: 'Sara',
      lastName: '',
      country: 'EG',
      preferredLanguage: 'en',
      email: 'a@b.c',
      gender: 'F',
      mobile: '',
      joinDate: SARA.createdAt,
      custom: expect.not.objectContaining({ device_token: expect.anything() }),
    }),
  });
  expect(State.getUserInfo().gameBallPoints).toBe(40);
});

test("a balance that comes late isn't taken for another user's", async () => {
  await start({ user: SARA });
  kit.registerPlayer.mockImplementation(async () => {
    resetStore({ appState: { user: { id: 8, info: {} } } });
    return { balance: { pointsBalance: 40 } };
  });
  GameballManager.registerPlayer();
  await settle();
  expect(State.getUserInfo().gameBallPoints).toBeUndefined();
});

test('a failure is reported, and reaches nobody else', async () => {
  const logError = jest.spyOn(services.SentryManager, 'logError').mockReturnValue(undefined);
  await start({ user: SARA });
  kit.registerPlayer.mockRejectedValue(new Error('down'));
  kit.sendEvent.mockRejectedValueOnce(new Error('down'));
  GameballManager.registerPlayer();
  GameballManager.logEvent('login', { type: 'x' });
  await settle();
  expect(kit.sendEvent).toHaveBeenCalledWith({ login: { type: 'x' } });
  expect(logError).toHaveBeenCalledTimes(2);
});

test('everybody sees the own rewards, also after somebody else on this phone', async () => {
  const alert = jest.spyOn(services, 'alert').mockReturnValue(undefined);
  jest.spyOn(services.SentryManager, 'logError').mockReturnValue(undefined);
  await start({ user: { ...SARA, id: 21 } });
  const shown = () => kit.openProfile.mock.calls.length;
  const registered = () => kit.registerPlayer.mock.calls.map(([{ playerUniqueId }]) => playerUniqueId);
  await openRewards();
  await openRewards();
  expect([registered(), shown()]).toEqual([['CU-21'], 2]);

  given('EG', { user: { ...SARA, id: 22 } });
  kit.registerPlayer.mockRejectedValueOnce(new Error('down'));
  await openRewards();
  expect([shown(), alert.mock.calls.length]).toEqual([2, 1]);
  await openRewards();
  expect([registered(), shown()]).toEqual([['CU-21', 'CU-22', 'CU-22'], 3]);
});

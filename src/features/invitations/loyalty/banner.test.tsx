/*
 * Checks when the banner explains, when it opens the rewards and when it stays hidden. The loyalty
 * kit gets a spy for openProfile and a key that a test can take away, while presses run through
 * the banner's own hook and the store.
 */
import { screen } from '@testing-library/react-native';
import { connect, kits } from '../../../services/kits';
import { fakeTime } from '../../../store/actions/testing';
import { events, openOnline, press } from '../../../widgets/screen/testing';
import { GameBallBanner } from './GameBallBanner';
import type { GameBallBannerType } from './useGameBallBannerHook';

const openProfile = jest.fn();
/**
 * hasKey() reads this at each call, so a change made after connect() still counts. The value
 * carries over to later tests.
 */
let hasKey = true;

beforeEach(() => {
  fakeTime();
  openProfile.mockClear();
  connect({
    loyalty: { ...kits.loyalty, hasKey: () => hasKey, registerPlayer: async () => undefined, openProfile },
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const open = (type: GameBallBannerType, ipcountry: string) =>
  openOnline(() => <GameBallBanner type={type} />, {
    state: { appState: { selectedLanguage: 3, user: { id: 7, info: {} }, startupdata: { ipcountry } } },
  });

// The first press only opens the popup, so neither an event nor a profile is there yet. Confirming
// opens the rewards once, and the next press opens them directly, which makes two events and two
// calls.
test.each<[GameBallBannerType, string[]]>([
  ['more', ['sendreferral', 'moresection']],
  ['gift', ['sendreferral', 'gifticon']],
])('the first tap on "%s" explains, and only what follows counts', async (placement, [event, type]) => {
  await open(placement, 'EG');
  await press('Invite your friends');
  expect([events.length, openProfile.mock.calls.length]).toEqual([0, 0]);
  await press('Got it', 1000);
  expect(openProfile).toHaveBeenCalledTimes(1);
  await press('Invite your friends');
  expect(openProfile).toHaveBeenCalledTimes(2);
  expect(events).toEqual([
    [event, { type }],
    [event, { type }],
  ]);
});

test('what could open nothing is not offered', async () => {
  hasKey = false;
  await open('more', 'SA');
  expect(screen.queryByText('Invite your friends')).toBeNull();
});

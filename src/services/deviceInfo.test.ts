import { device } from '../platform/device';
import { getNetInfo } from '../platform/network';
import { hasGMS, hasHMS, isConnectedVia } from './deviceInfo';
import { connect, kits } from './kits';

jest.mock('../platform/network', () => ({ getNetInfo: jest.fn() }));

test.each([
  [{ type: 'wifi', isConnected: true, isInternetReachable: true }, true],
  [{ type: 'wifi', isConnected: true }, null],
  [{ type: 'wifi', isConnected: false, isInternetReachable: true }, false],
  [{ type: 'cellular', isConnected: true, isInternetReachable: true }, false],
  [{}, ''],
])('%j is a connection by wifi: %j', async (state, answer) => {
  jest.mocked(getNetInfo).mockResolvedValue(state);
  expect(await isConnectedVia('wifi')).toBe(answer);
});

test.each([
  ['android', true, true, false],
  ['android', false, false, true],
  ['ios', true, true, false],
] as const)('on %s with Google %s only Huawei serves: %s', (platform, google, hasGoogle, onlyHuawei) => {
  const { phoneServices } = kits;
  const own = device.platform;
  device.platform = platform;
  connect({ phoneServices: { hasGoogle: () => google, hasHuawei: () => true } });
  expect([hasGMS(), hasHMS()]).toEqual([platform === 'android' && hasGoogle, onlyHuawei]);
  device.platform = own;
  connect({ phoneServices });
});

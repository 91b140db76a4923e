import { settings } from '../api/settings';
import { resetStore } from '../store/testing';
import { takeInvitation } from './takeInvitation';

const mockReferrer = jest.fn();
jest.mock('expo-application', () => ({ getInstallReferrerAsync: () => mockReferrer() }));

const INVITATION = `${settings.site}invite/KEY`;

test.each([
  [INVITATION, {}, INVITATION],
  [encodeURIComponent(INVITATION), {}, INVITATION],
  ['utm_source=google-play&utm_medium=organic', {}, undefined],
  ['100%', {}, undefined],
  // A second invitation, which was tapped, is newer.
  [INVITATION, { dynamicURLInfo: { setup_params: `${INVITATION}2` } }, undefined],
  [INVITATION, { user: { id: 7 } }, undefined],
  [INVITATION, { prevID: 7 }, undefined],
])('the store says "%s", the phone has %o', async (referrer, appState, expected) => {
  resetStore({ appState });
  mockReferrer.mockResolvedValue(referrer);
  expect(await takeInvitation()).toBe(expected);
});

test('phones without the store have none', async () => {
  resetStore();
  mockReferrer.mockRejectedValue(new Error('unavailable'));
  expect(await takeInvitation()).toBeUndefined();
});

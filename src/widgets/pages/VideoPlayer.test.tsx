import { screen } from '@testing-library/react-native';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { fakeTime } from '../../store/actions/testing';
import { openOnline, press, wait } from '../screen/testing';
import { VideoPlayer } from './VideoPlayer';

jest.mock('../../platform/Video', () => ({ Video: 'Video' }));
jest.mock('expo-screen-orientation', () => ({
  lockAsync: jest.fn(async () => undefined),
  OrientationLock: { DEFAULT: 'any', PORTRAIT_UP: 'upright' },
}));

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

test('plays with its sound, turns with the phone and leaves it upright', async () => {
  const url = 'https://media.test/1.mp4';
  const { stack } = await openOnline(VideoPlayer, { routes: ['Tabbed', 'Tested'], params: { url } });
  expect(screen.UNSAFE_getByType('Video' as never).props).toMatchObject({
    source: url,
    isPlaying: true,
    isMuted: false,
    withControls: true,
  });
  expect(jest.mocked(lockAsync).mock.calls).toEqual([[OrientationLock.DEFAULT]]);
  await press('رجوع');
  await wait(1000);
  expect(stack()).toEqual(['Tabbed']);
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.PORTRAIT_UP);
});

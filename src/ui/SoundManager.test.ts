import { settings } from '../api/settings';
import type { Sound } from '../platform/audio';
import { resetStore } from '../store/testing';
import { SoundManager, type SoundName } from './SoundManager';

const mockLoad = jest.fn<Promise<Sound>, [string | number]>();
jest.mock('../platform/audio', () => ({
  prepareAudio: async () => undefined,
  loadSound: (source: string | number) => mockLoad(source),
}));
const mockCache = jest.fn(async (_address: string) => ({}));
jest.mock('./CacheManager', () => ({
  cacheManager: {
    cachingFile: (address: string) => mockCache(address),
    getPathOfCachedFile: (address: string) => `/cache/${address.split('/').pop()}`,
  },
}));

const sound = () => ({ play: jest.fn(), stop: jest.fn() });

beforeEach(() => {
  jest.clearAllMocks();
  resetStore({ appState: { startupdata: { cdn: 'https://own.test/' } } });
});

test('named sounds play quietly from the cache, whatever the user has for a content host', async () => {
  const celebration = sound();
  mockLoad.mockResolvedValue(celebration);
  await SoundManager.playNotification('celebration');
  expect(mockCache).toHaveBeenCalledWith(`${settings.content}sounds/Celebration.mp3`);
  expect(mockLoad).toHaveBeenCalledWith('/cache/Celebration.mp3');
  expect(celebration.play).toHaveBeenCalledWith(0.3);
});

test.each([
  [900, 1],
  [1100, 0],
])('the warning of a countdown that took %i ms to load is heard %i times', async (took, times) => {
  const warning = sound();
  const now = jest.spyOn(Date, 'now').mockReturnValue(0);
  mockLoad.mockImplementation(async () => {
    now.mockReturnValue(took);
    return warning;
  });
  await SoundManager.playNotification('gran_end');
  now.mockRestore();
  expect([warning.play.mock.calls.length, warning.stop.mock.calls.length]).toEqual([times, 1 - times]);
});

test('a new message has its built-in sound at full volume', async () => {
  const message = sound();
  mockLoad.mockResolvedValue(message);
  await SoundManager.playNotification('new_message');
  expect(mockCache).not.toHaveBeenCalled();
  expect(message.play).toHaveBeenCalledWith(1);
});

test('an unknown name and a missing file play nothing and fail nobody', async () => {
  await SoundManager.playNotification('toString' as SoundName);
  expect(mockLoad).not.toHaveBeenCalled();
  mockLoad.mockRejectedValue(new Error('no such file'));
  await SoundManager.playNotification('delete');
  await SoundManager.playSoundFromURL('voice/1.mp3');
});

test('a voice line stops the one before only when it can start itself', async () => {
  const [first, second] = [sound(), sound()];
  mockLoad.mockResolvedValueOnce(first);
  await SoundManager.playSoundFromURL('voice/1.mp3');
  expect(mockCache).toHaveBeenCalledWith('https://own.test/voice/1.mp3');
  mockLoad.mockRejectedValueOnce(new Error('no such file'));
  await SoundManager.playSoundFromURL('voice/2.mp3');
  expect(first.stop).not.toHaveBeenCalled();
  mockLoad.mockResolvedValueOnce(second);
  await SoundManager.playSoundFromURL('voice/3.mp3');
  expect(first.stop).toHaveBeenCalled();
  expect(second.play).toHaveBeenCalled();
});

test('a voice line that is still loading when the coach leaves stays silent', async () => {
  const [late, next] = [sound(), sound()];
  mockLoad.mockResolvedValueOnce(late).mockResolvedValueOnce(next);
  const loading = SoundManager.playSoundFromURL('voice/1.mp3');
  SoundManager.skipLoadingLines();
  await loading;
  expect([late.play.mock.calls.length, late.stop.mock.calls.length]).toEqual([0, 1]);
  await SoundManager.playSoundFromURL('voice/2.mp3');
  expect(next.play).toHaveBeenCalled();
});

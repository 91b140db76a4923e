import { act, render, screen } from '@testing-library/react-native';
import { Video } from './Video';

type Report = (event: object) => void;

/** The players from which pictures are taken, in the order in which they were created. */
const mockPlayers: { source: string; events: Record<string, Report>; release: jest.Mock }[] = [];

/** The listeners of the player that is shown, by event. */
const mockPlaying: Record<string, Report> = {};

jest.mock('expo-image', () => ({ Image: 'Image' }));
jest.mock('expo-video', () => ({
  createVideoPlayer: (source: string) => {
    const events: Record<string, Report> = {};
    const player = {
      source,
      events,
      release: jest.fn(),
      addListener: (name: string, report: Report) => {
        events[name] = report;
      },
      generateThumbnailsAsync: async () => [{ width: 640, height: 360, of: source }],
    };
    mockPlayers.push(player);
    return player;
  },
  useVideoPlayer: () => ({
    play: () => undefined,
    pause: () => undefined,
    addListener: (name: string, report: Report) => {
      mockPlaying[name] = report;
      return { remove: () => undefined };
    },
  }),
  VideoView: 'VideoView',
}));

beforeEach(() => {
  mockPlayers.length = 0;
});

const all = (name: string) => screen.UNSAFE_queryAllByType(name as never);

test('takes the pictures of a list one after the other, and keeps no player for them', async () => {
  const onLoad = jest.fn();
  render(
    <>
      <Video isStill isPlaying={false} source="first.mp4" onLoad={onLoad} />
      <Video isStill isPlaying={false} source="broken.mp4" />
    </>,
  );
  await act(async () => undefined);
  expect(mockPlayers.map(({ source }) => source)).toEqual(['first.mp4']);

  await act(async () => mockPlayers[0].events.sourceLoad({ duration: 12 }));
  expect(mockPlayers[0].release).toHaveBeenCalledTimes(1);
  expect(onLoad).toHaveBeenCalledWith({ naturalSize: { width: 640, height: 360 }, duration: 12 });
  expect(all('Image')[0].props.source.of).toBe('first.mp4');
  expect(all('VideoView')).toHaveLength(0);

  // Without a picture the player itself is shown: it may still play the video, or it reports the error.
  await act(async () => mockPlayers[1].events.statusChange({ error: new Error('unreadable') }));
  expect(mockPlayers[1].release).toHaveBeenCalledTimes(1);
  expect(all('VideoView')).toHaveLength(1);
});

test('shows the picture until the player that takes its place has loaded', async () => {
  const { rerender } = render(<Video isStill isPlaying={false} source="a.mp4" />);
  await act(async () => undefined);
  await act(async () => mockPlayers[0].events.sourceLoad({ duration: 12 }));

  rerender(<Video isPlaying source="a.mp4" />);
  expect([all('VideoView').length, all('Image').length]).toEqual([1, 1]);
  act(() => mockPlaying.sourceLoad({ duration: 12, availableVideoTracks: [] }));
  expect([all('VideoView').length, all('Image').length]).toEqual([1, 0]);
});

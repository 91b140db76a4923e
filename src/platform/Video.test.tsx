import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Video } from './Video';

const mockEvents: Record<string, (event: object) => void> = {};
const mockPlayer = {
  status: 'loading',
  play: jest.fn(),
  pause: jest.fn(),
  addListener: (name: string, report: (event: object) => void) => {
    mockEvents[name] = report;
    return { remove: () => undefined };
  },
};
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: 'VideoView' }));

test('goes on when the user comes back to the app, unless it was paused', () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  AppState.currentState = 'active';
  const { rerender } = render(<Video source="a.mp4" isPlaying />);
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
  const [, change] = listen.mock.calls[0];
  act(() => change('background'));
  act(() => change('active'));
  expect(mockPlayer.play).toHaveBeenCalledTimes(2);
  const { remove } = listen.mock.results[0].value as { remove: jest.Mock };
  rerender(<Video source="a.mp4" isPlaying={false} />);
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
  expect(remove).toHaveBeenCalled();
});

test('after its error, a video never counts as loaded', () => {
  const [onLoad, onError] = [jest.fn(), jest.fn()];
  render(<Video source="a.mp4" isPlaying onLoad={onLoad} onError={onError} />);
  const error = { message: 'No connection' };
  mockPlayer.status = 'error';
  mockEvents.statusChange({ status: 'error', error });
  mockEvents.sourceLoad({ duration: Number.NaN, availableVideoTracks: [] });
  expect(onError).toHaveBeenCalledWith(error);
  expect(onLoad).not.toHaveBeenCalled();

  mockPlayer.status = 'readyToPlay';
  mockEvents.sourceLoad({ duration: 12, availableVideoTracks: [] });
  expect(onLoad).toHaveBeenCalledTimes(1);
});

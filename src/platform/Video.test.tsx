import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Video } from './Video';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove: () => undefined }) };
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

import { act, fireEvent, screen } from '@testing-library/react-native';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { BackHandler } from 'react-native';
import { runtime } from '../../../runtime/values';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { Slider } from '../../../ui/components/Slider';
import { events, find, openOnline, press, wait } from '../../../widgets/screen/testing';
import { SessionPlayer } from './SessionPlayer';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));
jest.mock('expo-screen-orientation', () => ({
  lockAsync: jest.fn(async () => undefined),
  OrientationLock: { DEFAULT: 'any', PORTRAIT_UP: 'upright', LANDSCAPE: 'sideways' },
}));

const item = { id: '14#class-day-3', key: 'stretch', name: 'Morning stretch', video: 'l/stretch.mp4' };

beforeEach(() => {
  fakeTime();
  runtime.shouldShowClassFeedback = true;
});
afterEach(() => jest.useRealTimers());

async function open(params?: object) {
  const opened = await openOnline(() => null, {
    routes: ['Tabbed'],
    screens: { SessionPlayer },
    state: { appState: { selectedLanguage: 3 } as never },
  });
  opened.go('SessionPlayer', params);
  await wait();
  return opened;
}
const pressBackKey = () => act(() => (BackHandler as never as { mockPressBack(): void }).mockPressBack());
const video = () => screen.UNSAFE_getByType('Video' as never);
const FAILED = "The video didn't load. Check your connection.";
const ended = () => State.getEndedClasses().map(({ id }) => id);

test.each([
  ["I'll watch it later", 'Classexploring', false],
  ["I've watched it", 'Classfinishedearly', true],
])('"%s" leaves once, with the screen upright', async (answer, type, isWatched) => {
  const { stack } = await open({ item });
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.LANDSCAPE);
  await press('Finish');
  fireEvent.press(find(answer));
  pressBackKey();
  await wait(400);
  expect(stack()).toEqual(['Tabbed', 'SessionPlayer']);
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.PORTRAIT_UP);
  await wait(1000);
  expect(stack()).toEqual(['Tabbed']);
  expect(events).toEqual([['finishworkout', { type, key: 'stretch' }]]);
  expect(runtime.shouldShowClassFeedback).toBe(isWatched);
  expect(ended()).toEqual(isWatched ? [item.id] : []);
});

test('the back key leaves without a word, and opens a way out of an empty page', async () => {
  const { stack } = await open();
  expect(screen.UNSAFE_queryByType('Video' as never)).toBeNull();
  pressBackKey();
  await wait(1000);
  expect(stack()).toEqual(['Tabbed']);
  expect(events).toEqual([]);
  expect(runtime.shouldShowClassFeedback).toBe(false);
});

test('a video that doesn’t come says so, and another try goes on where it was', async () => {
  await open({ item });
  // The video may still load after it has counted as failed.
  await wait(30_000);
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  fireEvent(video(), 'load', { duration: 4503 });
  await wait(500);
  expect(screen.queryByText(FAILED)).toBeNull();
  fireEvent(video(), 'progress', { currentTime: 12 });

  fireEvent(video(), 'error', { message: 'offline' });
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Finish' })).toBeOnTheScreen();
  await press('Try again');
  expect(screen.queryByText(FAILED)).toBeNull();
  expect(video().props.startAt).toBe(12);
  fireEvent(video(), 'load', { duration: 4503 });
  await wait(500);
  expect(video().props.isPlaying).toBe(true);
  expect(screen.getByText('00:12')).toBeTruthy();
});

test('plays by itself, skips inside the video, and plays again from the start after the end', async () => {
  await open({ item });
  fireEvent(video(), 'load', { duration: 4503 });
  await wait(500);
  expect(video().props.isPlaying).toBe(true);
  expect(screen.getByText('75:03')).toBeTruthy();
  fireEvent(video(), 'progress', { currentTime: 12 });
  await press('Back 5 seconds');
  expect(screen.getByText('00:07')).toBeTruthy();
  await press('Back 5 seconds');
  await press('Back 5 seconds');
  expect(screen.getByText('00:00')).toBeTruthy();

  await press('Pause the video');
  expect(video().props.isPlaying).toBe(false);
  await press('Play the video');
  await wait(2000);
  expect(screen.queryByRole('button', { name: 'Finish' })).toBeNull();

  fireEvent(video(), 'end');
  await wait();
  expect(screen.UNSAFE_queryByType('Video' as never)).toBeNull();
  await press('Play the video again');
  expect(video().props.isPlaying).toBe(false);
});

test.each([
  ['paused', false],
  ['playing', true],
])('a %s video stands while its position is moved, and then goes on as before', async (_, isPlaying) => {
  await open({ item });
  fireEvent(video(), 'load', { duration: 4503 });
  await wait(500);
  await press('Pause the video');
  // From now on the controls would go after two seconds.
  await press('Play the video');
  if (!isPlaying) await press('Pause the video');
  const slider = () => screen.UNSAFE_getByType(Slider).props;
  act(() => slider().onStart());
  act(() => slider().onSlide(60));
  await wait(3000);
  expect(video().props.isPlaying).toBe(false);
  act(() => slider().onRelease(60));
  expect(video().props.isPlaying).toBe(isPlaying);
  screen.getByText('01:00');
  await wait(3000);
  expect(screen.queryByRole('button', { name: 'Finish' }) === null).toBe(isPlaying);
});

/*
 * Runs the preview of an exercise against a fake clock to check when it closes by itself and what
 * a swap does to the day's item. `open` draws it with a squat that can be replaced by a lunge, and
 * reports the video as loaded. The tests then press the real buttons and move the clock with
 * `wait`. They share the `lunge` object, which the swap changes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import type { ExerciseElement, ExerciseItem } from '../../api/records';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';
import { WorkoutPreview } from './WorkoutPreview';

jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

/**
 * Throws if no player is drawn, so it must not be called before the load is over.
 */
const video = () => screen.UNSAFE_getAllByType('Video' as never)[0].props;
const press = (label: string) => fireEvent.press(screen.getAllByLabelText(label)[0]);
const wait = (milliseconds: number) =>
  act(async () => void (await jest.advanceTimersByTimeAsync(milliseconds)));

const lunge: ExerciseElement = { id: 2, name: 'lunge', video: 'https://media.test/2.mp4', gran: '3x8' };

async function open() {
  const item: ExerciseItem = {
    gran: '3x12',
    element: { id: 1, name: 'squat', video: 'https://media.test/1.mp4', replaces: [lunge] },
  };
  const close = jest.fn();
  const replaceWorkout = jest.fn();
  render(
    <ThemeProvider>
      <WindowHost>
        <WorkoutPreview item={item} replaceWorkout={replaceWorkout} onPressClose={close} />
      </WindowHost>
    </ThemeProvider>,
  );
  // Lets the load settle, so that the player is there for the next line.
  await wait(0);
  // Plays the part of the real player, which is replaced: it reports an upright video, 9 by 16.
  act(() => video().onLoad({ naturalSize: { width: 9, height: 16 } }));
  return { item, close, replaceWorkout };
}

/** Replaces `Animated.timing`, which ends at once in tests: here the duration matters. */
function timed(_value: unknown, { duration = 0 }: Animated.TimingAnimationConfig) {
  let timer: ReturnType<typeof setTimeout>;
  // Ends through `setTimeout`, so the fake clock drives it. The value itself isn't moved. After
  // `stop` the callback isn't called, whereas the real one reports `finished: false`.
  return {
    start: (onEnd?: Animated.EndCallback) => {
      timer = setTimeout(() => onEnd?.({ finished: true }), duration);
    },
    stop: () => clearTimeout(timer),
  } as Animated.CompositeAnimation;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Animated, 'timing').mockImplementation(timed);
  resetStore({ appState: { user: { info: { gender: 'male' } } } });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('closes by itself when it is full, unless the user has paused it', async () => {
  const alone = await open();
  // The clock stands at 5.9 seconds here and at 6.2 after the next wait, so the preview must close
  // in between.
  await wait(5900);
  expect(alone.close).not.toHaveBeenCalled();
  await wait(300);
  expect(alone.close).toHaveBeenCalledTimes(1);

  // Removes the first preview, or the searches by label and type would find its elements too.
  screen.unmount();
  const touched = await open();
  await wait(1000);
  press('إيقاف الفيديو');
  expect(video().isPlaying).toBe(false);
  press('تشغيل الفيديو');
  expect(video().isPlaying).toBe(true);
  // Well past the 6.2 seconds of the first half: resuming the video must not bring the closing
  // back.
  await wait(10_000);
  expect(touched.close).not.toHaveBeenCalled();
});

test('a swap changes the day’s own item, and plays the new exercise', async () => {
  const { item, close, replaceWorkout } = await open();
  press('بدّل التمرين');
  // The video stands still while the list of alternatives is open.
  expect(video().isPlaying).toBe(false);
  fireEvent.press(screen.getByText('lunge'));
  await wait(0);
  // The 1 is the id that the squat had. The mock keeps a reference to `item`, so this compares the
  // same object after its change.
  expect(replaceWorkout.mock.calls).toEqual([[item, 1]]);
  // The two `gran` values change places with the exercises: the item takes 3x8 from the lunge, and
  // the squat keeps 3x12 in the list of alternatives.
  expect(item).toMatchObject({ gran: '3x8', element: { id: 2, replaces: [{ id: 1, gran: '3x12' }] } });
  // `toBe` asks for the very same object, not an equal copy.
  expect(item.element).toBe(lunge);
  expect(screen.getByText('lunge')).toBeOnTheScreen();
  expect(video().isPlaying).toBe(true);
  await wait(10_000);
  expect(close).not.toHaveBeenCalled();
});

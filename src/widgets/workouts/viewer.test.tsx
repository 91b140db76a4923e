/*
 * Checks how `Gran` draws an amount and counts down a time, and how `Element` shows an item of a
 * workout day. Timers are faked, so `wait` moves the time forward without real delay. The seconds
 * of a running timer live in `State`, outside the components, which is why the tests can set them
 * before a render and read them after it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Provider } from 'react-redux';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { SoundManager, ThemeProvider, WindowHost } from '../../ui';
import { Element } from './Element';
import { Gran, type GranProps } from './Gran';

jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

/**
 * Works in two steps: the outer call resets the store, and the returned function stores the
 * seconds and then renders. The seconds must be there before the first render, because a timer
 * picks its starting point from them.
 */
const show = (element: React.ReactNode) => {
  const store = resetStore({ appState: { user: { info: { gender: 'male' } }, selectedLanguage: 3 } });
  return (stored = 0) => {
    State.setSeconds(stored);
    return render(
      <Provider store={store}>
        <ThemeProvider>
          <WindowHost>{element}</WindowHost>
        </ThemeProvider>
      </Provider>,
    );
  };
};
const texts = () => screen.queryAllByText(/./).map(({ props }) => String(props.children));
/**
 * The asynchronous form also lets promises settle between the timers.
 */
const wait = (seconds: number) => act(async () => void (await jest.advanceTimersByTimeAsync(seconds * 1000)));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// "3x12" is split so that each number and each word is a text of its own, while an amount such as
// "1 pill" stays whole. Zero reps are shown as MAX.
test.each<[string, string[]]>([
  ['3x12', ['3', 'sets', 'x', '12', 'reps']],
  ['0 reps', ['MAX']],
  ['2km', ['2', 'km']],
  ['1 pill', ['1 pill']],
  ['Until it burns', ['Until it burns']],
])('the amount %s', (value, shown) => {
  show(<Gran value={value} />)();
  expect(texts()).toEqual(shown);
});

// The columns are the extra props, the seconds stored before, the first text and the seconds
// stored afterwards. "1:30" is 90 seconds, so a stored 30 is taken over, but 120 is more than 90
// and gives way to the full time.
test.each<[string, Partial<GranProps>, number, string, number]>([
  ['begins at its full time', {}, 0, '01:30', 90],
  ['goes on from where another one stood', {}, 30, '00:30', 30],
  ['but not from beyond its own time', {}, 120, '01:30', 90],
  ['nor when it is to begin again', { startOver: true }, 30, '01:30', 90],
  ['a preview stands, and leaves that place alone', { showPreview: true }, 30, '01:30', 30],
])('a time %s', async (_, props, stored, first, kept) => {
  show(<Gran value="1:30" {...props} />)(stored);
  expect(texts()[0]).toBe(first);
  expect(State.getSeconds()).toBe(kept);
});

test('a rest warns twice and ends', async () => {
  const play = jest.spyOn(SoundManager, 'playNotification').mockResolvedValue();
  const [onEnd, notice] = [jest.fn(), jest.fn()];
  show(<Gran value="0:12" is_rest onEnd={onEnd} runOnLastTenSeconds={notice} />)();
  // Of the 12 seconds about 10 are left here, then 9 when the notice has come, 3 when the sound
  // has been played, and none at the end. The extra tenth keeps each check clear of a tick.
  await wait(2.1);
  expect(notice).not.toHaveBeenCalled();
  await wait(1);
  expect(notice).toHaveBeenCalledTimes(1);
  await wait(6);
  expect(play.mock.calls).toEqual([['gran_end']]);
  expect(onEnd).not.toHaveBeenCalled();
  await wait(3);
  expect(onEnd).toHaveBeenCalled();
  expect(notice).toHaveBeenCalledTimes(1);
});

test('the viewer shows an item of its day, the video after a moment', async () => {
  const element = {
    id: 1,
    name: 'whey',
    video: 'https://media.test/1.mp4',
    image_female: 'https://media.test/f.jpg',
  };
  const payload = {
    day: 1,
    week: 1,
    sections: [
      {
        items: [
          { sets: 0, items: [{}] },
          { sets: 3, items: [{}] },
        ],
      },
    ],
  };
  show(<Element params={{ item: { element, gran: '1:30', notes: '' }, payload }} />)();
  // The first entry of the day has 0 sets and the second has 3, and the text speaks of 3.
  expect(texts()).toEqual(expect.arrayContaining(['1 of 3 sets', 'whey', '01:30']));
  expect(screen.UNSAFE_queryByType('Video' as never)).toBeNull();
  await wait(1.1);
  const video = () => screen.UNSAFE_getByType('Video' as never).props;
  expect(video()).toMatchObject({ isPlaying: true, fit: 'stretch' });
  fireEvent.press(screen.getByText('01:30'));
  expect(video().isPlaying).toBe(false);
  screen.unmount();
  // A day without sections draws no text, even though the item still has its element.
  show(<Element params={{ item: { element }, payload: { ...payload, sections: [] } }} />)();
  expect(texts()).toEqual([]);
});

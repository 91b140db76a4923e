/*
 * Checks in which order waiting notices are shown and when each counts as seen. The tests add
 * notices through State, advance fake timers, and compare the text on screen with the ids whose
 * `appeared` flag is set in the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import type { Notice } from '../../api/records';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { SoundManager, WindowHost } from '../../ui';
import { type CelebrationProps, provideParts } from '../../widgets/featureParts';
import { NotificationBarController } from './NotificationBarController';

// React Native's mock ends animations at once, but these tests depend on their duration.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);
// Animations on the native driver run outside JavaScript, where fake timers can't move them on.
jest.mock('../../ui/windows/animations', () => ({
  ...jest.requireActual('../../ui/windows/animations'),
  useNativeDriver: false,
}));

/**
 * Pressing this text closes the celebration.
 */
const Celebration = ({ onCloseCelebrationPopup }: CelebrationProps) => (
  <Text onPress={onCloseCelebrationPopup}>celebration</Text>
);
const navigate = jest.fn();
const notice = (id: string, type = 'water'): Notice => ({ id, type, subTitle: `notice ${id}` });

/** Milliseconds in which a notice drops in, rests and slides out. */
const WHOLE = 4500;
/**
 * The timers change state, and act() makes sure that React has rendered the result before the next
 * line looks at it.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const add = (...list: Notice[]) => act(() => list.forEach(State.addNotification));
const shown = () => screen.queryByText(/^notice/)?.props.children;
/**
 * The ids come in the order of the list, not in the order in which they were seen.
 */
const seen = () =>
  State.getNotificationsList()
    .filter(({ appeared }) => appeared)
    .map(({ id }) => id);

beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
  jest.spyOn(SoundManager, 'playNotification').mockResolvedValue();
  provideParts({ AchievementCelebrationModal: Celebration });
  render(
    <Provider store={resetStore()}>
      <WindowHost>
        <NotificationBarController navigation={{ navigate }} />
      </WindowHost>
    </Provider>,
  );
});
// Timers that are still pending run before the real clock returns, so that no animation reaches
// into the next test.
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  provideParts({ AchievementCelebrationModal: undefined });
});

// Each notice takes one WHOLE, and counts as seen only when it is over. The final ['2', '1'] is
// the order of the list, in which the newest comes first.
it('shows what was added at once one after the other, the last one first', () => {
  expect(shown()).toBeUndefined();
  add(notice('1'), notice('2'));
  expect([shown(), seen()]).toEqual(['notice 2', []]);
  wait(WHOLE);
  expect([shown(), seen()]).toEqual(['notice 1', ['2']]);
  wait(WHOLE);
  expect([shown(), seen()]).toEqual([undefined, ['2', '1']]);
  expect(SoundManager.playNotification).toHaveBeenCalledTimes(2);
});

// After 100 ms notice 1 is still coming in, so being cut off leaves it unseen. Notice 2 has rested
// by 2500 ms, but is marked only when notice 3 replaces it. Once 3 is through, the bar therefore
// returns to 1 and skips 2.
it('a notice that is cut off while it comes in comes again; one that has rested was seen', () => {
  add(notice('1'));
  wait(100);
  add(notice('2'));
  expect([shown(), seen()]).toEqual(['notice 2', []]);
  wait(2500);
  expect(seen()).toEqual([]);
  add(notice('3'));
  expect([shown(), seen()]).toEqual(['notice 3', ['2']]);
  wait(WHOLE);
  expect(shown()).toBe('notice 1');
});

// After the press, two whole durations pass without notice 2 being marked. Closing the celebration
// marks it, and the newest notice, 3, follows before 1.
it('a pressed notice waits for its celebration, whatever arrives meanwhile', () => {
  add(notice('1'), notice('2', 'achievement'));
  wait(1000);
  fireEvent.press(screen.getByText('notice 2'));
  add(notice('3'));
  wait(2 * WHOLE);
  expect(seen()).toEqual([]);
  fireEvent.press(screen.getByText('celebration'));
  expect([shown(), seen()]).toEqual(['notice 3', ['2']]);
});

// The comment was added last and is shown first. Pressing it hands the whole notice to the route,
// and as no popup opens, the bar runs on to the next one. The survey shows no hint, and pressing
// it leaves the count of navigations at 1.
it('opens the post that a notice speaks of, and goes on; others lead nowhere', () => {
  const comment = notice('1', 'PostComment');
  add({ id: '0', type: 'survey', message: 'notice 0' }, comment);
  fireEvent.press(screen.getByText('notice 1'));
  expect(navigate.mock.calls).toEqual([['FeedDetails', { currentNotification: comment }]]);
  expect(screen.getByText('اعرف أكتر')).toBeOnTheScreen();
  wait(WHOLE);
  expect(shown()).toBe('notice 0');
  expect(screen.queryByText('اعرف أكتر')).toBeNull();
  fireEvent.press(screen.getByText('notice 0'));
  wait(WHOLE);
  expect([shown(), navigate.mock.calls.length]).toEqual([undefined, 1]);
});

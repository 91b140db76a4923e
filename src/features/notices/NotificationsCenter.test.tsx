/*
 * Tests the list of notices and the bell against a store that each test fills. Fake timers drive
 * the real animation code, so a test can look at the list both before and after a row has finished
 * leaving. Texts that begin with "row" mark the notices, which lets one query read their order
 * from the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { Notice } from '../../api/records';
import { SoundManager } from '../../ui';
import { type CelebrationProps, provideParts } from '../../widgets/featureParts';
import { openScreen } from '../../widgets/screen/testing';
import { NotificationCenterBtn } from './NotificationCenterBtn';
import { NotificationsCenter } from './NotificationsCenter';

// React Native's mock ends animations at once, but these tests depend on their duration.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);
// The native driver needs native code, which Jest doesn't have. With the JavaScript driver, the
// fake timers move the animated values.
jest.mock('../../ui/windows/animations', () => ({
  ...jest.requireActual('../../ui/windows/animations'),
  useNativeDriver: false,
}));

/**
 * Shows the id it was given, so a test can tell whose popup is open, and closes when pressed.
 */
const Celebration = ({ info, onCloseCelebrationPopup }: CelebrationProps) => (
  <Text onPress={onCloseCelebrationPopup}>{`celebration of ${info.id}`}</Text>
);
const MINUTE = 60_000;

/**
 * The age is given in minutes before now: 90 puts `createdAt` 5,400,000 ms back. `more` is spread
 * last, so it overrides the defaults.
 */
const notice = (id: Notice['id'], subTitle: string, minutes: number, more: Partial<Notice> = {}): Notice => ({
  id,
  subTitle,
  type: 'achievement',
  appeared: true,
  createdAt: Date.now() - minutes * MINUTE,
  ...more,
});

const open = (notificationsList: Notice[]) =>
  openScreen(NotificationsCenter, { routes: ['Tested'], state: { appState: { notificationsList } } });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const rows = () => screen.queryAllByText(/^row/).map(({ props }) => props.children);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(SoundManager, 'playNotification').mockResolvedValue();
});
afterEach(() => {
  // Runs what is still pending while the clock is fake, and inside `act`, because these timers may
  // update state.
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('shows the newest first and counts them all as seen, once', () => {
  // Stored with the oldest first, so the order on the screen proves the sorting.
  const { store } = open([notice(1, 'row old', 90), notice(2, 'row new', 0, { appeared: false })]);
  expect(rows()).toEqual(['row new', 'row old']);
  expect(screen.getByText('ساعة واحدة')).toBeOnTheScreen();
  const stored = () => store.actions.filter(({ type }) => type === 'SET_NOTIFICATIONS_LIST');
  expect(store.getState().appState.notificationsList).toMatchObject([{ appeared: true }, { appeared: true }]);
  expect(stored()).toHaveLength(1);
  screen.unmount();

  // Nothing is new in this list, so opening the screen must not store it again.
  const again = open([notice(1, 'row', 0)]);
  expect(again.store.actions).toEqual([]);
});

it('deletes all that share an id, after the row has gone; the bin deletes the rest', () => {
  const { store } = open([
    notice(3, 'row water', 1, { type: 'water' }),
    notice(3, 'row water of yesterday', 1500, { type: 'water' }),
    notice('a', 'row badge', 2000),
  ]);
  const left = () => store.getState().appState.notificationsList?.map(({ id }) => id);
  // Lets the entrance pass: the three rows wait 100, 150 and 200 ms before they start.
  wait(3000);
  fireEvent.press(screen.getAllByLabelText('مسح الإشعار')[0]);
  wait(400);
  // After 400 ms the row is still on its way out, and the store must not have changed yet.
  expect(left()).toEqual([3, 3, 'a']);
  wait(1000);
  // One press removes both notices with the id 3, although they differ in their time.
  expect([left(), rows()]).toEqual([['a'], ['row badge']]);
  expect(SoundManager.playNotification).toHaveBeenCalledWith('delete');
  fireEvent.press(screen.getByLabelText('مسح كل الإشعارات'));
  expect([left(), rows()]).toEqual([[], []]);
  expect(screen.getByText('لسه مفيش إشعارات')).toBeOnTheScreen();
  expect(screen.queryByLabelText('مسح كل الإشعارات')).toBeNull();
});

it('a press opens the celebration of a notice, and nothing where there is none', () => {
  provideParts({ AchievementCelebrationModal: Celebration });
  open([notice(1, 'row badge', 0), notice(2, 'row other', 1, { type: 'survey' })]);
  fireEvent.press(screen.getByText('row other'));
  expect(screen.queryByText(/celebration/)).toBeNull();
  fireEvent.press(screen.getByText('row badge'));
  fireEvent.press(screen.getByText('celebration of 1'));
  expect(screen.queryByText(/celebration/)).toBeNull();
  // Takes the celebration out again, so that it isn't left for the next test.
  provideParts({ AchievementCelebrationModal: undefined });
});

it('the bell has a dot while something was not seen', () => {
  const { store } = openScreen(NotificationCenterBtn, {
    state: { appState: { notificationsList: [notice(1, '', 0, { appeared: false })] } },
  });
  expect(screen.getByLabelText('الإشعارات, جديد')).toBeOnTheScreen();
  // The same notice, now seen: the label must lose its second part without the bell being mounted
  // again.
  act(() => void store.dispatch({ type: 'SET_NOTIFICATIONS_LIST', notificationsList: [notice(1, '', 0)] }));
  expect(screen.getByLabelText('الإشعارات')).toBeOnTheScreen();
});

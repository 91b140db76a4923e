/*
 * Checks the frame that `Screen` puts around its content, and how `BusyScreen` follows the store.
 * Most cases open a screen through `open`, then compare the texts found, in drawing order, with a
 * list. That one comparison covers what is shown, what is left out and what comes first. Fake
 * timers run throughout, so that delayed work can be moved forward by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { provideParts } from '../featureParts';
import { BusyScreen } from './BusyScreen';
import type { ScreenNavigation } from './goBack';
import { Screen, type ScreenProps } from './Screen';
import { openScreen } from './testing';

beforeEach(() => jest.useFakeTimers());
// Pending timers have to run while the fake clock is still in place, and inside `act`, as they may
// change state.
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

/**
 * The props come after `navigation`, so a case can replace that too.
 */
const open = (props: ScreenProps, opened?: Parameters<typeof openScreen>[1]) =>
  openScreen(
    ({ navigation }: { navigation: ScreenNavigation }) => (
      <Screen navigation={navigation} {...props}>
        <Text>content</Text>
      </Screen>
    ),
    opened,
  );

/** All visible texts, from the top. */
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);
const isBusy = () => screen.queryByRole('progressbar') !== null;

const Mark = ({ name }: { name: string }) => <Text>{name}</Text>;
const Support = () => <Mark name="support" />;
const NotificationCenterBtn = () => <Mark name="bell" />;

// Each row gives a name, the props and the texts expected from the top. While the popup is open,
// the query is expected to find its text alone, without the title and the content behind it.
it.each<[string, ScreenProps, string[]]>([
  ['header and content', { subHeader: <Mark name="under" /> }, ['title', 'under', 'content']],
  ['no header block', { withHeader: false, subHeader: <Mark name="under" /> }, ['content']],
  [
    'no strip with half its flags',
    { showFloatingButton: true, floatingButtonTitle: 'go' },
    ['title', 'content'],
  ],
  [
    'the start strip',
    { showFloatingButton: true, newBoardingLandingABTesting: true, floatingButtonTitle: 'go' },
    ['title', 'content', 'go'],
  ],
  [
    'its popup',
    { popup: { showPopup: true, togglePopup: jest.fn(), content: <Mark name="popup" /> } },
    ['popup'],
  ],
  [
    'no closed popup',
    { popup: { showPopup: false, togglePopup: jest.fn(), content: <Mark name="popup" /> } },
    ['title', 'content'],
  ],
  ['plain content', { useScrollView: false }, ['title', 'content']],
])('shows %s', (_, props, shown) => {
  open({ title: 'title', ...props });
  expect(texts()).toEqual(shown);
});

// A locked screen moves `subHeader` out of the header and under the cover. So the second query,
// which includes hidden elements, finds "under" after "locked", although it normally stands right
// below the title.
it.each([true, false])('keeps everybody from what lies under a lock, scrolling: %s', (useScrollView) => {
  open({
    title: 'title',
    useScrollView,
    guardScreen: true,
    gaurdedViewContent: <Mark name="locked" />,
    subHeader: <Mark name="under" />,
  });
  expect(texts()).toEqual(['title', 'locked']);
  const drawn = screen.getAllByText(/./, { includeHiddenElements: true });
  expect(drawn.map(({ props }) => props.children)).toEqual(['title', 'locked', 'under', 'content']);
});

// The outcome is the screen on top of the stack, followed by "closed" if `onClose` was called.
// Going back from "Tested" gives "Day closed"; with `goBack: false` the stack stays, which gives
// "Tested closed". The settings button doesn't call `onClose`, so "Settings" stands alone.
it.each<[string, ScreenProps, string | undefined]>([
  ['goes back, then reports it', {}, 'Day closed'],
  ['only reports', { goBack: false }, 'Tested closed'],
  ['is not there', { withoutRightIcon: true, withBackIcon: false }, undefined],
  ['makes room for the settings', { withSetting: true, headerRightSide: <Mark name="beside" /> }, 'Settings'],
])('the way back %s', (_, props, outcome) => {
  const closed: string[] = [];
  const { stack } = open({ onClose: () => closed.push('closed'), ...props });
  const [button] = screen.queryAllByRole('button');
  if (button) fireEvent.press(button);
  // Without a button this is undefined, which is what the row without a way back expects.
  expect(button && [stack()?.at(-1), ...closed].join(' ')).toBe(outcome);
  expect(screen.queryByText('beside')).toBeNull();
});

it('has the support button only where no element of the screen stands', () => {
  // `TopHeader` takes both components from `featureParts`, so they have to be there before the
  // screen is drawn.
  provideParts({ Support, NotificationCenterBtn });
  const buttons = { withSupport: true, withNotificationCenterBtn: true };
  open(buttons);
  expect(texts()).toEqual(['bell', 'support', 'content']);
  screen.unmount();
  open({ ...buttons, headerLeftSide: <Mark name="own" /> });
  expect(texts()).toEqual(['bell', 'own', 'content']);
});

it('is busy while the store is, unless told otherwise', () => {
  const state = { appState: { busy2: true } };
  open({ active: false }, { state });
  expect(isBusy()).toBe(true);
  screen.unmount();
  // `disableLoading` leaves the overlay out altogether, so it wins over `active` and over the
  // store.
  open({ active: true, disableLoading: true }, { state });
  expect(isBusy()).toBe(false);
});

it('follows the busy flags as a BusyScreen, without drawing the content anew', () => {
  // Counts how often the content is drawn.
  const Content = jest.fn(() => null);
  const { store } = openScreen(() => (
    <BusyScreen>
      <Content />
    </BusyScreen>
  ));
  // The order matters: the first action has to turn the overlay on before the second can turn it
  // off. The clock moves on by 1000 ms after each, before the overlay is looked for.
  const seen = (['Busy', 'Refresh'] as const).map((type) => {
    act(() => void store.dispatch({ type }));
    act(() => jest.advanceTimersByTime(1000));
    return isBusy();
  });
  expect(seen).toEqual([true, false]);
  // `BusyScreen` passes on the same `children` element each time it draws, so React can skip the
  // content although `active` has changed.
  expect(Content).toHaveBeenCalledTimes(1);
});

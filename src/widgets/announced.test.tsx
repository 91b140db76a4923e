/*
 * Checks what a screen reader is told when messages, windows and pages appear or change. Each test
 * renders or updates something, then asks `heard`, which lets the fake clock run and returns the
 * new announcements. The clock, the store, the reader and the list of calls are set anew before
 * each test, so none depends on what another one said.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { useSelector } from 'react-redux';
import { root } from '../store/root';
import { resetStore } from '../store/testing';
import type { RootState } from '../store/types';
import {
  AnnouncedText,
  FailPopup,
  Loading,
  ModalOvelay,
  PopupContainer,
  SuccessPopup,
  ThemeProvider,
  WindowHost,
  WindowTitle,
} from '../ui';
import { turnReader } from '../ui/testing';
import { alert } from '../ui/windows/alert';
import { FaultList } from './inputs/FaultList';
import { NotLoaded } from './placeholders';
import { AlertBanner, SuccessPopupV2 } from './popups';
import { openScreen } from './screen/testing';
import { NumericStepper } from './tracking/stepper/NumericStepper';

/**
 * `jest.mocked` only adds the types; the function itself must already be a mock from the test
 * setup.
 */
const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);

/**
 * Inside `act`, so that state changes made by the timers are rendered before the test goes on.
 */
const later = (time = 2000) => act(() => jest.advanceTimersByTime(time));
/** What was said since the last call. */
function heard(): string[] {
  // Announcements may wait for a timer, so the clock moves on before the calls are read. Clearing
  // them afterwards makes an empty list mean that nothing new was said.
  later();
  const texts = say.mock.calls.map(([text]) => text);
  say.mockClear();
  return texts;
}
const withWindows = (content: ReactNode) => (
  <ThemeProvider>
    <WindowHost>{content}</WindowHost>
  </ThemeProvider>
);

beforeEach(() => {
  jest.useFakeTimers();
  resetStore({ appState: { selectedLanguage: 3 } });
  // The reader is on by default here; the last test turns it off to check for silence.
  turnReader(true);
  say.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
});

// Each row gives a case, what is rendered and the one announcement expected. A single text is
// expected even where two parts are drawn, as with both `NotLoaded` or the banner beside
// `Loading`.
test.each<[string, ReactNode, string]>([
  ['that something is done', <SuccessPopup key="" messageText="Saved" />, 'Saved'],
  [
    'more about it',
    <SuccessPopupV2 key="" title="Saved" messageText="See you" onFinish={jest.fn()} />,
    'Saved\nSee you',
  ],
  ['a failure', <FailPopup key="" messageText="Not saved" />, 'Error\nNot saved'],
  [
    'once what several parts of a page lack',
    [<NotLoaded key="1" onRetry={jest.fn()} />, <NotLoaded key="2" onRetry={jest.fn()} />],
    "This part didn't load. Check your connection and try again.",
  ],
  [
    'the title of a window without a name',
    <PopupContainer key="" show>
      <WindowTitle>Sets</WindowTitle>
    </PopupContainer>,
    'Sets',
  ],
  [
    'the title of a sheet over its parent',
    <ModalOvelay key="" show model={{ icon: 'first', title: 'A new program' }} />,
    'A new program',
  ],
  [
    'the name of a window, which tells all of it, but not that of a wait',
    [
      <AlertBanner key="1" title="Copied" description="To Monday" onFinish={jest.fn()} />,
      <Loading key="2" active />,
    ],
    'Copied\nTo Monday',
  ],
])('a phone says %s', (_, content, text) => {
  render(withWindows(content));
  expect(heard()).toEqual([text]);
  // The same content once more must not repeat its message.
  screen.rerender(withWindows(content));
  expect(heard()).toEqual([]);
});

test('a message of the app is said with its text', () => {
  // No content is needed: `alert` is called from outside the tree and its window appears in the
  // `WindowHost`.
  render(withWindows(null));
  act(() => alert('Sorry', 'Try again later'));
  expect(heard()).toEqual(['Sorry\nTry again later']);
});

test('the same faults are said again after another check of the form', () => {
  render(<FaultList faults={['Name?', 'Number?']} />);
  expect(heard()).toEqual(['Name?\nNumber?']);
  screen.rerender(<FaultList faults={['Name?']} />);
  expect(heard()).toEqual(['Name?']);
  // A new array with the same text stands for another failed check. Comparing the texts alone
  // would keep it silent.
  screen.rerender(<FaultList faults={['Name?']} />);
  expect(heard()).toEqual(['Name?']);
});

/**
 * Keeps the number as a real owner would, so that each press starts from the result of the one
 * before.
 */
function Weight() {
  const [value, setValue] = useState(80);
  return <NumericStepper value={value} gran="kg" onChange={setValue} />;
}

test('of quick presses, only the number they lead to is said, in place of what is outdated', () => {
  render(withWindows(<Weight />));
  // The number that is there at the start is not news.
  expect(heard()).toEqual([]);
  for (let count = 0; count < 3; count++) {
    fireEvent(screen.getByLabelText('more'), 'pressIn');
    fireEvent(screen.getByLabelText('more'), 'pressOut');
    later(100);
  }
  later();
  // Three presses, 100 milliseconds apart, lead from 80 to 83, and 81 and 82 are never said.
  // `queue: false` makes the new number interrupt speech instead of waiting behind it.
  expect(say.mock.calls).toEqual([['83 kg', { queue: false }]]);
});

const Page = () => {
  const error = useSelector(({ appState }: RootState) => appState.error);
  return <AnnouncedText>{error}</AnnouncedText>;
};
/**
 * `void` drops the result of `dispatch`, so that `act` gets nothing back that it might wait for.
 */
const fail = (error: string) => act(() => void root.dispatch({ type: 'Error', data: error }));

test('a page is silent while another one covers it, and without a screen reader', () => {
  const { go, back } = openScreen(Page, { state: { appState: { selectedLanguage: 3 } } });
  go('Settings');
  // The error reaches the store while 'Settings' covers the page. It must be held back, not lost:
  // going back says it.
  fail('Wrong code');
  expect(heard()).toEqual([]);
  back();
  expect(heard()).toEqual(['Wrong code']);
  turnReader(false);
  fail('Wrong number');
  expect(heard()).toEqual([]);
});

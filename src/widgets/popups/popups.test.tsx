/*
 * Tests the popups through what the user sees and presses, in the Arabic texts of the app. `show`
 * draws an element inside the theme and the window host, and `texts` reads back the words on the
 * screen. Time is faked, so the tests move it forward themselves to see when a banner ends. The
 * store is reset before each test, so one test's user doesn't reach the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Text } from 'react-native';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';
import {
  AlertBanner,
  AlertPopupMessage,
  AnnouncementPopup,
  ConfirmationPopup,
  type ConfirmationPopupProps,
  SuccessPopupV2,
} from '.';

const show = (element: React.ReactNode) =>
  render(
    <ThemeProvider>
      <WindowHost>{element}</WindowHost>
    </ThemeProvider>,
  );
/**
 * Lists the texts of one character or more in the order of the tree. Comparing the whole list
 * therefore also proves the order, and that nothing else is said.
 */
const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
});
afterEach(() => jest.useRealTimers());

describe('ConfirmationPopup', () => {
  // Supplies the required handler. The props come after it, so a test can replace it.
  const ask = (props: Partial<ConfirmationPopupProps>) =>
    show(<ConfirmationPopup onPositive={() => undefined} {...props} />);

  test('speaks by key, to men and women if asked, and says finished texts as they are', () => {
    // Replaces the reset of `beforeEach` with a female user, which selects the feminine wording of
    // the first text.
    resetStore({ appState: { user: { info: { gender: 'female' } } } });
    ask({
      title: 'internet.not.connected.desc.text',
      subtitle: { text: 'Full. Try at 7.30 p.m.' },
      isGenderTranslate: true,
    });
    // The last two are the default words of the buttons, as the test passes none.
    expect(texts()).toEqual(['شيّكي على الإنترنت وجربي تاني.', 'Full. Try at 7.30 p.m.', 'تأكيد', 'إلغاء']);
  });

  test.each<[string, Partial<ConfirmationPopupProps>, boolean]>([
    ['a second choice', {}, true],
    ['none', { showNegative: false }, false],
    ['a light one in any case', { showNegative: false, negativeBtnType: 'textBtn' }, true],
  ])('offers %s', (_, props, hasSecond) => {
    const onNegative = jest.fn();
    ask({ ...props, onNegative });
    expect(texts().includes('إلغاء')).toBe(hasSecond);
    if (hasSecond) fireEvent.press(screen.getByText('إلغاء'), { nativeEvent: {} });
    // `[[]]` means one call without arguments: the press event must not reach the handler.
    expect(onNegative.mock.calls).toEqual(hasSecond ? [[]] : []);
    expect(screen.queryByLabelText('إغلاق')).toBeNull();
  });

  test('draws a picture or a sign', () => {
    ask({ emoji: '💪' });
    expect(screen.getByText('💪')).toBeOnTheScreen();
    // Draws a second tree, and `screen` then refers to that one. A number counts as an image
    // source, not as text.
    ask({ emoji: 7 });
    expect(screen.UNSAFE_getByType(Image).props.source).toBe(7);
  });
});

test('AlertPopupMessage is put away by every way out before the handler of that way', () => {
  // One list for all the callbacks, so it shows their order as well.
  const calls: string[] = [];
  const call = (name: string) => () => void calls.push(name);
  const draw = (showNegative?: boolean) => (
    <AlertPopupMessage
      displayPop
      title={{ text: 'Full' }}
      showNegative={showNegative}
      setDisplayPop={(isShown) => calls.push(`shown: ${isShown}`)}
      onPositive={call('positive')}
      onNegative={call('negative')}
      togglePopup={call('toggle')}
    />
  );
  show(draw(true));
  expect(screen.getByLabelText('Full')).toBeOnTheScreen();
  // `displayPop` stays true, because the setter here only records. That lets one popup be left in
  // three ways.
  fireEvent.press(screen.getByText('إلغاء'));
  fireEvent.press(screen.getByText('تمام'));
  act(() => jest.advanceTimersByTime(400));
  // `includeHiddenElements` lets the query find the backdrop even if it is hidden from screen
  // readers.
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  // Expands to 'shown: false', 'negative', 'shown: false', 'positive', 'shown: false', 'toggle'.
  expect(calls).toEqual(['negative', 'positive', 'toggle'].flatMap((name) => ['shown: false', name]));
  screen.unmount();

  // Without `showNegative` there is no second button, unlike in `ConfirmationPopup`.
  show(draw());
  expect(screen.queryByText('إلغاء')).toBeNull();
});

test('AnnouncementPopup shows what it is given a title for, and closes by its button', () => {
  const toggle = jest.fn();
  show(
    <AnnouncementPopup
      visible
      toggleVisible={toggle}
      title="Classes"
      description="Live."
      firstInfoTitle="Daily"
      secondInfoEmoji="🔥"
      secondInfoDescription="left out"
      bottomView={<Text>below</Text>}
      actionButton
      actionButtonText="WorkoutVertical.guide.btn.text"
    />,
  );
  // The second info has an emoji and a description but no title, so neither of them appears.
  expect(texts()).toEqual(['Classes', 'Live.', 'Daily', 'below', 'تمام']);
  fireEvent.press(screen.getByText('تمام'), { nativeEvent: {} });
  expect(toggle.mock.calls).toEqual([[]]);
});

// In tests, the banner slides in at once.
test.each([
  [0, 1000],
  [3000, 3000],
])('SuccessPopupV2 with apearTime %i stays for %i ms', (apearTime, stay) => {
  const onFinish = jest.fn();
  show(<SuccessPopupV2 title="Sent" apearTime={apearTime} onFinish={onFinish} />);
  // Checks both sides of the end: not yet after `stay`, but within 100 ms more. The row with 0
  // shows that the banner still stays for a second.
  act(() => jest.advanceTimersByTime(stay));
  expect(onFinish).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(100));
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('AlertBanner has gone before it says so; a touch sends it away sooner', () => {
  const onFinish = jest.fn();
  show(<AlertBanner title="Repeated" showTime={3000} onFinish={onFinish} />);
  // In tests, the banner slides in at once.
  act(() => jest.advanceTimersByTime(3900));
  // With a `showTime` of 3000, the end comes between 3900 and 4100 ms, so the report waits about a
  // second beyond that time.
  expect(onFinish).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(200));
  expect(onFinish).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  // Nothing here unmounts the banner after the first report, so the touch adds a second one.
  expect(onFinish).toHaveBeenCalledTimes(2);
});

/*
 * Checks the ready-made popups, sheets and dialogs, and the alert service, by what a user can do
 * with them: press the backdrop, a button or the back key. Each test draws inside a theme and a
 * `WindowHost` and then counts or lists the callbacks. These don't change the props, so a window
 * stays open until the test renders it differently; alerts close themselves. The timers are fake,
 * and `pass` moves them on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { BackHandler, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { services } from '../../runtime/services';
import '../../store';
import { ThemeProvider } from '../theme';
import {
  ContentModalOvelay,
  ModalContainer,
  ModalOvelay,
  PageSheetModal,
  PopupContainer,
  type PopupContainerProps,
  TypedModal,
  WindowHost,
} from '.';

const { mockPressBack: pressBackKey } = BackHandler as never as { mockPressBack(): boolean };

/**
 * Needed for `rerender` too: with the same wrapping, React updates the host and its windows
 * instead of mounting new ones.
 */
const within = (element: ReactElement | null) => (
  <ThemeProvider>
    <WindowHost>{element}</WindowHost>
  </ThemeProvider>
);
const draw = (element: ReactElement | null) => render(within(element));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const content = <Text>content</Text>;
const SETTLED = 400;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row holds the end of the test's name, the props that differ, and the calls expected from
// one press on the backdrop followed by one on the back key. The props are spread last, so
// `undefined` in the third row really takes the callback away.
test.each<[string, PopupContainerProps, string[]]>([
  ['closes', {}, ['toggle', 'toggle']],
  ['does something else', { closeOnHardwareback: false }, ['toggle', 'back']],
  ['does nothing', { closeOnHardwareback: false, onHardwareback: undefined }, ['toggle']],
])('popup: the backdrop closes, the back key %s; it stays until its owner acts', (_, inputs, expected) => {
  const called: string[] = [];
  const popup = (
    <PopupContainer
      active
      togglePopup={() => called.push('toggle')}
      onHardwareback={() => called.push('back')}
      {...inputs}
    >
      {content}
    </PopupContainer>
  );
  draw(popup);
  const pressBackdrop = () =>
    fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  pressBackdrop();
  // `void` drops the boolean, because `act` expects a callback that returns nothing or a promise.
  act(() => void pressBackKey());
  expect(called).toEqual(expected);
  // Both presses have merely been noted, so the popup must still be there.
  expect(screen.getByText('content')).toBeTruthy();
  screen.rerender(within(<PopupContainer show={false}>{content}</PopupContainer>));
  expect(screen.queryByText('content')).toBeNull();
});

// The host is given no insets of its own and uses those of the context around it. Which of the
// views above the title has the margin is left open: one of them must have 47, the height of the
// upper bar.
test('popup: a long one over the keyboard ends below the upper bar', () => {
  const bars = { top: 47, bottom: 34, left: 0, right: 0 };
  const title = 'Your weights';
  render(
    <SafeAreaInsetsContext value={bars}>
      {within(<PopupContainer show title={title} />)}
    </SafeAreaInsetsContext>,
  );
  const boxes = [];
  for (let box = screen.getByText(title).parent; box; box = box.parent) boxes.push(box);
  const margins = boxes.map(({ props }) => StyleSheet.flatten(props.style)?.marginTop);
  expect(margins).toContain(bars.top);
});

// The key differs for each combination, so each modal is mounted anew and takes nothing over from
// the one before. Both kinds show a button if `withBackIcon` is set and none if it isn't; on the
// sheet, that button calls `togglePopup`.
test('the kind of a modal decides what "withBackIcon" does', () => {
  const press = jest.fn();
  const typed = (type: 'popup' | 'pageSheet', withBackIcon: boolean) =>
    within(
      <TypedModal
        key={`${type}${withBackIcon}`}
        type={type}
        show
        withBackIcon={withBackIcon}
        togglePopup={press}
      >
        {content}
      </TypedModal>,
    );
  const buttons = () => screen.queryAllByRole('button').length;
  render(typed('popup', true));
  expect(buttons()).toBe(1);
  screen.rerender(typed('popup', false));
  expect(buttons()).toBe(0);
  screen.rerender(typed('pageSheet', false));
  expect(buttons()).toBe(0);
  screen.rerender(typed('pageSheet', true));
  fireEvent.press(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
});

// The two ways back differ: the arrow calls `onBack` alone, while the back key calls
// `togglePopup`.
test('page sheet: the arrow goes back and leaves the sheet alone', () => {
  const [toggle, back] = [jest.fn(), jest.fn()];
  draw(<PageSheetModal show back onBack={back} togglePopup={toggle} title="Weights" />);
  fireEvent.press(screen.getByRole('button'));
  expect([toggle.mock.calls.length, back.mock.calls.length]).toEqual([0, 1]);
  act(() => void pressBackKey());
  expect(toggle).toHaveBeenCalledTimes(1);
});

test('dialog: its own surface closes it unless that is turned off; the back key never does', () => {
  const close = jest.fn();
  draw(<ModalContainer active title="Leave?" onClose={close} />);
  act(() => void pressBackKey());
  expect(close).not.toHaveBeenCalled();
  // The title has no handler of its own. `fireEvent` looks for one further up, and so presses the
  // surface around it.
  fireEvent.press(screen.getByText('Leave?'));
  expect(close).toHaveBeenCalledTimes(1);
  screen.rerender(within(<ModalContainer active disabled title="Leave?" onClose={close} />));
  fireEvent.press(screen.getByText('Leave?'));
  expect(close).toHaveBeenCalledTimes(1);
  // `disabled` concerns the surface; the button still closes the dialog.
  fireEvent.press(screen.getByRole('button'));
  expect(close).toHaveBeenCalledTimes(2);
});

test('sheets over their parent need a model; the backdrop closes and never confirms', () => {
  // The values that the callbacks return must be ignored.
  const [onShow, onClose, onOk] = [jest.fn(() => ({ type: 'SHOWN' })), jest.fn(), jest.fn()];
  const sheet = (show: boolean, model?: object) => (
    <ContentModalOvelay show={show} model={model} onShow={onShow} onClose={onClose} onOk={onOk}>
      {() => content}
    </ContentModalOvelay>
  );
  // `onShow` is called on mounting, even though `show` is false. The count further down is still
  // 1, so opening the sheet doesn't call it again.
  draw(sheet(false, {}));
  expect(onShow).toHaveBeenCalledTimes(1);
  // `show` without a model draws nothing.
  screen.rerender(within(sheet(true)));
  expect(screen.queryByText('content')).toBeNull();
  screen.rerender(within(sheet(true, { title: 'Weight', ok: 'Save' })));
  pass(SETTLED);
  fireEvent.press(screen.getByLabelText('إغلاق'));
  // The press has closed and not confirmed. The sheet stays, because `show` is still true, and the
  // steps below rely on that.
  expect([onShow, onClose, onOk].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);
  // The back key closes the sheet, not the page below.
  expect(pressBackKey()).toBe(true);
  expect(onClose).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByText('Save'));
  expect(onOk).toHaveBeenCalledWith({});
  screen.unmount();
});

// White letters belong to the filled button. With "close" as the default, "Keep" is filled and
// "Change" isn't. Without a default, "Keep" isn't filled either, although it is the one button
// left.
test('the message sheet fills the default button only', () => {
  const model = { icon: 'first', ok: 'Change', close: 'Keep', items: ['One'] };
  const colourOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;
  draw(<ModalOvelay show model={{ ...model, defaultButton: 'close' }} />);
  expect([colourOf('Change'), colourOf('Keep')]).toEqual(['#ff6d38', 'white']);
  screen.rerender(within(<ModalOvelay show model={{ ...model, hideok: true }} />));
  expect(screen.queryByText('Change')).toBeNull();
  expect(colourOf('Keep')).toBe('#ff6d38');
});

test('alerts lie over each other; each answer closes its own, and the back key is the way out', () => {
  const answers: string[] = [];
  const button = (text: string, style?: 'cancel') => ({ text, style, onPress: () => answers.push(text) });
  // Alerts need the host but no component that owns them.
  draw(null);
  act(() => {
    services.alert('Restart?', 'To switch on', [button('Later', 'cancel'), button('Now')]);
    services.alert('Offline');
  });
  expect(screen.queryByText('Restart?')).toBeNull();
  // The button that an alert without buttons gets. It has no callback, so `answers` stays empty,
  // and "Offline" closes while "Restart?" comes to the front.
  fireEvent.press(screen.getByText('تمام'));
  pass(500);
  fireEvent.press(screen.getByText('Now'));
  pass(500);
  act(() => services.alert('Restart?', undefined, [button('Later', 'cancel'), button('Now')]));
  // "Later" is marked as "cancel", so the back key gives that answer.
  act(() => void pressBackKey());
  pass(500);
  expect(answers).toEqual(['Now', 'Later']);
  // Hidden elements are included to show that the alert has left the tree, and isn't just covered
  // or closing.
  expect(screen.queryByText('Restart?', { includeHiddenElements: true })).toBeNull();
});

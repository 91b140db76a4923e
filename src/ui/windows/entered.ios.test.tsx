/*
 * Mounts popups inside a window host with the screen reader turned on, and checks where the reader
 * is led. The focus event has to go to the title once, and a sheet without a close button has to
 * offer one to the reader. The first test needs fake timers, because the event is sent only after
 * a delay.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { resetStore } from '../../store/testing';
import { Loading, PopupContainer, ThemeProvider, WindowHost } from '..';
import { turnReader } from '../testing';

const lead = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);

test("an iPhone's screen reader begins at the title of a new window, and stays where it is during a wait", () => {
  jest.useFakeTimers();
  resetStore();
  turnReader(true);
  const draw = (isBusy: boolean) => (
    <ThemeProvider>
      <WindowHost>
        <PopupContainer show withCloseIcon title="Sets" togglePopup={() => undefined}>
          <Text>first</Text>
          <Loading active={isBusy} />
        </PopupContainer>
      </WindowHost>
    </ThemeProvider>
  );
  render(draw(false));
  // The event waits for the opening animation and a margin, by default 280 + 100 = 380 ms, so each
  // step of a second leaves time for one.
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  wait();
  for (const isBusy of [true, false]) {
    screen.rerender(draw(isBusy));
    wait();
  }
  // Reduces each call to the view's children and the event's name. The single expected entry also
  // proves that neither showing nor hiding the busy overlay sent a second event.
  const places = lead.mock.calls.map(([view, event]) => [(view as unknown as Text).props.children, event]);
  expect(places).toEqual([['Sets', 'focus']]);
  jest.useRealTimers();
});

test("an iPhone's screen reader finds a way out of a sheet that has no button for that", () => {
  resetStore();
  turnReader(true);
  const close = jest.fn();
  render(
    <ThemeProvider>
      <WindowHost>
        <PopupContainer show togglePopup={close}>
          <Text>first</Text>
        </PopupContainer>
      </WindowHost>
    </ThemeProvider>,
  );
  fireEvent(screen.getByRole('button', { name: 'إغلاق' }), 'accessibilityTap');
  expect(close).toHaveBeenCalledTimes(1);
});

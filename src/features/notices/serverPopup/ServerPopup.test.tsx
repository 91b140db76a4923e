/*
 * Tests the popup of the service from its arrival in the store to the effects of its button. Each
 * test starts with the component mounted and then dispatches its popups through `offer`. `steps`
 * collects the store's reset and the call to the parent in one sequence, so their order can be
 * checked too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ServerPopup as Popup } from '../../../api/records';
import { givenAnswers } from '../../../api/testing';
import { resetStore } from '../../../store/testing';
import { WindowHost } from '../../../ui';
import { ServerPopup } from './ServerPopup';

const navigate = jest.fn();
const steps: string[] = [];
let store: ReturnType<typeof resetStore>;

beforeEach(() => {
  jest.useFakeTimers();
  navigate.mockClear();
  // Emptied in place, since the array is a constant that all tests share.
  steps.length = 0;
  givenAnswers(() => ({ body: {} }));
  store = resetStore({ appState: { ac: 'T' } });
  // Runs after each dispatch and looks only at the latest action, so one reset adds one step.
  store.subscribe(() => store.actions.at(-1)?.type === 'PopupReset' && steps.push('reset'));
  render(
    <Provider store={store}>
      <WindowHost>
        <ServerPopup navigation={{ navigate }} flashDeactive={(id) => void steps.push(`close ${id}`)} />
      </WindowHost>
    </Provider>,
  );
});
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

const offer = (...popup: Popup[]) => act(() => void store.dispatch({ type: 'SetFlashes', data: { popup } }));
const wait = () => act(() => jest.advanceTimersByTime(1000));
const popup = (id: number, more: Partial<Popup> = {}): Popup => ({ id, action_text: `go ${id}`, ...more });

it('shows the first of a list and, as long as its host lives, no other one', () => {
  offer(popup(1, { header: 'News' }), popup(2));
  expect(screen.getByText('News')).toBeOnTheScreen();
  expect(screen.queryByText('go 2')).toBeNull();
  // An offer that arrives while a popup is open must not replace it.
  offer(popup(3));
  expect(screen.getByText('News')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('إغلاق'));
  expect(steps).toEqual(['reset', 'close 1']);
  // Closing doesn't make room for another popup either, because the component is still mounted.
  offer(popup(4));
  wait();
  expect(screen.queryByText(/go/)).toBeNull();
});

it.each(['announcement', 'invitation'])('an %s without a text for its button has none', (type) => {
  offer(popup(1, { type, main_text: 'News', action_text: undefined }));
  expect(screen.getByText('News')).toBeOnTheScreen();
  expect(screen.queryByText('')).not.toBeOnTheScreen();
});

// Each type of popup handles only one of the two actions.
it.each([
  ['announcement', 'RELOADSUBS', 'loads the program', undefined],
  ['announcement', 'gotoinvite', '', undefined],
  ['invitation', 'RELOADSUBS', '', undefined],
  ['invitation', 'gotoinvite', '', 'Invitation'],
])('the button of an %s with %s closes it and %s', async (type, action, load, route) => {
  offer(popup(7, { type, action }));
  fireEvent.press(screen.getByText('go 7'));
  wait();
  expect(screen.queryByText('go 7')).toBeNull();
  expect(steps).toEqual(['reset', 'close 7']);
  // `Busy2` among the actions is taken as the sign that loading has begun.
  expect(store.actions.some(({ type }) => type === 'Busy2')).toBe(Boolean(load));
  // Without a navigation there is no first call, so the value compared with `route` is
  // `undefined`.
  expect(navigate.mock.calls[0]?.[0]).toBe(route);
});

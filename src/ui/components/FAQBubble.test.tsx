/*
 * Checks when FAQBubble shows a tip, how the first words give way to the full text, and how a tip
 * is closed for the day. `open` renders the bubble over a new store with one program and the tips
 * closed so far. The tests then press it or move fake time on, and read the screen and the store's
 * actions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { services } from '../../runtime/services';
import { resetStore } from '../../store/testing';
import type { TouchPoint } from '../../store/types';
import { FAQBubble } from './FAQBubble';
import { putTipAside } from './tipAside';

const TIP = 'one two three four five six seven';
const faqs = { Home: { msg: TIP }, Meals: { msg: 'short tip' }, Workouts: { msg: '' } };
/**
 * `active_days` is the day under which a closed tip is recorded. Left out, it stands for a program
 * without days.
 */
const program = (active_days?: number) => ({ id: 1, active_days, faqs, range: { days: 30 } });

function open(touchPoint: TouchPoint, sub: object = program(3), lastShownTooltips?: object) {
  const store = resetStore({ appState: { ac: 'T', lastShownTooltips }, subsState: { subs: [sub] } } as never);
  render(
    <Provider store={store}>
      <FAQBubble touchPoint={touchPoint} />
    </Provider>,
  );
  return store;
}
/**
 * A bubble with nothing to show renders null, not an empty view.
 */
const isShown = () => screen.toJSON() !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a tip shows its first words, then all of them, and is closed for the day by a tap', () => {
  const event = jest.spyOn(services.FacebookManager, 'event').mockImplementation(() => undefined);
  const store = open('Home');
  fireEvent.press(screen.getByText('one two three four five six…'));
  expect(event.mock.calls).toEqual([['faqsmoredetails', { TouchPoint: 'Home', Day: 3 }]]);
  // The second half of a double tap.
  fireEvent.press(screen.getByText(TIP));
  // No time has passed since the first press, so this one is ignored and the tip stays open. After
  // 400 ms the same press closes it.
  expect(store.actions).toEqual([]);
  jest.advanceTimersByTime(400);
  fireEvent.press(screen.getByText(TIP));
  expect(store.actions).toEqual([{ type: 'SET_SHOWN_TOOLTIP', data: { touchPoint: 'Home', day: 3 } }]);
  // The tips of other places count as never closed, also for a program without days.
  expect(store.getState().appState.lastShownTooltips).toEqual({
    Home: 3,
    Workouts: 0,
    Meals: 0,
    InsideMeal: 0,
  });
  expect(isShown()).toBe(false);
});

test.each([
  ['after a moment', () => jest.advanceTimersByTime(5000)],
  ['as soon as the page moves', putTipAside],
])('%s only the face stays, which still opens the tip', (moment, happens) => {
  // The moment makes the text differ between the two cases. That a tip has shrunk to its face is
  // remembered beyond one mount, so with the same text the first case could affect the second.
  const tip = `${TIP} ${moment}`;
  const sub = { ...program(3), faqs: { Home: { msg: tip } } };
  const words = () => screen.queryByText(/^one two/);
  open('Home', sub);
  // At 4900 ms the words are still there, so in the second case it is `putTipAside` that removes
  // them, not the passing of time.
  act(() => jest.advanceTimersByTime(4900));
  expect(words()).toBeTruthy();
  act(happens);
  expect(words()).toBeNull();
  // The page is opened again.
  screen.unmount();
  // This also makes a new store, so the shrunken state can't have come from the old one.
  open('Home', sub);
  expect(words()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'نصيحة النهارده' }));
  // Scrolling the page doesn't close the full tip.
  act(putTipAside);
  expect(screen.getByText(tip)).toBeTruthy();
});

// Each case gives the expected result and the arguments of `open`. A closed tip stays hidden while
// the day recorded for its own place equals the program's day: on day 3, { Home: 3, Meals: 2 }
// still shows Meals. For a program without days, an entry of 0 counts as not closed, but an
// undefined one as closed.
test.each<[string, boolean, Parameters<typeof open>]>([
  ['closed on another day', true, ['Meals', program(3), { Home: 3, Meals: 2 }]],
  ['closed today', false, ['Meals', program(3), { Meals: 3 }]],
  ['a program without days', true, ['Meals', program(undefined), { Meals: 0 }]],
  ['the same, closed', false, ['Meals', program(undefined), { Meals: undefined }]],
  ['an empty tip', false, ['Workouts']],
  ['no member', false, ['Home', { ...program(3), range: { days: 0 } }]],
])('%s: shown %s', (_, expected, how) => {
  open(...how);
  expect(isShown()).toBe(expected);
});

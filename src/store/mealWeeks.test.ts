import { addToCart, addToCart_nextWeek } from './actions';
import { readOlderWeeks } from './mealWeeks';
import { State } from './state';
import { resetStore } from './testing';

const on = (day: string) => jest.setSystemTime(new Date(`${day}T12:00`));
beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const carts = () => [State.getCart(), State.getCart(true)];

test('what was ticked for a week shows in that week', () => {
  const { dispatch } = resetStore();
  on('2026-12-25');
  dispatch(addToCart(['rice']));
  dispatch(addToCart_nextWeek(['eggs']));
  expect(carts()).toEqual([['rice'], ['eggs']]);
  on('2027-01-02');
  expect(carts()).toEqual([[], []]);
  on('2026-12-26');
  expect(carts()).toEqual([['eggs'], []]);
  dispatch(addToCart_nextWeek(['milk']));
  expect(carts()).toEqual([['eggs'], ['milk']]);
  // A flight to the west, over midnight.
  on('2026-12-25');
  expect(carts()).toEqual([[], ['eggs']]);
});

test('ticks of an older version are of the last load', () => {
  on('2026-03-07');
  const stored = {
    cartItems: ['rice'],
    cartItemsNextWeek: ['eggs'],
    subLastRetrieve: '2026-03-06',
  };
  readOlderWeeks(stored);
  resetStore({ appState: stored });
  expect(carts()).toEqual([['eggs'], []]);
});

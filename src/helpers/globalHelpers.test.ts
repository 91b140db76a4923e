/*
 * Checks how a screen gets its parameters and how lists are regrouped. `leaveForNextScreen` keeps
 * a value until `getParam` reads it for a route without parameters. The import without names is
 * needed for its effect: it adds `promoteItems` to arrays.
 */
import './promoteItems';
import { getParam, leaveForNextScreen } from './routeParams';

describe('getParam', () => {
  const meal = { id: 7, items: [1] };
  const opened = (params?: Record<string, unknown>) => ({ route: { params } });

  test('the parameters of the route count, even when they lack the name', () => {
    leaveForNextScreen('meal', meal);
    expect(getParam(opened({ day: 3 }), 'day', 1)).toBe(3);
    expect(getParam(opened({}), 'meal', 'none')).toBe('none');
    // The meal is gone although it was never handed over: reading a route that has parameters
    // discards what was left.
    expect(getParam(opened(), 'meal', 'gone')).toBe('gone');
  });

  test('what another screen left is handed over once, as a copy', () => {
    leaveForNextScreen('meal', meal);
    // Without a route the fallback is returned and the meal stays, so the next call still gets it.
    expect(getParam<Record<string, unknown>, 'meal'>({}, 'meal', 'no route')).toBe('no route');
    const taken = getParam(opened(), 'meal');
    expect(taken).toEqual(meal);
    expect(taken).not.toBe(meal);
    expect(getParam(opened(), 'meal', 'gone')).toBe('gone');
  });

  test('what can be no copy gives the fallback', () => {
    leaveForNextScreen('onDone', () => undefined);
    expect(getParam(opened(), 'onDone', 'fallback')).toBe('fallback');
  });

  // A caller can't tell a stored 0 or false from a missing parameter.
  test.each([0, false, '', null])('%j gives the fallback', (value) => {
    expect(getParam(opened({ value }), 'value', 'fallback')).toBe('fallback');
  });
});

describe('promoteItems', () => {
  // Repeated items are dropped. In "apbqcp", p and q move to the front in their order and the rest
  // follows reversed, as "cba"; if none pass, the order stays.
  test.each([
    ['cabaa', 'c', false, 'abc'],
    ['apbqcp', 'pq', true, 'pqcba'],
    ['apa', 'ap', true, 'ap'],
    ['abc', '', true, 'abc'],
  ])('of %s those in "%s", to the front: %s', (items, passing, toFront, expected) => {
    expect([...items].promoteItems((item) => passing.includes(item), toFront).join('')).toBe(expected);
  });

  test('an empty list stays itself, and no loop over a list meets the operation', () => {
    const empty: string[] = [];
    expect(empty.promoteItems(() => true)).toBe(empty);
    const names = [];
    // `for…in` also visits inherited enumerable properties, so the added method must not be
    // enumerable.
    for (const name in ['a']) names.push(name);
    expect(names).toEqual(['0']);
  });
});

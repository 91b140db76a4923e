/*
 * Tests the water card and its popup together, from the press to the stored amount, the points and
 * the request. `open` puts a number of cups into the store and opens the popup; `cups` and
 * `points` then read the results back from the store and the recorded events. Amounts are stored
 * in litres, with four cups of 250 ml to the litre, so the goal of 8 cups is 2 litres. The clock
 * is faked, because the amount counts only for the day on which it was logged.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { dayOf } from '../../../../platform/dates';
import { valueOfToday } from '../../../../services/metrics';
import { fakeTime } from '../../../../store/actions/testing';
import { State } from '../../../../store/state';
import { events, find, press, service, wait } from '../../../../widgets/screen/testing';
import { openCard } from '../testing';
import { Water } from '../Water';

/** The sample member's goal is 8 cups. */
const open = async (cups: number, countedOn = dayOf()) => {
  // Seven cups are stored as 1.75 litres. With an earlier `countedOn` they belong to a past day,
  // and today starts at 0.
  const opened = await openCard(Water, {
    kept: { metricsState: { consumedWater: { value: cups / 4 }, countedOn } },
  });
  await press('Log water', 500);
  return opened;
};
const cups = () => valueOfToday('water_liters') * 4;
/**
 * The ids in the order in which they were given: 7 for the first glass of the day, 9 for each cup
 * and 3 for the goal.
 */
const points = () => events.filter(([name]) => name === 'points').map(([, id]) => id);

beforeEach(() => fakeTime(new Date(2026, 2, 10, 12)));
afterEach(() => jest.useRealTimers());

test('the first glass of the day is an effort of its own', async () => {
  // Yesterday's water doesn't count.
  await open(7, '2026-03-09');
  expect(events).toEqual([['Clickonchecklist', { type: 'Water' }], ['initiatelogwater']]);
  expect(find('Take back')).toBeDisabled();
  events.length = 0;
  await press('Add', 50);
  expect(events).toEqual([['logwater'], ['points', 7], ['points', 9], ['logwater', { metric: 250 }]]);
  expect(cups()).toBe(1);
  expect(service.log.map(({ path }) => path)).toContain('/metric/metric');
});

// The large bottle holds 6 cups, so 7 become 13. That gives six times 9, one for each cup, and
// then a single 3 for reaching 8.
test('what reaches the goal is celebrated, and nothing more can be added', async () => {
  await open(7);
  await press('Large bottle');
  events.length = 0;
  await press('Add', 50);
  expect([cups(), points()]).toEqual([13, [9, 9, 9, 9, 9, 9, 3]]);
  expect(State.getNotificationsList()).toMatchObject([{ id: 3, type: 'water', subTitle: /50/ }]);
  for (const name of ['Add', 'Drank it all']) expect(find(name)).toBeDisabled();
  // The card lies behind the open popup and counts as hidden, so the query has to include hidden
  // elements.
  expect(screen.getByText('Done', { includeHiddenElements: true })).toBeOnTheScreen();

  // The amount is still above the goal, so the points for the day are given again.
  events.length = 0;
  await press('Glass');
  await press('Take back', 50);
  expect([cups(), points()]).toEqual([12, [3]]);
  expect(events.at(-1)).toEqual(['undowaterlog']);
});

// Two litres are the full 8 cups, so the card offers no link for logging and is opened by its
// body. The quantity is still the cup it starts with, which leaves 7.
test('a day that is done still opens, to take a glass back', async () => {
  await openCard(Water, { kept: { metricsState: { consumedWater: { value: 2 }, countedOn: dayOf() } } });
  fireEvent.press(screen.getByText('Done'));
  await wait(500);
  await press('Take back', 50);
  expect(cups()).toBe(7);
});

// The small bottle holds 2 cups. From 2, the first press takes all and the second finds nothing,
// so the amount stays at 0. Adding twice gives 4, and filling up gives 8 with nothing left for the
// second press.
test('the second of two quick presses finds the water of its own moment', async () => {
  await open(2);
  const twice = async (name: string) => {
    const button = find(name);
    events.length = 0;
    // Both presses before a redraw.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await wait(50);
    return cups();
  };
  await press('Small bottle');
  expect(await twice('Take back')).toBe(0);
  expect(await twice('Add')).toBe(4);
  expect(await twice('Drank it all')).toBe(8);
  // Each round clears the events, so these belong to filling up alone: four missing cups and the
  // goal, given once although the button was pressed twice.
  expect(points()).toEqual([9, 9, 9, 9, 3]);
  // There was less left than the bottle holds.
  await press('Large bottle');
  // The first press takes 6 of the 8 cups. The second takes the remaining 2 and stops at 0.
  expect(await twice('Take back')).toBe(0);
});

test('midnight empties the day, also in an open popup', async () => {
  await open(7);
  await press('Add', 50);
  expect(find('Add')).toBeDisabled();
  // The clock started at noon, so twelve hours lead past midnight while the popup stays open.
  await wait(12 * 3600_000);
  expect(find('Take back')).toBeDisabled();
  await press('Add', 50);
  expect(cups()).toBe(1);
});

test('a lost request leaves the glass on the phone', async () => {
  await open(0);
  service.fault({ path: '/metric/*', drop: true });
  await press('Add', 50);
  // Long enough for the dropped request to have failed; the glass must not be taken back because
  // of it.
  await wait(40_000);
  expect(cups()).toBe(1);
});

test('the settings open once the popup is away', async () => {
  const { shown } = await open(0);
  await press('Water settings', 100);
  expect(shown()[0]).toBe('Tested');
  expect(screen.queryByText('Take back')).toBeNull();
  // The navigation waits 250 ms after the press. At 100 ms the popup is gone but the old screen
  // still shows; at 300 ms the new one is open.
  await wait(200);
  expect(shown()[0]).toBe('WaterExpanded');
});

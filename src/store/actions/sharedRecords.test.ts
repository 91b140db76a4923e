/*
 * Checks the merge of one shared value from three sides: the last known state, this device's copy
 * and the service's copy. The table leaves out the fourth argument, while the second test sets it
 * for changes noted without a connection.
 */
import { withOwnChange } from './sharedRecords';

const lunch = { id: 36, enabled: true, schedule: '13:00:00' };
const supper = { id: 38, enabled: false };

it.each([
  [
    'a part that only another device has changed',
    { a: 1, b: 1 },
    { a: 2, b: 1 },
    { a: 1, b: 3 },
    { a: 2, b: 3 },
  ],
  ['a part that both have changed', { a: 1 }, { a: 2 }, { a: 3 }, { a: 2 }],
  ['a part that was taken out here', { a: 1, b: 1 }, { b: 1 }, { a: 1, b: 2 }, { b: 2 }],
  ['a part that was taken out there', { a: 1, b: 1 }, { a: 1, b: 2 }, { b: 1 }, { b: 2 }],
  [
    'parts of parts',
    { goals: { a: 1 } },
    { goals: { a: 1, b: 1 } },
    { goals: { a: 2 } },
    { goals: { a: 2, b: 1 } },
  ],
  ['names in a list', ['a', 'b'], ['b', 'c'], ['a', 'b', 'd'], ['b', 'd', 'c']],
  [
    'entries by their ids',
    [lunch, supper],
    [lunch, { ...supper, enabled: true }],
    [{ ...lunch, enabled: false }],
    [
      { ...lunch, enabled: false },
      { ...supper, enabled: true },
    ],
  ],
  ['a list that was skipped here', [1], 'skipped', [1, 2], 'skipped'],
  ['a list that was skipped there', [1], [1, 2], 'skipped', 'skipped'],
  ['what the service has never had', undefined, { a: 1 }, undefined, { a: 1 }],
])('%s', (_, before, own, theirs, merged) => {
  expect(withOwnChange(before, own, theirs)).toEqual(merged);
});

it('what was noted here on a dead line goes with the next note', () => {
  // Held parts come first, then this device's own. 1 is unchanged and held; 5 is new there; 3 is
  // new here. 2 is unchanged here and lacking there, which without the flag would mean deleted;
  // with it, 2 stays.
  expect(withOwnChange([1, 2], [3, 1, 2], [1, 5], true)).toEqual([1, 5, 3, 2]);
  const own = { started_workout: true, goals: { steps: 1000 } };
  const theirs = { started_workout: false, goals: { steps: 7777 } };
  // An unchanged false from the service gives way to the true noted here, but an unchanged goal
  // still follows the service, because 7777 is truthy.
  expect(withOwnChange(own, { ...own, started_nutration: true }, theirs, true)).toEqual({
    started_workout: true,
    started_nutration: true,
    goals: { steps: 7777 },
  });
});

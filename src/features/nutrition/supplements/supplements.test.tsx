/*
 * Checks how supplements are split, how their notes and doses are worded, and how the page opens
 * and closes its popup. The first tests call the plain functions; the last renders the whole page
 * with the same `ENTRY` and follows its events and navigation.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { MealItem, ScheduleEntry } from '../../../api/records';
import { events, find, openOnline, press, wait } from '../../../widgets/screen/testing';
import { Supplement } from './Supplement';
import { doseText, shortNotes } from './SupplementItem';
import { splitSupplements } from './useGetSupplements';

// Replaces the video player with a component that draws nothing, so the viewer in the popup can be
// rendered in a test.
jest.mock('../../../platform/Video', () => ({ Video: () => null }));

/**
 * Without a `type` the supplement counts as mandatory, as Iodine shows below.
 */
const item = (name: string, type?: number | string): MealItem => ({
  type,
  gran: '2 pills',
  notes: `${name} notes`,
  element: { name },
});
/**
 * Holds a section without items and one where they are null; both must be passed over. Evening has
 * two groups, which have to end up in one run.
 */
const ENTRY = {
  sections: [
    { element: { id: 1, name: 'Morning' }, items: [{ items: [item('Zinc', 0), item('Omega', 1)] }] },
    { element: { id: 2 } },
    { element: { id: 4 }, items: null as never },
    {
      element: { id: 3, name: 'Evening' },
      items: [{ items: [item('Whey', 'optional')] }, { items: [item('Iron', '0'), item('Iodine')] }],
    },
  ],
};

test('only the number 0 and "optional" mean that a supplement is no must', () => {
  const { mandatory, optionals } = splitSupplements(ENTRY);
  const told = (rows: typeof mandatory) =>
    rows.map(({ time, supplement }) => `${time.name} ${supplement.element?.name}`);
  // Iron has the string "0", which is not the number 0, and so stays mandatory.
  expect(told(mandatory)).toEqual(['Morning Omega', 'Evening Iron', 'Evening Iodine']);
  expect(told(optionals)).toEqual(['Morning Zinc', 'Evening Whey']);
  expect(splitSupplements(null)).toEqual({ mandatory: [], optionals: [] });
});

test.each([
  ['n'.repeat(90), 'n'.repeat(90)],
  ['n'.repeat(91), `${'n'.repeat(90)}...`],
  [undefined, ''],
])('notes of more than 90 signs are cut: %s', (notes, shown) => {
  expect(shortNotes(notes)).toBe(shown);
});

// No language is selected in these cases, and the doses come out in Arabic: 2 has a word form of
// its own, 11 is written in Arabic digits.
test.each([
  ['2 pills', 'حبتين'],
  ['11 pills', '١١ حبة'],
  ['with water', 'with water'],
  [undefined, ''],
])('a dose is counted for its reader: %s', (gran, shown) => {
  expect(doseText(gran)).toBe(shown);
});

test("shows one supplement after the other, and the guide in the reader's language", async () => {
  // These two stay real, so work queued through them goes on without the faked clock being moved.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  const payload = {
    day: 1,
    week: 1,
    sections: [{ items: [{ rep: 1, items: [{}] }] }],
  } as unknown as ScheduleEntry;
  const { shown } = await openOnline(Supplement, {
    params: { entry: ENTRY, payload, sub: {} },
    others: ['Browser'],
    state: {
      appState: { selectedLanguage: 3, startupdata: { suplfaqurlar: 'ar', suplfaqurlen: 'en' } } as never,
    },
  });
  // Two rounds, because the second one works only if closing has cleared the first supplement.
  for (const name of ['Omega', 'Whey']) {
    await press(name);
    // The row, and the viewer above it.
    expect(screen.getAllByText(`${name} notes`, { includeHiddenElements: true })).toHaveLength(2);
    await wait(1000);
    fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
    await wait(1000);
  }
  // Compared before the guide is pressed, since that press reports an event of its own.
  expect(events).toEqual([
    ['CheckSupplement', { type: 'item' }],
    ['CheckSupplement', { type: 'item' }],
  ]);
  fireEvent.press(find('Tips that will help you'));
  expect(shown()).toEqual(['Browser', { url: 'en' }]);
  jest.useRealTimers();
});

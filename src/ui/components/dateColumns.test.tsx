/*
 * Checks the date picker from the inside out. The tables call `dateColumns` and `choose` directly,
 * for what each column offers and how one choice changes a date; the later tests render
 * `DatePickerContainer` and work its wheels by presses, screen reader actions and scrolling. Dates
 * are written without a time zone, so they are read as local time and the results don't depend on
 * where the tests run.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import '../../store';
import { WindowHost } from '../windows/WindowHost';
import { DatePickerContainer } from './DatePickerContainer';
import { choose, type DateMode, type DateUnit, dateColumns } from './dateColumns';
import { ROW } from './Wheel';

const at = (text: string) => new Date(text);
/**
 * Both bounds lie in the middle of a month, and the lower one in the middle of an hour, so that
 * each column has a case in which a bound cuts it short.
 */
const [MIN, MAX] = [at('2024-02-10T09:40'), at('2026-11-05T23:59:59')];

/** The first and the last choice of each column, and the chosen one. */
const offered = (mode: DateMode, date: string) =>
  dateColumns(mode, at(date), MIN, MAX).map(({ items, index }) => [
    items[0].value,
    items[items.length - 1].value,
    items[index].value,
  ]);

// Each triple is first, last and chosen value, in the order of the columns. Months count from 0,
// so [1, 11, 1] is February to December with February chosen. Days in `datetime` count from the
// lower bound: 999 is 5 November 2026. Hours are those of the chosen half, which is 0 or 12.
test.each<[string, DateMode, string, number[][]]>([
  [
    'between the bounds',
    'date',
    '2025-02-14T12:00',
    [
      [1, 28, 14],
      [0, 11, 1],
      [2024, 2026, 2025],
    ],
  ],
  [
    'a leap year, first month',
    'date',
    '2024-02-29T12:00',
    [
      [10, 29, 29],
      [1, 11, 1],
      [2024, 2026, 2024],
    ],
  ],
  [
    'the last month',
    'date',
    '2026-11-01T12:00',
    [
      [1, 5, 1],
      [0, 10, 10],
      [2024, 2026, 2026],
    ],
  ],
  [
    'the first hour',
    'datetime',
    '2024-02-10T09:50',
    [
      [0, 999, 0],
      [9, 11, 9],
      [40, 59, 50],
      [0, 12, 0],
    ],
  ],
  [
    'an afternoon',
    'time',
    '2025-05-01T13:05',
    [
      [12, 23, 13],
      [0, 59, 5],
      [0, 12, 12],
    ],
  ],
])('a picker offers only what the bounds allow: %s', (_, mode, date, columns) => {
  expect(offered(mode, date)).toEqual(columns);
});

// A day that the new month lacks becomes its last day, and a result outside the bounds becomes the
// nearest bound. In the last case 21:10 moves to 09:10, which is before 09:40, so 09:40 comes out.
// Day 20 counted from 10 February 2024 is 1 March, because of the leap day.
test.each<[string, DateMode, string, DateUnit, number, string]>([
  ['a shorter month', 'date', '2025-01-31T08:00', 'month', 1, '2025-02-28T08:00'],
  ['no leap year', 'date', '2024-02-29T08:00', 'year', 2025, '2025-02-28T08:00'],
  ['beyond the last day', 'date', '2025-12-24T08:00', 'year', 2026, '2026-11-05T23:59:59'],
  ['another day at the same time', 'datetime', '2024-02-12T08:15', 'weekDay', 20, '2024-03-01T08:15'],
  ['the other half of the day', 'time', '2025-05-01T12:30', 'half', 0, '2025-05-01T00:30'],
  ['before the first minute', 'datetime', '2024-02-10T21:10', 'half', 0, '2024-02-10T09:40'],
])('the other columns keep their choice where they can: %s', (_, mode, date, unit, value, result) => {
  const { items } = dateColumns(mode, at(date), MIN, MAX).find((column) => column.unit === unit)!;
  const item = items.find((one) => one.value === value)!;
  expect(choose(at(date), unit, item, MIN, MAX)).toEqual(at(result));
});

// A missing date and an invalid one have to behave alike.
test.each([undefined, new Date('')])(
  'a picker with the date %s starts at the latest one and reports each choice',
  (date) => {
    const onDateChange = jest.fn();
    const onMount = jest.fn();
    const picker = (
      <DatePickerContainer min={MIN} max={MAX} date={date} onDateChange={onDateChange} onMount={onMount} />
    );
    render(picker);
    fireEvent.press(screen.getByText('٢٠٢٥', { includeHiddenElements: true }));
    // Only the year was pressed, so the day, month and time show where the picker started: at
    // `MAX`.
    expect(onDateChange.mock.calls).toEqual([[at('2025-11-05T23:59:59')]]);
    screen.rerender(picker);
    expect(onMount).toHaveBeenCalledTimes(1);
  },
);

test('a screen reader hears what each wheel picks and turns it, not beyond its ends', () => {
  const onDateChange = jest.fn();
  render(
    <DatePickerContainer min={MIN} max={MAX} date={at('2025-05-01T10:00')} onDateChange={onDateChange} />,
  );
  // A function, so that each use finds the wheel as it is after the latest render.
  const year = () => screen.getByRole('adjustable', { name: 'السنة' });
  const turn = (actionName: string) =>
    fireEvent(year(), 'accessibilityAction', { nativeEvent: { actionName } });
  // The spoken value keeps the digits of the label; only the drawn rows are converted.
  expect(year()).toHaveAccessibilityValue({ text: '2025' });
  turn('increment');
  // 2026 is the last year on offer, so this second step changes nothing and `onDateChange` is
  // expected just once.
  turn('increment');
  expect(year()).toHaveAccessibilityValue({ text: '2026' });
  expect(onDateChange.mock.calls).toEqual([[at('2026-05-01T10:00')]]);
});

test('a dialog hands over its date only when it is confirmed', () => {
  // Collects all three callbacks in one list, which checks their order too and would show a
  // `changed` that a dialog mustn't send.
  const answers: unknown[] = [];
  const dialog = (open: boolean) => (
    <WindowHost>
      <DatePickerContainer
        modal
        open={open}
        date={at('2025-05-01T10:00')}
        confirmText="Save"
        cancelText="Back"
        onDateChange={() => answers.push('changed')}
        onConfirm={(date) => answers.push(date)}
        onCancel={() => answers.push('cancelled')}
      />
    </WindowHost>
  );
  render(dialog(false));
  expect(screen.queryByText('Save')).toBeNull();
  screen.rerender(dialog(true));
  fireEvent.press(screen.getByText('٢٠٢٤'));
  fireEvent.press(screen.getByText('Back'));
  // `open` is still true after the cancelling, so the dialog is still there and confirms the year
  // 2024 pressed before.
  fireEvent.press(screen.getByText('Save'));
  // Both wheels still roll when the button is pressed.
  for (const [month, row] of [
    ['May', 6],
    ['٢٠٢٤', 126],
  ] as const) {
    // The drag starts and the wheel scrolls, but no event ends the roll, so pressing the button
    // has to settle both wheels. Row 6 is July, and row 126 is 2026, as the years begin at 1900
    // here.
    const wheel = screen.getByText(month);
    fireEvent(wheel, 'scrollBeginDrag');
    fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { y: row * ROW } } });
  }
  fireEvent.press(screen.getByText('Save'));
  expect(answers).toEqual(['cancelled', at('2024-05-01T10:00'), at('2026-07-01T10:00')]);
});

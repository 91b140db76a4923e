/*
 * Renders the statistics tab against a fake service and checks what the user reads: the two
 * performances, the label of the chart and the hint. `open` resets the store, registers the
 * answers, renders, and waits until the requests have settled. The registration has to come before
 * rendering, because the component sends its requests once it is mounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PerformanceRecord } from '../../api/records';
import { givenAnswers } from '../../api/testing';
import { settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import { ThemeProvider } from '../../ui';
import { Statistics } from './Statistics';

const HINT = 'Log your sets to follow your progress.';

/** Opens the tab of an exercise; the service knows these performances of the last days, or gives no answer. */
async function open(type: string, records?: PerformanceRecord[]) {
  const store = resetStore({ appState: { selectedLanguage: 3, appLang: 'en', ac: 'T1', user: { id: 1 } } });
  const sent = givenAnswers(({ url }) => {
    // An empty or absent list gives a body without data. With `undefined` this request is still
    // answered so; just the other one gets 'no answer'.
    if (url.includes('getByDayRange')) return { body: { data: records?.length ? records : undefined } };
    if (!records) return 'no answer';
    return { body: { data: { first_record: records[0], last_record: records.at(-1) } } };
  });
  render(
    <Provider store={store}>
      <ThemeProvider>
        <Statistics workoutId={73} type={type} />
      </ThemeProvider>
    </Provider>,
  );
  // Lets the answers and the state updates they cause finish before anything is expected.
  await act(settle);
  return sent;
}

// Durations share one unit: 45 and 119 stay in seconds, while 45 and 120 turn into minutes, 45 /
// 60 = 0.75 being shown as 0.8. A weight of 0 reads '-- --', though the chart's label says '0 kg'.
test.each<[string, PerformanceRecord[], string[]]>([
  ['weight', [{ set_type: 'weight', weight: 22.5, day: 3 }], ['22.5 kg', '22.5 kg']],
  [
    'weight',
    [
      { set_type: 'reps', rep_count: 12, day: 3 },
      { set_type: 'weight', weight: 0, day: 3 },
    ],
    ['12 kg', '-- --'],
  ],
  [
    'time',
    [
      { set_type: 'time', rep_count: 65, day: 3 },
      { set_type: 'time', rep_count: 150, day: 4 },
    ],
    ['1.1 min', '2.5 min'],
  ],
  [
    'time',
    [
      { set_type: 'time', rep_count: 45, day: 3 },
      { set_type: 'time', rep_count: 119, day: 4 },
    ],
    ['45 sec', '119 sec'],
  ],
  [
    'distance',
    [
      { set_type: 'distance', rep_count: 45, day: 3 },
      { set_type: 'distance', rep_count: 120, day: 4 },
    ],
    ['0.8 min', '2 min'],
  ],
])('%s: %j reads %j', async (type, records, values) => {
  await open(type, records);
  expect(screen.getAllByTestId('value').map(({ props }) => props.children)).toEqual(values);
  // The chart ends at the latest value, in the same unit.
  expect(screen.getByLabelText(new RegExp(`: ${values[1].replace('-- --', '0 kg')}$`))).toBeVisible();
  expect(screen.queryByText(HINT)).toBeNull();
});

test.each([
  ['was never logged', []],
  ['gets no answer', undefined],
])('an exercise that %s shows a hint until that is closed', async (_what, records) => {
  const sent = await open('weight', records);
  // Both requests are expected even without any performance, and in this order.
  expect(sent.map(({ url }) => new URL(url).pathname)).toEqual([
    '/metric/user-sets/getByDayRange',
    '/metric/element/records',
  ]);
  expect(screen.getAllByText('-- --')).toHaveLength(2);
  // `getByRole` throws if there is no such button, so this also needs the hint to be open.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText(HINT)).toBeNull();
});

/** @jest-environment-options {"timeZone": "Africa/Cairo"} */
import { act, renderHook } from '@testing-library/react-native';
import { useCalendarDay } from './useCalendarDay';

afterEach(() => jest.useRealTimers());

const HOUR = 3_600_000;

test.each([
  ['on any night', '2026-03-04T21:30+02:00', [2, 3, 27], ['2026-03-04', '2026-03-05', '2026-03-06']],
  // An hour before midnight, the clocks go back by an hour.
  ['when summer time ends', '2026-10-29T21:30+03:00', [3, 4, 28], ['2026-10-29', '2026-10-30', '2026-10-31']],
  // There is no hour after midnight.
  ['when it begins', '2026-04-23T21:30+02:00', [2, 3, 26], ['2026-04-23', '2026-04-24', '2026-04-25']],
])('%s the day changes at midnight', (_, start, hours, days) => {
  const now = new Date(start).getTime();
  jest.useFakeTimers({ now });
  const { result } = renderHook(useCalendarDay);
  const seen = hours.map((passed) => {
    act(() => jest.advanceTimersByTime(now + passed * HOUR - Date.now()));
    return result.current;
  });
  expect(seen).toEqual(days);
});

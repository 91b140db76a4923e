import type { ScheduleEntry } from '../../api/records';
import { resetStore } from '../testing';
import { State } from './index';

// A Wednesday, at half past ten.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 4, 10, 30) }));
afterEach(() => jest.useRealTimers());

const at = (day: number, hour: number) => new Date(2026, 2, day, hour);
const USUAL = at(5, 9);

/** A program of one week with workouts on the days 1, 3 and 6. `day` is the current one. */
function given(day: number, schedule?: Date, lastFollowDate: string | null = null) {
  const days = [1, 2, 3, 4, 5, 6, 7].map(
    (one): ScheduleEntry => ({
      id: one,
      day: one,
      week: 1,
      title: `D${one}`,
      is_rest: ![1, 3, 6].includes(one),
    }),
  );
  const next_workout = { schedule: schedule?.toISOString(), schedule_type: 'date' as const };
  resetStore({
    appState: { lastFollowDate, user: { info: { notification_system: { next_workout } } } },
    subsState: {
      subs: [
        {
          id: 7,
          program_id: 203,
          range: { follow: { day, week: 1 } },
          workout: { schedule: days },
          user_info: { track: [{ d: 1, w: 1 }] },
        },
      ],
    },
  });
}

test.each<[string, Parameters<typeof given>, Date, string, number?]>([
  ['the usual time to whoever never had a reminder', [1], USUAL, 'D3'],
  ['the stored one while it is to come', [1, at(4, 12)], at(4, 12), 'D1'],
  ["today's workout while its time is to come", [1, at(2, 18)], at(4, 18), 'D1'],
  ['the next training day after that time', [1, at(2, 8)], at(6, 8), 'D3'],
  ['the next training day from a rest day on', [4, at(2, 18)], at(6, 18), 'D6'],
  ['the next training day once today is done', [2, at(2, 18), '2026-03-04'], at(6, 18), 'D3'],
  ['tomorrow if the program goes on with a workout', [6, at(2, 18), '2026-03-04'], at(5, 18), 'D6'],
  ['the next training day at the end of a workout', [2, at(2, 18)], at(7, 18), 'D6', 3],
  ['tomorrow at the end of the program', [6, at(2, 18)], at(5, 18), '', 6],
])('offers %s', (_, state, expected, title, done = 0) => {
  given(...state);
  const position = done ? { day: done, week: 1 } : undefined;
  const offered = State.offerReminder(USUAL, position);
  expect(offered).toEqual(expected);
  expect(State.getReminderTitle(offered, position)).toBe(title);
});

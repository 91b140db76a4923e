import type { ScheduleEntry } from '../../api/records';
import { resetStore } from '../testing';
import { State } from './index';

// A Wednesday, at half past ten.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 4, 10, 30) }));
afterEach(() => jest.useRealTimers());

const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute);
const USUAL = at(5, 9);

const WORKOUTS = [1, 3, 4, 6];

/**
 * What the phone knows: the program's position, the day done last, whether that was today, and the saved reminder with
 * the day that it is about. Days are counted from the first week on.
 */
interface Known {
  day: number;
  last?: number;
  isDoneToday?: boolean;
  schedule?: Date;
  about?: number;
  weeks?: number;
  workouts?: number[];
}

const placeOf = (day = 0) => ({ day: ((day - 1) % 7) + 1, week: Math.ceil(day / 7) });

function given(known: Known) {
  const { day, last = day - 1, isDoneToday, schedule, about, weeks = 1, workouts = WORKOUTS } = known;
  const days = Array.from({ length: weeks * 7 }, (_, index): ScheduleEntry => {
    const place = placeOf(index + 1);
    return { id: index, ...place, title: `D${index + 1}`, is_rest: !workouts.includes(place.day) };
  });
  const { day: d, week: w } = placeOf(last);
  const next_workout = {
    schedule: schedule?.toISOString(),
    schedule_type: 'date' as const,
    title: 'Saved',
    ...(about && placeOf(about)),
  };
  resetStore({
    appState: {
      lastFollowDate: isDoneToday ? '2026-03-04' : null,
      user: { info: { notification_system: { next_workout } } },
    },
    subsState: {
      subs: [
        {
          id: 7,
          program_id: 203,
          range: { follow: placeOf(day) },
          user_info: { track: last ? [{ d, w }] : [] },
          workout: { schedule: days, range: { week: weeks, day: 7 } },
        },
      ],
    },
  });
}

test.each<[string, Known, Date, string]>([
  ['the usual time to whoever never had a reminder', { day: 1 }, USUAL, 'D1'],
  ['the stored one while it is to come', { day: 1, schedule: at(4, 12) }, at(4, 12), 'D1'],
  ["today's workout while its time is to come", { day: 1, schedule: at(2, 18) }, at(4, 18), 'D1'],
  ['the next training day after that time', { day: 1, schedule: at(2, 8) }, at(6, 8), 'D1'],
  ['the next training day from a rest day on', { day: 5, schedule: at(2, 18) }, at(5, 18), 'D6'],
  [
    "tomorrow's workout once today's is done",
    { day: 4, isDoneToday: true, schedule: at(2, 18) },
    at(5, 18),
    'D4',
  ],
  [
    "tomorrow's workout in place of today's that was done before its time",
    { day: 4, isDoneToday: true, schedule: at(4, 18), about: 3 },
    at(5, 18),
    'D4',
  ],
  [
    "today's reminder of a workout that comes after the one done today",
    { day: 4, isDoneToday: true, schedule: at(4, 18), about: 4 },
    at(4, 18),
    'D4',
  ],
  [
    "the next week's first workout after day 7",
    { day: 7, last: 7, isDoneToday: true, schedule: at(2, 18), weeks: 2, workouts: [1, 7] },
    at(5, 18),
    'D8',
  ],
  [
    'the next training day to whoever has caught up on a workout and begun the next week at once',
    { day: 8, last: 3, isDoneToday: true, schedule: at(2, 18), weeks: 2 },
    at(5, 18),
    'D8',
  ],
  [
    "the next training day in place of a time that the phone's wrong clock has left",
    { day: 5, schedule: at(12, 18) },
    at(5, 18),
    'D6',
  ],
  [
    "tomorrow's workout once today's is done and the rest day after it skipped",
    { day: 6, last: 4, isDoneToday: true, schedule: at(2, 18) },
    at(5, 18),
    'D6',
  ],
  [
    "today's workout after an older one that was caught up on",
    { day: 4, last: 1, isDoneToday: true, schedule: at(2, 18) },
    at(4, 18),
    'D4',
  ],
])('offers %s', (_, known, expected, title) => {
  given(known);
  const offered = State.offerReminder(USUAL);
  expect(offered).toEqual(expected);
  expect(State.getReminderTitle()).toBe(title);
});

test.each<[string, Known, number, Date, string]>([
  ['the next training day', { day: 1, schedule: at(2, 18) }, 1, at(6, 18), 'D3'],
  ['nothing for the workout that is done', { day: 1, schedule: at(4, 18, 30) }, 1, at(6, 18, 30), 'D3'],
  ['no day of rest to whoever never had a reminder', { day: 1 }, 1, at(6, 9), 'D3'],
  ['a later time that was chosen before', { day: 1, schedule: at(7, 18) }, 1, at(7, 18), 'D3'],
  ["today's time after a day that was caught up", { day: 4, schedule: at(4, 18) }, 1, at(4, 18), 'D4'],
  ["the day after today's if that time has passed", { day: 4, schedule: at(4, 8) }, 1, at(6, 8), 'D4'],
  ['the next workout from today on, not from a repeated day on', { day: 5 }, 3, at(5, 9), 'D6'],
  [
    "tomorrow's workout if today's was done before",
    { day: 4, isDoneToday: true, schedule: at(4, 18) },
    1,
    at(5, 18),
    'D4',
  ],
  [
    "no time that the phone's wrong clock has left",
    { day: 1, schedule: new Date(2027, 2, 7, 18) },
    1,
    at(6, 18),
    'D3',
  ],
])('at the end of a workout offers %s', (_, known, day, expected, title) => {
  given(known);
  const done = { day, week: 1 };
  const offered = State.offerNextReminder(USUAL, done);
  expect(offered).toEqual(expected);
  expect(State.getReminderTitle(done)).toBe(title);
});

test('the last workout of the program has no next one to remind of; that of the intro week does', () => {
  const done = { day: 6, week: 1 };
  given({ day: 6, last: 3, workouts: [3, 6], schedule: at(5, 18), about: 6 });
  expect(State.offerNextReminder(USUAL, { day: 3, week: 1 })).toEqual(at(5, 18));
  expect(State.offerNextReminder(USUAL, done)).toBeNull();
  expect(State.isReminderDone()).toBe(false);
  State.getDefaultSub().user_info?.track?.push({ d: 6, w: 1 });
  expect(State.isReminderDone()).toBe(true);

  given({ day: 6, last: 3, workouts: [3, 6] });
  State.getDefaultSub().program = { type: 1, info: { type: 'orientation' } };
  State.getSubsState().currentSubInfo = { status: 1 };
  State.getUserInfo().orient_status = 'new';
  expect(State.offerNextReminder(USUAL, done)).toEqual(at(5, 9));
});

test('a reminder for tomorrow names what is still to do today, and the workout after it once that is done', () => {
  given({ day: 3, last: 1, schedule: at(5, 18) });
  expect(State.workoutReminderAt(at(5, 18))).toMatchObject({ title: 'D3', day: 3, week: 1 });
  given({ day: 4, last: 3, isDoneToday: true, schedule: at(5, 18), about: 3 });
  expect(State.workoutReminderAt(at(5, 18))).toMatchObject({ title: 'D4', day: 4, week: 1 });
  expect(State.isReminderDone()).toBe(false);
});

test('a reminder has its saved name until the program has loaded', () => {
  given({ day: 1 });
  const store = resetStore({ appState: State.getAppState() });
  expect(State.getReminderTitle()).toBe('Saved');
  store.dispatch({ type: 'Logout' });
  expect(State.getReminderTitle()).toBe('workout.text');
});

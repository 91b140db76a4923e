/*
 * Checks which program day counts as today, and what may be closed, skipped or shown as finished
 * because of it. The clock stands at 1 March 2026, 00:30 local time, and the dates in the cases
 * are chosen around it. `given` stores the app state and then the program, and the questions go to
 * `State`. Some answers come from the task list built at that moment, others are worked out anew
 * at each call, so a test that moves the clock afterwards reaches only the latter.
 */
import type { Position, Sub, UserInfo } from '../../api/records';
import { runtime } from '../../runtime/values';
import { resetStore } from '../testing';
import type { AppState } from '../types';
import { State } from './index';

// A Sunday, shortly after midnight on the phone.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 1, 0, 30) }));
// Without this the fixed clock would stay in force after a test.
afterEach(() => jest.useRealTimers());

/**
 * Day 3 is a single rest between workouts, while 6 and 7 are two rests in a row; the cases on
 * closing days need both.
 */
const REST_DAYS = [3, 6, 7];
const schedule = [1, 2, 3].flatMap((week) =>
  [1, 2, 3, 4, 5, 6, 7].map((day) => ({
    id: week * 10 + day,
    week,
    day,
    title: `W${week}D${day}`,
    is_rest: REST_DAYS.includes(day),
    sections: [],
  })),
);

/**
 * The spread replaces whole fields, so a case that passes its own `workout` has to hand over the
 * schedule again.
 */
const subAt = (follow: Position, more: Partial<Sub> = {}): Sub => ({
  id: 7,
  program_id: 203,
  program: { type: 1 },
  range: { follow },
  workout: { schedule },
  ...more,
});

/** Stores the program through the action of a load, which builds the list of today's tasks. */
function given(follow: Position, appState: AppState = {}, more: Partial<Sub> = {}): void {
  // The app state must be there before the dispatch, because building today's tasks reads
  // `lastFollowDate` from it.
  const store = resetStore({ appState });
  store.dispatch({ type: 'SetSubs', data: { subs: [subAt(follow, more)] } });
}

/**
 * Takes the day first and the week second, so `at(3, 2)` is day 3 of week 2.
 */
const at = (day: number, week: number) => ({ day, week });

// With the position at day 3 of week 2 and a track ending in day 2, today's date keeps day 2, and
// yesterday's date moves on to day 3. A declined rest steps back from the position instead, from
// day 4 to 3, whatever the track says.
test.each<[string, Position, string | null, Position | undefined, Position]>([
  ['nothing closed', at(3, 2), null, undefined, at(3, 2)],
  ['a day closed yesterday', at(3, 2), '2026-02-28', at(2, 2), at(3, 2)],
  ['a day closed today', at(3, 2), '2026-03-01', at(2, 2), at(2, 2)],
  ['an older day closed today', at(5, 2), '2026-03-01', at(2, 2), at(2, 2)],
  ['the last day of the week closed today', at(7, 2), '2026-03-01', at(7, 2), at(7, 2)],
  ['the next week begun at once', at(1, 3), '2026-03-01', at(5, 2), at(5, 2)],
  ['a new program begun at once', at(1, 1), '2026-03-01', undefined, at(1, 1)],
  ['a declined rest', at(4, 2), 'DISSMIS_REST_CASE', at(2, 2), at(3, 2)],
  ['a skipped rest', at(4, 2), 'REST_CASE', at(2, 2), at(4, 2)],
])('today with %s', (_name, follow, lastFollowDate, done, today) => {
  // The last record of the track is the one that counts, so day 1 of week 1 stands in front as one
  // to be passed over.
  const track = done ? [at(1, 1), done].map(({ day, week }) => ({ d: day, w: week })) : [];
  given(follow, { lastFollowDate }, { user_info: { track } });
  // The first check reads the stored tasks and the second works the position out again; both have
  // to agree.
  expect({ day: State.getToday(), week: State.getWeek() }).toEqual(today);
  expect(State.getTodayWorkout()).toMatchObject(today);
});

// Either date is enough if it is today's, but only together with a track. REST_CASE is no date: it
// sorts after every day in digits, so it fails the upper bound of the comparison.
test.each<[string, string | null, string | undefined, boolean, boolean?]>([
  ['nothing', null, undefined, false],
  ['another day', '2026-02-28', '2026-02-28', false],
  ['this phone', '2026-03-01', undefined, true],
  ['another phone', '2026-02-28', '2026-03-01', true],
  ['another phone since the program was changed here', 'REST_CASE', '2026-03-01', true],
  ['the program before this one', 'REST_CASE', '2026-03-01', false, false],
  ['the program before this one, on this phone', '2026-03-01', '2026-03-01', false, false],
])('done today, by %s', (_name, lastFollowDate, told, isDone, hasTrained = true) => {
  given(
    { day: 3, week: 2 },
    { lastFollowDate },
    {
      workout: { schedule, lastFollowDate: told },
      user_info: { track: hasTrained ? [{ d: 2, w: 2 }] : [] },
    },
  );
  expect(State.isDoneToday()).toBe(isDone);
  expect(State.getTodayWorkout()).toMatchObject({ day: isDone ? 2 : 3, week: 2 });
});

// The Sunday comes out as weekday 2, the Saturday before it as 1 and the Friday after it as 7, so
// weeks start on Saturday here. The workout keeps program day 5 all the while.
test('meals go by the weekday, workouts by the program', () => {
  given({ day: 5, week: 2 }, {}, { nutration: { schedule: [{ day: 2, week: 1 }] } });
  expect(State.getTasks()?.map(({ type, entry }) => [type, entry.day])).toEqual([
    [1, 5],
    [2, 2],
  ]);
  expect(State.getActiveDay('Nutration')).toBe(2);
  jest.setSystemTime(new Date(2026, 1, 28, 23, 59));
  expect(State.getToday('Nutration')).toBe(1);
  jest.setSystemTime(new Date(2026, 2, 6, 12));
  expect(State.getToday('Supplement')).toBe(7);
});

// With no tasks the day falls back to 7, and with no range in the program the week falls back to
// 0.
test('without records today is day 7 of week 0', () => {
  resetStore();
  expect([State.getToday(), State.getWeek(), State.getTodayWorkout()]).toEqual([7, 0, {}]);
});

// The expected values are whether there is a list, whether it is finished, and the steps done. An
// empty list still counts as one, and a text in its place counts as finished.
test.each<[UserInfo, [boolean, boolean, number | string]]>([
  [{ boarding_list: [2], boarding_steps: 4 }, [true, false, 1]],
  [{ boarding_list: [], boarding_steps: 4 }, [true, false, 0]],
  [{ boarding_list: [1, 2], boarding_steps: 2 }, [true, true, 2]],
  [{ boarding_list: 'skipped' }, [true, true, 'skipped']],
  [{ boarding_list: [1] }, [false, false, '']],
])('first steps of %j', (info, expected) => {
  resetStore({ appState: { user: { info } } });
  expect([
    State.userHasBoardingList(),
    State.userFinishedBoardingSteps(),
    State.getFinishedBoardingSteps(),
  ]).toEqual(expected);
});

// The picked day is dated 2 March, one day after the clock, while the closed days carry today's
// date.
describe('closing a day ahead of its date', () => {
  const closed = (day: number, week = 2) => [{ date: '2026-03-01', day, week, sub_id: 7 }];
  const selected = (day: number, week = 2) => ({ day, week, date: '2026-03-02', sub_id: 7 });

  // After rest day 6 was closed today, rest day 7 may follow at once. Going from rest 3 to workout
  // 4, or from workout 5 to rest 6, may not.
  test.each<[string, Position, AppState, boolean]>([
    ['no day picked', { day: 4, week: 2 }, {}, false],
    ['the position itself', { day: 4, week: 2 }, { lastSelectedDay: selected(4) }, true],
    ['a later day', { day: 4, week: 2 }, { lastSelectedDay: selected(5) }, false],
    ['a higher day of an earlier week', { day: 2, week: 2 }, { lastSelectedDay: selected(6, 1) }, false],
    [
      'the workout after a rest closed today',
      { day: 4, week: 2 },
      { lastSelectedDay: selected(4), endedDays: closed(3) },
      false,
    ],
    [
      'the second of two rest days',
      { day: 7, week: 2 },
      { lastSelectedDay: selected(7), endedDays: closed(6) },
      true,
    ],
    [
      'the rest after a workout closed today',
      { day: 6, week: 2 },
      { lastSelectedDay: selected(6), endedDays: closed(5) },
      false,
    ],
    ["another program's day", { day: 4, week: 2 }, { lastSelectedDay: { ...selected(4), sub_id: 8 } }, false],
  ])('%s', (_name, follow, appState, isAllowed) => {
    given(follow, appState);
    expect(State.isEndDayAllowed()).toBe(isAllowed);
  });

  test('skipping a closed rest is offered until declined', () => {
    given({ day: 4, week: 2 }, { lastSelectedDay: selected(3), endedDays: closed(3) });
    expect(State.canSkipRestToWorkout()).toBe(true);
    // Only this note changes between the two checks; the closed day and the position stay the
    // same.
    State.setLastFollowDate('DISSMIS_REST_CASE');
    expect(State.canSkipRestToWorkout()).toBe(false);
  });
});

test('the calendar strip is marked in place and sorted by date', () => {
  // The days are listed backwards, so that the order expected below can only come from sorting.
  runtime.workoutCalenderDays = [
    { day: 2, week: 3, date: '2026-03-03' },
    { day: 1, week: 3, date: '2026-03-02' },
    { day: 7, week: 2, date: '2026-03-01' },
  ];
  // This is the first element of the unsorted list, but day 2 of week 3; the last check wants this
  // very object back, not a copy.
  const [second] = runtime.workoutCalenderDays;
  given({ day: 2, week: 3 }, { endedDays: [{ day: 2, week: 3, date: '2026-03-03', sub_id: 7 }] });
  expect(State.getWorkoutCalenderDays().map(({ date }) => date)).toEqual([
    '2026-03-01',
    '2026-03-02',
    '2026-03-03',
  ]);
  const days = State.getWorkoutCalenderDays(true);
  // Day 2 has a record in `endedDays`; day 1 has none, but lies before the position.
  expect(days.map(({ day, finished, workout }) => [day, finished, workout])).toEqual([
    [1, true, 'W3D1'],
    [2, true, 'W3D2'],
  ]);
  expect(days[1]).toBe(second);
});

test('finished days are those that the server counts, to the letter', () => {
  // The two lists name different days, so counting both would give 2 instead of 1.
  given({ day: 4, week: 2 }, {}, { follow: [{ day: 2, week: 2 }], user_info: { track: [{ d: 3, w: 2 }] } });
  expect(State.getFinishedDays()).toBe(1);
  expect(State.isFinishedDay({ day: '3' as unknown as number, week: 2 })).toBe(false);
  expect([State.isCurrentDayClosed(2, 2), State.getDayState(8, 2, 2)]).toEqual([true, false]);
});

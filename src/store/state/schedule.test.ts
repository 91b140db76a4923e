import type { ExerciseGroup, ScheduleEntry, Sub } from '../../api/records';
import type { SubsState } from '../slices/subsState';
import { resetStore } from '../testing';
import { State } from './index';

const day = (week: number, day: number, rest = false, more: Partial<ScheduleEntry> = {}): ScheduleEntry => ({
  id: week * 10 + day,
  week,
  day,
  is_rest: rest,
  sections: rest ? [] : [{ element: { id: 32 } }],
  ...more,
});

const givenSub = (sub: Partial<Sub>, more: SubsState = {}) => {
  resetStore({ subsState: { subs: [{ id: 7, program_id: 203, ...sub }], ...more } });
  return State.getDefaultSub();
};

test('a workout day is the first of that day and week, by number or text', () => {
  const sub = givenSub({ workout: { schedule: [day(2, 3, false, { id: 1 }), day(2, 3, true, { id: 2 })] } });
  expect(State.getSchdEntry(sub, '3', 2, 1)?.id).toBe(1);
  expect(State.getSchdEntry(sub, 3, '2', 'Workout')?.id).toBe(1);
  expect(State.getSchdEntry(sub, 4, 2, 'Workout')).toBeNull();
  expect(State.getSchdEntry(sub, 1, 1, 'demoDay')).toEqual({});
  expect(State.getSchdEntry({}, 1, 1, 'demoDay')).toBeNull();
});

test('meals come from week 1; non-members see the fifth listed day later on', () => {
  const schedule = [1, 2, 3, 4, 5, 6, 7].map((one) => ({ day: one, week: 1 }));
  const nutration = { schedule: [{ day: 2, week: 5 }, ...schedule] };
  const sub = givenSub({ nutration });
  expect(State.getSchdEntry(sub, 2, 5, 2)).toEqual({ day: 2, week: 1 });
  expect(State.getSchdEntry(sub, 7, 1, '2')).toEqual({ day: 4, week: 1 });
  expect(State.getSchdEntry(sub, 8, 1, 2)).toBeNull();
  const member = givenSub({ nutration }, { currentSubInfo: { status: 1 } });
  expect(State.getSchdEntry(member, 7, 1, 2)).toEqual({ day: 7, week: 1 });

  State.getAppState().nextWeekNutrition = { schedule: [{ day: 2, week: 1, title: 'next' }] };
  expect(State.getSchdEntry(member, 2, 1, 2, true)?.title).toBe('next');
});

test('supplements are the same every day', () => {
  const sub = givenSub({ supplement: { schedule: [{ sections: [] }, {}] } });
  expect(State.getSchdEntry(sub, 5, 9, 3)).toEqual({ sections: [] });
  expect(State.getSchdEntry({ supplement: { schedule: [] } }, 1, 1, 3)).toBeNull();
});

test('the next workout lies behind the rest days, or nowhere', () => {
  const schedule = [day(2, 7), day(3, 1, true), day(3, 2)];
  givenSub({ workout: { schedule } });
  expect(State.findWorkoutAfter({ day: 7, week: 2 })).toMatchObject({ entry: { id: 32 }, daysAhead: 2 });
  expect(State.findWorkoutAfter({ day: 2, week: 3 })).toBeNull();
});

test('counts workout days and the rest days that follow a day', () => {
  const schedule = [day(1, 4), day(1, 5), day(1, 6, true), day(1, 7, true), day(2, 1), day(2, 2, true)];
  givenSub({ workout: { schedule } });
  expect(State.getNumOfWorkoutDays(1)).toBe(2);
  expect(State.getExactNumOfWorkoutDay(4, 1)).toBe(1);
  // A week without any workout has seven days.
  const ends = [4, 5, 6].map((one) => State.isEndOfWeek({ day: one, week: 1 }));
  expect([ends, State.isEndOfWeek({ day: 6, week: 3 })]).toEqual([[false, true, true], false]);
  expect(State.getRestDaysCountAfterDay(5, 1)).toBe(2);
  expect(State.getRestDaysCountAfterDay(4, 1)).toBe(0);
  expect(State.getRestDaysCountAfterDay(1, 2)).toBe(1);
  expect(State.isDayRest(6, 1)).toBe(true);
  expect(State.isDayRest(8, 1)).toBe(false);
});

const element = { id: 73 };
const entryOf = (sectionId: number, group: ExerciseGroup) =>
  day(1, 1, false, { sections: [{ element: { id: sectionId }, items: [group] }] });

test.each<[string, number, ExerciseGroup, { numOfWorkouts: number; time: number; rep?: number }]>([
  [
    'a circuit',
    32,
    {
      mode: 'circuit',
      rep: 3,
      items: [{ element, gran: '0:45' }, { element, gran: '1:00' }, { element: 5 }],
    },
    { numOfWorkouts: 6, time: 5.25, rep: 3 },
  ],
  [
    'a cool-down',
    33,
    {
      mode: 'circuit',
      rep: 3,
      items: [
        { element, gran: '0:40' },
        { element, gran: '12 reps' },
      ],
    },
    { numOfWorkouts: 0, time: 2, rep: 3 },
  ],
  [
    'an amrap group',
    31,
    { mode: 'amrap', rep: 1, items: [{ element, gran: '1:00' }, { element }] },
    { numOfWorkouts: 1, time: 0, rep: 1 },
  ],
  [
    'an emom group',
    32,
    { mode: 'emom', duration: '12:00', items: [{ element }, { element }, { element }] },
    { numOfWorkouts: 12, time: 0, rep: 4 },
  ],
  [
    'an emom group with plain minutes',
    32,
    { mode: 'emom', duration: 10, items: [{ element }, { element }, { element }] },
    { numOfWorkouts: 9, time: 0, rep: 3 },
  ],
  [
    'an emom group without minutes',
    32,
    { mode: 'emom', duration: null as never, rep: 2, items: [{ element, gran: '1 : 30' }] },
    { numOfWorkouts: 2, time: 3, rep: 2 },
  ],
  [
    'a tabata group',
    32,
    { mode: 'tabata', rep: 1, items: [{ element, gran: '3x0:30' }] },
    { numOfWorkouts: 8, time: 4, rep: 8 },
  ],
])('the figures of %s stay the same when taken again', (_name, sectionId, group, { rep, ...figures }) => {
  const entry = entryOf(sectionId, group);
  const expected = { ...figures, is_rest: false };
  expect(State.getInfoOfWorkout(entry)).toEqual(expected);
  expect(State.getInfoOfWorkout(entry)).toEqual(expected);
  expect(group.rep).toBe(rep);
});

test("today's sums leave the stored rounds alone", () => {
  const group: ExerciseGroup = {
    mode: 'emom',
    duration: '12:00',
    rep: 2,
    items: [{ element, gran: '0:30' }],
  };
  givenSub({ workout: { schedule: [entryOf(33, group)] } });
  expect(State.getInfoOfTodayWorkout(1, 1)).toEqual({ time: 1, numOfWorkouts: 2, is_rest: false });
  expect(State.getDefaultSub().workout?.schedule?.[0].sections?.[0].items?.[0].duration).toBe('12:00');
});

test('a swapped exercise is replaced wherever its day has it, each time with the amount of its place', () => {
  const group = {
    items: [
      { element, gran: '12 reps' },
      { element: { id: 9 } },
      { element, gran: '3x10 reps', rest: '00:30', notes: 'Slowly' },
    ],
  };
  const schedule = [entryOf(32, group), { ...entryOf(32, structuredClone(group)), day: 2 }];
  givenSub({ workout: { schedule } });
  const item = { element: { id: 74, replaces: [{ id: 73, gran: '12 reps' }] }, gran: '00:40' };
  State.replaceWorkout(1, 1, '73', item, { section: 0, item: 0, sub_item: 0 });
  const itemsOf = (index: number) =>
    State.getDefaultSub().workout?.schedule?.[index].sections?.[0].items?.[0].items;
  expect(itemsOf(0)).toEqual([
    item,
    { element: { id: 9 } },
    {
      element: { id: 74, replaces: [{ id: 73, gran: '3x10 reps' }] },
      gran: '3x10 reps',
      rest: '00:30',
      notes: 'Slowly',
      plannedId: 73,
    },
  ]);
  expect(itemsOf(1)?.map((one) => (one.element as { id: number }).id)).toEqual([73, 9, 73]);
});

test('tells analytics where the user stands', () => {
  givenSub({
    program: { id: 203, name: 'Lean start' },
    range: { follow: { day: 7, week: 1 } },
    workout: { schedule: [day(1, 7, false, { title: { name: 'Legs' } }), day(2, 1, true)] },
  });
  expect(State.getWorkoutProgramAttrs()).toEqual({
    wp_cur_prog_id: 203,
    wp_cur_prog_name: 'Lean start',
    wp_cur_day: 7,
    wp_cur_week: 1,
    wp_cur_workout: 'Legs',
    wp_cur_day_type: 'workout',
    wp_next_day_type: 'rest',
  });
});

test('a day saved for offline use is listed once, the last one last', () => {
  resetStore();
  State.setDownloadedDays({ day: 3, week: 2 });
  State.setDownloadedDays({ day: 4, week: 2 });
  State.setDownloadedDays({ day: 3, week: 2, withAlternative: true });
  expect(State.getDownloadedDays()).toEqual([
    { day: 4, week: 2, id: '@2-4' },
    { day: 3, week: 2, id: '@2-3', withAlternative: true },
  ]);
});

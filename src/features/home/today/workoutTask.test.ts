import type { UserInfo } from '../../../api/records';
import { dayOf } from '../../../platform/dates';
import { root } from '../../../store/root';
import { resetStore } from '../../../store/testing';
import type { StoredSlices } from '../../../store/types';
import { getWorkoutTask, type WorkoutTask } from './workoutTask';

const entry = (day: number, title: string) => ({
  id: day,
  day,
  week: 2,
  title,
  element: { image: `m${day}.png`, image_female: `f${day}.png` },
});
const QUICK = { elementId: 77, name: 'HIIT', coverImage: 'hiit.png' };
const ready = { gender: 'male', finish_wizard: true };

function given(info: UserInfo, lastFollowDate: string | null = null) {
  const sub = {
    id: 1,
    range: { follow: { day: 4, week: 2 } },
    workout: { schedule: [entry(3, 'Legs'), entry(4, 'Back')] },
    user_info: { track: [{ w: 2, d: 3 }] },
  };
  resetStore({
    appState: { user: { id: 1, info: { ...ready, ...info } }, lastFollowDate },
    subsState: { subs: [sub] },
    fwsState: { workoutfeed: [{ type: 'noequipment', items: [{ id: 1, items: [QUICK] }] }] },
  } as unknown as StoredSlices);
}

const today = () => dayOf();
const tonight = () => `${today()} 23:59:59`;

test.each<[string, UserInfo, string | null, Partial<WorkoutTask>]>([
  ['the next day', {}, null, { title: 'Back', picture: 'm4.png', isCompleted: false, isGuarded: false }],
  ['another gender', { gender: 'female' }, null, { picture: 'f4.png' }],
  ['the day just done', {}, today(), { title: 'Legs', picture: 'm3.png', isCompleted: true }],
  ['a declined rest', {}, 'DISSMIS_REST_CASE', { title: 'Legs', picture: 'm3.png', isCompleted: true }],
  ['a program still to prepare', { finish_wizard: false }, null, { isGuarded: true }],
  ['workouts still to prepare', { finishedWorkoutsWizard: false }, null, { isGuarded: true }],
  [
    'a quick workout',
    { randomFW: { id: '77', endAt: tonight() } },
    null,
    { title: 'HIIT', picture: 'hiit.png', isCompleted: false },
  ],
  [
    'the program again, once the quick workout is over',
    { randomFW: { id: 5, endAt: '2020-03-10 23:59:59' } },
    null,
    { quick: undefined, picture: 'm4.png' },
  ],
])('shows %s', (_what, info, lastFollowDate, expected) => {
  given(info, lastFollowDate);
  expect(getWorkoutTask()).toMatchObject(expected);
});

test('a rest day says that it is one until something else takes its place', () => {
  const onRestDay = (lastFollowDate: string | null, info: UserInfo = {}) => {
    given(info, lastFollowDate);
    const [sub] = root.state.subsState.subs ?? [];
    sub.workout = { schedule: [entry(3, 'Legs'), { ...entry(4, 'Rest'), is_rest: true }] };
    return getWorkoutTask();
  };
  expect(onRestDay(null)).toMatchObject({ isRest: true, isCompleted: false });
  expect(onRestDay(today())).toMatchObject({ isRest: false, title: 'Legs', isCompleted: true });
  const [sub] = root.state.subsState.subs ?? [];
  sub.workout!.schedule![0].is_rest = true;
  expect(getWorkoutTask()).toMatchObject({ isRest: true, isCompleted: true });
  expect(onRestDay(null, { randomFW: { id: '77', endAt: tonight() } })).toMatchObject({ isRest: false });
});

test('from the day after the last workout, the program is over', () => {
  const atEnd = (lastFollowDate: string | null, info: UserInfo = {}) => {
    given(info, lastFollowDate);
    const [sub] = root.state.subsState.subs ?? [];
    sub.workout = {
      range: { week: 2, day: 7 },
      schedule: [entry(3, 'Legs'), { ...entry(4, 'Rest'), is_rest: true }],
    };
    return getWorkoutTask();
  };
  expect(atEnd(today())).toMatchObject({ isOver: false, title: 'Legs', isCompleted: true });
  expect(atEnd(null)).toMatchObject({ isOver: true, isRest: false, isCompleted: false });
  root.state.subsState.subs?.[0].workout?.schedule?.push({ ...entry(1, 'Next'), week: 3 });
  expect(getWorkoutTask()).toMatchObject({ isOver: false, isRest: true });
  expect(atEnd(null, { randomFW: { id: '77', endAt: tonight() } })).toMatchObject({ isOver: false });
});

test('waits for the first catalogue, but not for a quick workout that it lacks', () => {
  const program = { quick: undefined, picture: 'm4.png', isCompleted: false };
  given({ randomFW: { id: 78, endAt: tonight() } });
  expect(getWorkoutTask()).toMatchObject(program);

  root.dispatch({ type: 'SET_WORKOUTS_FEED', data: { feed: null } });
  root.dispatch({ type: 'SilentBusy' });
  expect(getWorkoutTask()).toBe('loading');
  root.dispatch({ type: 'Error' });
  expect(getWorkoutTask()).toMatchObject(program);
});

test('is away without a workout', () => {
  resetStore();
  expect(getWorkoutTask()).toBeUndefined();
});

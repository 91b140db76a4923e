import { date } from '../../platform/dates';
import { fakeTime } from '../../store/actions/testing';
import { classAction } from './classAction';
import { calculateClassesStatus, getRemainAirTime, isOver, planClasses } from './schedule';

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

test('the schedule begins today; its classes stand in order, each under its weekday', () => {
  // A Friday.
  jest.setSystemTime(date('2026-03-13T10:00').toDate());
  const answer = [
    { id: 'next', week: 2, day: 2, time: '18:00' },
    { id: 'a', week: 1, day: 3, time: '18:00' },
    { id: 'first', week: 1, day: 1, time: '18:00' },
    { id: 'b', week: 1, day: 3, time: '18:00' },
  ];
  expect(planClasses(answer).map(({ id, date: day, weekDay }) => [id, day, weekDay])).toEqual([
    ['first', '2026-03-13', 7],
    ['a', '2026-03-15', 2],
    ['b', '2026-03-15', 2],
    ['next', '2026-03-21', 1],
  ]);
  expect(answer[0].id).toBe('next');
});

test('a class waits for its start, can then be joined until midnight, and the first also on the free days', () => {
  const yoga = { id: '1', date: '2026-03-13', time: '18:00' };
  const look = (time: string, item = yoga) => {
    jest.setSystemTime(date(time).toDate());
    const { _days, _hours, _minutes, _seconds } = getRemainAirTime(item);
    return [calculateClassesStatus(item), `${_days} ${_hours}:${_minutes}:${_seconds}`, isOver(item)];
  };
  expect(look('2026-03-12T17:00')).toEqual(['waiting', '1 1:0:0', false]);
  expect(look('2026-03-13T17:59:59')).toEqual(['waiting', '0 0:0:1', false]);
  expect(look('2026-03-13T18:00')).toEqual(['live', '0 6:0:0', false]);
  expect(look('2026-03-14T00:00')).toEqual(['live', '0 0:0:0', true]);
  const first = { ...yoga, extra_days: 2 };
  expect(look('2026-03-13T18:00', first)).toEqual(['live', '2 6:0:0', false]);
  expect(look('2026-03-14T18:00', first)).toEqual(['live', '1 6:0:0', false]);
});

const situation = { isEnded: false, hasReminder: false, isToday: true };

test.each([
  ['waiting', { status: 'waiting' }, 'register', 'register'],
  ['with a reminder', { status: 'waiting', hasReminder: true }, 'reminder', 'reminder'],
  ['running, with a reminder', { status: 'live', hasReminder: true }, 'join', 'join'],
  ['watched', { status: 'live', isEnded: true }, 'ended', 'join'],
  ['watched on another day', { status: 'live', isEnded: true, isToday: false }, 'join', 'join'],
  ['not looked at yet', {}, undefined, undefined],
])('a class that is %s', (_, given, onCard, onPage) => {
  expect(classAction({ ...situation, ...given, cardView: true })).toBe(onCard);
  expect(classAction({ ...situation, ...given })).toBe(onPage);
});

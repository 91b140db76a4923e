import type { ScheduleEntry } from '../../../api/records';
import { phaseProgress } from './phaseProgress';

const schedule = Array.from({ length: 12 }, (_, week) => ({
  id: week + 1,
  week: week + 1,
  day: 2,
  phase: week < 6 ? 'Start' : 'Strength',
  phase_length: 4,
})) as ScheduleEntry[];

const daysOf = (week: number, count: number) => Array.from({ length: count }, (_, d) => ({ d, w: week }));

it.each([
  ['in a phase that began later', 6, daysOf(6, 3), 4, '2/4 43%'],
  ['at its end', 4, daysOf(4, 4), 4, '4/4 100%'],
  ['never beyond it', 4, daysOf(4, 9), 4, '4/4 100%'],
  ['in whole numbers', 3, daysOf(3, 4), 12.5, '3/4 58%'],
  ['without a workout day', 1, undefined, 0, '1/4 0%'],
  ['where the service knows of no day', 1, null, 4, '1/4 0%'],
])('tells how far the user is %s', (_, currentWeek, userTrack, userWorkoutDays, expected) => {
  const { weeks, percentage } = phaseProgress({
    schedule,
    currentWeek,
    currentDay: 2,
    userTrack,
    userWorkoutDays,
  });
  expect(`${weeks?.current}/${weeks?.all} ${percentage}%`).toBe(expected);
});

it('names this phase and the next, and knows no weeks without a length', () => {
  expect(phaseProgress({ schedule, currentWeek: 6, currentDay: 2, userWorkoutDays: 4 })).toMatchObject({
    phase: 'Start',
    comingPhase: 'Strength',
  });
  expect(phaseProgress({ currentWeek: 6, currentDay: 2, userWorkoutDays: 4 })).toEqual({
    phase: '',
    comingPhase: '',
    weeks: undefined,
    percentage: 0,
  });
});

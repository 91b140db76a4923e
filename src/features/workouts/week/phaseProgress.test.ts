/*
 * Checks phaseProgress with a schedule of twelve weeks, five workouts each, whose phase changes
 * after week 6. The table compares week, phase length and percentage as one string; the last test
 * covers the phase names and an input without a schedule.
 */
import type { ScheduleEntry } from '../../../api/records';
import { phaseProgress } from './phaseProgress';

/** Twelve weeks with workouts on all days but the last two. */
const scheduleOf = (phase_length: number) =>
  Array.from(
    { length: 12 * 7 },
    (_, day): ScheduleEntry => ({
      id: day + 1,
      week: Math.floor(day / 7) + 1,
      day: (day % 7) + 1,
      is_rest: day % 7 > 4,
      phase: day < 6 * 7 ? 'Start' : 'Strength',
      phase_length,
    }),
  );

const daysOf = (week: number, ...days: number[]) => days.map((d) => ({ d, w: week }));

// In the first row 6 % 4 makes it week 2 of 4, and (1 × 5 + 3) × 100 / 20 is 40. In week 4 the
// remainder 0 stands for the last week.
it.each([
  ['in a phase that began later', 4, 6, daysOf(6, 1, 2, 3), '2/4 40%'],
  ['with what was done in other weeks', 4, 6, [...daysOf(5, 1, 2), ...daysOf(6, 1)], '2/4 30%'],
  ['at its end', 4, 4, daysOf(4, 1, 2, 3, 4, 5), '4/4 100%'],
  ['with a rest day counted as done', 4, 4, daysOf(4, 1, 2, 3, 4, 6), '4/4 95%'],
  ['in whole numbers', 10, 6, daysOf(6, 1, 2, 3, 4), '6/10 58%'],
  ['without a day done', 4, 1, undefined, '1/4 0%'],
])('tells how far the user is %s', (_, length, currentWeek, userTrack, expected) => {
  const schedule = scheduleOf(length);
  const { weeks, percentage } = phaseProgress({ schedule, currentWeek, currentDay: 2, userTrack });
  expect(`${weeks?.current}/${weeks?.all} ${percentage}%`).toBe(expected);
});

it('names this phase and the next, and knows no weeks without a length', () => {
  expect(phaseProgress({ schedule: scheduleOf(4), currentWeek: 6, currentDay: 2 })).toMatchObject({
    phase: 'Start',
    comingPhase: 'Strength',
  });
  // A phase length of 0 makes the division NaN, which phaseProgress turns into 0.
  expect(phaseProgress({ currentWeek: 6, currentDay: 2 })).toEqual({
    phase: '',
    comingPhase: '',
    weeks: undefined,
    percentage: 0,
  });
});

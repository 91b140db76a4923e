/*
 * Makes up the history that a sample account starts with: daily readings and logged sets. Both are
 * built from `doneDays`, which lays the days of the program's track on the calendar so that they
 * end yesterday, and so they agree on dates. The values follow from a day's position in the track,
 * with nothing random, so the same account and date give the same history.
 */
import { SECTION_IDS, type SetRecord } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { addDays, localDay, momentOf } from '../accounts/days';
import { isHeavy } from '../program/amounts';
import { exerciseById } from '../program/exercises';
import { createWorkouts } from '../program/schedule';
import type { Reading } from './readings';

/** Kilograms: of the first time, and what each further one adds. */
const HEAVY = [12, 2] as const;
const LIGHT = [3, 0.5] as const;

/** The days that the sample user has already done, the last one yesterday. `on` is the local day. */
export const doneDays = ({ program, user }: Account) =>
  program.userInfo.track.map((day, i, all) => {
    // With 10 days done, the first gets -10 and the last -1.
    const on = addDays(localDay(user.info), i - all.length);
    return { ...day, on, at: momentOf(user.info, on, 18) };
  });

export function createSampleReadings(account: Account): Reading[] {
  const days = doneDays(account);
  const {
    org_weight: first = 0,
    weight: last = 0,
    org_fat: firstFat = 0,
    fat: lastFat = 0,
  } = account.user.info;
  // Moves evenly from the first value to the last, rounded to one decimal: from 80 to 78 over 4
  // days, the second day has 79.3. The `Math.max` avoids a division by zero when there is only one
  // day.
  const share = (from: unknown, to: unknown, i: number) =>
    Math.round((Number(from) + ((Number(to) - Number(from)) * i) / Math.max(days.length - 1, 1)) * 10) / 10;
  return days.flatMap(({ at }, i) => {
    const reading = (metric: string, value: number): Reading => ({ metric, value, at });
    const workout = [
      reading('workout_count', 8),
      reading('workout_time', 25 + (i % 4) * 5),
      reading('workout_days', 1),
      reading('calories_workout', 180 + (i % 3) * 30),
    ];
    // In each seven days, those at 2, 5 and 6 have no workout, which leaves four with one. Body
    // values come every third day and also on the last day, so that the latest weight agrees with
    // the profile once there are two days or more.
    return [
      reading('step_count', 4200 + (i % 5) * 900),
      reading('step_distance', 3.1 + (i % 5) * 0.6),
      reading('water_liters', 1.25 + (i % 4) * 0.25),
      reading('calories_nut', 1350 + (i % 3) * 150),
      ...(i % 7 === 2 || i % 7 > 4 ? [] : workout),
      ...(i % 3 === 0 || i === days.length - 1
        ? [
            reading('current_weight', share(first, last, i)),
            reading('current_fat', share(firstFat, lastFat, i)),
          ]
        : []),
    ];
  });
}

/** All sets with weights that the program had on the days already done. */
export function createSampleSets(account: Account): SetRecord[] {
  const { schedule } = createWorkouts(account, 'en');
  // How often each exercise has come up so far. It relies on the days being visited from oldest to
  // newest, or the weights would not rise with time.
  const times = new Map<number, number>();
  return doneDays(account).flatMap(({ w, d, on, at }) => {
    const entry = schedule?.find(({ week, day }) => week === w && day === d);
    // A day that the schedule lacks gives an empty list, and so no sets.
    const items = (entry?.sections ?? [])
      .flatMap((part) => part.items ?? [])
      .flatMap((group) => group.items ?? []);
    return items.flatMap(({ element, gran }) => {
      if (typeof element !== 'object' || !element?.weights) return [];
      const { id } = element;
      const before = times.get(id) ?? 0;
      // The third time, `before` is 2: a heavy exercise is at 12 + 2 * 2 = 16 kilos, a light one
      // at 3 + 2 * 0.5 = 4. All three sets of that time share the weight.
      const [first, more] = isHeavy(exerciseById(id)) ? HEAVY : LIGHT;
      times.set(id, before + 1);
      return [1, 2, 3].map((number) => ({
        signature: `${account.user.id}-${account.program.subId}-${w}-${d}-${id}-${SECTION_IDS.main}-${on.slice(2).replaceAll('-', '')}${number}`,
        set_number: number,
        set_type: 'weight',
        set_count: /(\d+)( reps)?$/.exec(gran ?? '')?.[1],
        set_weight: String(first + before * more),
        element_id: id,
        createdAt: at,
      }));
    });
  });
}

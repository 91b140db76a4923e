/*
 * Checks that sets logged for one exercise before the start, after it and in its player are
 * numbered on as 1, 2 and 3, for program and quick workouts alike.
 */
import type { SetRecord } from '../api/records';
import { ask, killApp, newPhone, press, startApp, type } from './testing';

afterAll(killApp);

it.each<[string, (string | RegExp)[], string, number]>([
  ['a workout of the program', ["Let's train", /^Up next/], 'Jumping jacks', 71],
  ['a quick workout', ['More', / Legs$/, /^Fast 10/], 'Bird dog', 93],
])('the sets of %s are counted on from its list to its player', async (_, road, exercise, id) => {
  // The pattern accepts any set number, since it rises with each call; the check at the end
  // settles the numbers.
  const log = async (reps: string) => {
    await press(`Log your sets, ${exercise}`, 3);
    await type(/^Set \d, /, reps);
    await press('Log your sets', 3);
  };
  newPhone(new Date(2027, 0, 5, 18));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
  await startApp();
  for (const button of road) await press(button);
  await log('12');
  await press('Start workout', 6);
  await log('11');
  await press(new RegExp(`^${exercise}`), 3);
  await log('10');
  // Asks the service, so the sets must have arrived there.
  const { user_sets } = await ask<{ user_sets: Record<string, SetRecord[]> }>('POST /metric/get/user/set', {
    element_id: [id],
  });
  const sets = user_sets[id].map(({ set_number, set_count }) => `${set_number}: ${set_count}`);
  expect(sets).toEqual(['1: 12', '2: 11', '3: 10']);
});

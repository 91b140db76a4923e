import { ask, isThere, killApp, newPhone, press, startApp, texts } from './testing';

/** Morning of a day in April 2026. */
const at = (day: number) => new Date(2026, 3, day, 9);

beforeAll(async () => {
  newPhone(at(6));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
});
afterAll(killApp);

async function train(): Promise<void> {
  for (const name of ["Let's train", /^Up next/]) await press(name);
  await press('Start workout', 20 * 60);
  for (const name of ['Leave the workout', 'I finished my workout', 'Just right', 'Continue', 'Close'])
    await press(name);
}

it.each([
  [6, 'Chest and arms'],
  [7, 'Back and shoulders'],
  [8, 'Today is a rest day'],
  [9, 'Today is a rest day'],
  [10, 'Full body'],
])('whoever trains each time finds on April %i: %s', async (day, task) => {
  killApp();
  jest.setSystemTime(at(day));
  await startApp();
  if (isThere('Close')) await press('Close');
  const shown = texts().filter((text) => text.trim());
  expect(shown[shown.lastIndexOf("Today's workout") + 1]).toBe(task);
  if (day < 8) await train();
});

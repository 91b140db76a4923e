/*
 * Checks that a swap in an AMRAP holds for the running workout, even through a restart of the app,
 * while a swap in a superset stays for good. Both are made in one workout, and the exercise names
 * are compared after each step.
 */
import { ask, killApp, newPhone, press, startApp, texts } from './testing';

afterAll(killApp);

/** The first exercise of the last superset, and the first and last of the AMRAP, as the page in front lists them. */
function exercises(): string[] {
  const shown = texts().filter((text) => text.trim());
  const [superset, amrap] = ['SUPERSET', 'AMRAP'].map((mode) => shown.lastIndexOf(mode));
  return [superset + 1, amrap + 1, amrap + 5].map((place) => shown[place]);
}

async function swapFor(exercise: string, option: RegExp): Promise<void> {
  // The name goes into the pattern as it is, so it must not contain characters with a meaning
  // there.
  await press(new RegExp(`^${exercise}`), 3);
  await press('Swap this exercise');
  await press(option);
  await press('Back', 3);
}

test('a swap in an AMRAP lasts as long as its workout, whatever else is swapped for good', async () => {
  newPhone(new Date(2027, 0, 5, 18));
  await ask('PATCH /api/user/info', { info: { place: 'gym', modes: ['high_intensity'], level: 3 } });
  await startApp();
  await press('Workouts');
  await press(/^Up next/, 2);
  const [lift, pushUp, highKnees] = exercises();
  await press('Start workout', 6);
  await swapFor(highKnees, /^Option 2/);
  const forNow = exercises()[2];
  expect(forNow).not.toBe(highKnees);
  await swapFor(lift, /^Option 1/);
  const forGood = exercises()[0];
  expect(forGood).not.toBe(lift);
  // The second swap must leave the first one in place.
  expect(exercises()).toEqual([forGood, pushUp, forNow]);

  killApp();
  await startApp();
  await press('Yes, keep going', 6);
  expect(exercises()).toEqual([forGood, pushUp, forNow]);
  await press('Leave the workout');
  await press(/later/, 3);
  // Leaving the workout brings the old AMRAP exercise back, but keeps the new one in the superset.
  expect(exercises()).toEqual([forGood, pushUp, highKnees]);
  await press('Start workout', 6);
  expect(exercises()).toEqual([forGood, pushUp, highKnees]);
});

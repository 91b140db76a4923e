import { ask, killApp, newPhone, press, startApp, texts } from './testing';

afterAll(killApp);

/** The first exercise of the superset and the two of the AMRAP, as the page in front lists them. */
function exercises(): string[] {
  const shown = texts().filter((text) => text.trim());
  const [superset, amrap] = ['SUPERSET', 'AMRAP'].map((mode) => shown.lastIndexOf(mode));
  return [superset + 1, amrap + 1, amrap + 3].map((place) => shown[place]);
}

async function swapFor(exercise: string, option: RegExp): Promise<void> {
  await press(new RegExp(`^${exercise}`), 3);
  await press('Swap this exercise');
  await press(option);
  await press('Back', 3);
}

test('a swap in an AMRAP lasts as long as its workout, whatever else is swapped for good', async () => {
  newPhone(new Date(2027, 0, 5, 18));
  await ask('PATCH /api/user/info', { info: { place: 'gym', modes: ['high_intensity'] } });
  await startApp();
  await press('Workouts');
  await press(/^Up next/, 2);
  const [bench, crunch, pulldown] = exercises();
  await press('Start workout', 6);
  await swapFor(pulldown, /^Option 2/);
  const forNow = exercises()[2];
  expect(forNow).not.toBe(pulldown);
  await swapFor(bench, /^Option 1/);
  const forGood = exercises()[0];
  expect(forGood).not.toBe(bench);
  expect(exercises()).toEqual([forGood, crunch, forNow]);

  killApp();
  await startApp();
  await press('Yes, keep going', 6);
  expect(exercises()).toEqual([forGood, crunch, forNow]);
  await press('Leave the workout');
  await press(/later/, 3);
  expect(exercises()).toEqual([forGood, crunch, pulldown]);
  await press('Start workout', 6);
  expect(exercises()).toEqual([forGood, crunch, pulldown]);
});

import { ask, isThere, killApp, newPhone, press, startApp, texts, wait } from './testing';

afterAll(killApp);

/** The first exercises of the day's main part, as the page in front lists them. The first two train the same muscle. */
function exercises(): string[] {
  const shown = texts().filter((text) => text.trim());
  const start = shown.lastIndexOf('Main workout') + 1;
  return [0, 2, 4].map((place) => shown[start + place]);
}

const swapFor = async (name: RegExp) => {
  await press(/^Swap/);
  await press(name);
};

test.each([
  ['in the player', 'Start workout', 'Back'],
  ['in the list of the day', undefined, 'Close'],
])(
  'an exercise that is swapped for its neighbour, for another one and back, %s, leaves the neighbour',
  async (_, start, back) => {
    newPhone(new Date(2027, 0, 5, 18));
    await ask('PATCH /api/user/info', { info: { place: 'gym' } });
    await startApp();
    await press('Workouts');
    await press(/^Up next/, 2);
    if (start) await press(start, 6);
    const [own, neighbour, third] = exercises();
    await press(new RegExp(`^${own}`), 2);
    await swapFor(new RegExp(neighbour));
    await swapFor(/^Option 1/);
    await swapFor(new RegExp(own));
    if (isThere(back)) await press(back, 3);
    expect(exercises()).toEqual([own, neighbour, third]);
    killApp();
    await startApp();
    if (isThere('No, drop it')) await press('No, drop it');
    await press('Workouts');
    await press(/^Up next/, 2);
    expect(exercises()).toEqual([own, neighbour, third]);
  },
);

test("a swap in an exercise's preview is stored with its day", async () => {
  newPhone(new Date(2027, 0, 5, 18));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
  const openDay = async () => {
    await startApp();
    await press('Workouts');
    await press(/^Up next/, 2);
  };
  await openDay();
  const [own, ...others] = exercises();
  await press(new RegExp(`^${own}`), 2);
  await swapFor(/^Option 1/);
  expect(isThere(new RegExp(`^${own}`))).toBe(false);
  await wait(5);
  killApp();
  await openDay();
  const [swapped, ...rest] = exercises();
  expect([swapped === own, rest]).toEqual([false, others]);
});

/*
 * Checks which workout the home offers as the days of a program pass: rest days, a new week begun
 * early, a repeated workout, and a clock that was wrong. The tests move the clock, restart the app
 * on the same phone and read the card under "Today's workout". The first group runs through one
 * week on a single phone, so its cases depend on each other and on their order.
 */
import { ask, isThere, killApp, newPhone, press, setLine, startApp, texts } from './testing';

/** Morning of a day in April 2026. */
const at = (day: number) => new Date(2026, 3, day, 9);

beforeAll(async () => {
  newPhone(at(6));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
});
afterAll(killApp);

/**
 * Has to begin on the home, with a workout that is still open today. The workout itself lasts 20
 * minutes.
 */
async function train(): Promise<void> {
  for (const name of ["Let's train", /^Up next/]) await press(name);
  await press('Start workout', 20 * 60);
  for (const name of ['Leave the workout', 'I finished my workout', 'Just right', 'Continue', 'Close'])
    await press(name);
}

async function beginDay(day: number): Promise<void> {
  killApp();
  jest.setSystemTime(at(day));
  await startApp();
  if (isThere('Close')) await press('Close');
}

/** What the home shows as today's workout. */
function shownToday(): string[] {
  const shown = texts().filter((text) => text.trim());
  // The name of the workout comes first, then its state, such as "Done" or "Let's train".
  return shown.slice(shown.lastIndexOf("Today's workout") + 1);
}

it.each([
  [6, 'Chest and arms'],
  [7, 'Full body'],
  [8, 'Today is a rest day'],
  [9, 'Today is a rest day'],
  [10, 'Legs and core'],
])('whoever trains each time finds on April %i: %s', async (day, task) => {
  await beginDay(day);
  expect(shownToday()[0]).toBe(task);
  // Training on the 6th and the 7th leads to the two rest days, and the workout of the 10th is
  // merely looked at.
  if (day < 8) await train();
});

it('whoever begins the next week at once still sees the workout just done, and can train on', async () => {
  newPhone(at(6));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
  // The clock stays on the 7th afterwards, so the new week starts on the day of the last workout.
  for (const day of [6, 7]) {
    await beginDay(day);
    await train();
  }
  for (const name of ['Close', 'Start the new week', "Let's go"]) await press(name, 3);
  await press('Trivona');
  expect(shownToday().slice(0, 2)).toEqual(['Full body', 'Done']);
  for (const name of ['Workouts', /^Up next/]) await press(name);
  expect(isThere('Start workout')).toBe(true);
  expect(texts().filter((text) => /^Opens when/.test(text))).toEqual([]);
});

it('whoever repeats an earlier workout sees that one as done today', async () => {
  newPhone(at(6));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
  await beginDay(6);
  for (const name of ['Workouts', /^Day 1/]) await press(name);
  await press('Do it again', 20 * 60);
  for (const name of [/^Child's pose/, 'Next exercise', 'Workout done', 'Just right', 'Continue', 'Close'])
    await press(name, 3);
  await beginDay(6);
  expect(shownToday().slice(0, 2)).toEqual(['Legs and core', 'Done']);
});

// The two flags tell whether there is a connection during the workout and after the clock is set
// right. The last value is what the card shows on the 6th after that.
it.each<[string, boolean, boolean, string]>([
  ['was reported then', true, true, "Let's train"],
  ['was reported once the clock was right', false, true, 'Done'],
  ['still waits for a connection', false, false, "Let's train"],
])(
  'a workout done while the clock was a month ahead closes no later day: it %s',
  async (_, then, now, sameDay) => {
    newPhone(at(6));
    await ask('PATCH /api/user/info', { info: { place: 'gym' } });
    await beginDay(6);
    // Months count from zero, so this is 6 May, and the workout is done under that date.
    jest.setSystemTime(new Date(2026, 4, 6, 9));
    await setLine(then);
    await train();
    killApp();
    await setLine(now);
    await beginDay(6);
    expect(shownToday()[1]).toBe(sameDay);
    // A workout dated in May must not make the 7th count as done, whichever way it was reported.
    await beginDay(7);
    expect(shownToday().slice(0, 2)).toEqual(['Full body', "Let's train"]);
    await train();
    if (isThere('Close')) await press('Close');
    await press('Trivona');
    expect(shownToday().slice(0, 2)).toEqual(['Full body', 'Done']);
    // The third case ends offline, so the line is put back for whatever runs next.
    await setLine(true);
  },
);

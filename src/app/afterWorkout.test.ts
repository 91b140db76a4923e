import {
  ask,
  isThere,
  killApp,
  newPhone,
  openPage,
  phone,
  press,
  service,
  setLine,
  startApp,
  texts,
  wait,
} from './testing';

const DAY = 24 * 3_600_000;
const EVENING = new Date(2027, 0, 5, 18);

/** She trains at the gym. Her eighth workout brings her the next level and a badge. */
async function open(isLastOfLevel = false): Promise<void> {
  newPhone(new Date(EVENING.getTime() - DAY));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
  await ask('POST /api/useraction/log_actions', { actions: [{ id: 1, quantity: 7 }], calc_points: true });
  if (isLastOfLevel) {
    await ask('POST /api/sub/moveweek', {});
    for (const day of [1, 2, 4]) await ask('POST /api/sub/follow', { day, week: 4, type: 1 });
  }
  jest.setSystemTime(EVENING);
  await startApp();
}

async function train(...way: (string | RegExp)[]): Promise<void> {
  for (const name of way) await press(name);
  await press('Start workout', 6);
  if (isThere('Start the workout')) await press('Start the workout');
  await wait(20 * 60);
  await press('Leave the workout');
}

const SIGNS: [string, () => boolean][] = [
  ['feedback', () => isThere('Just right')],
  ['celebration', () => texts().includes('Share your win')],
  ['rating', () => isThere('5 / 5')],
  ['level page', () => texts().includes('You finished Level 1 of')],
  ['intro week', () => texts().includes('You finished your intro week!')],
  ['notice', () => texts().some((text) => /^(New (level|badge)|Workout streak)!$/.test(text))],
];
const shown = () =>
  SIGNS.filter(([, isShown]) => isShown())
    .map(([name]) => name)
    .join(' and ');

/** What shows after the workout, in this order. Each window is closed after a while. */
async function seeWhatFollows(): Promise<string[]> {
  const seen: string[] = [];
  await press('I finished my workout', 0.2);
  for (let quiet = 0; quiet < 20; quiet++) {
    const now = shown();
    if (now && now !== seen.at(-1)) {
      seen.push(now);
      quiet = 0;
    }
    if (quiet === 8) {
      if (now === 'feedback') {
        await press('Just right', 0.2);
        await press('Continue', 0.2);
      } else if (now !== 'notice' && isThere('Close')) await press('Close', 0.2);
    }
    await wait(0.2);
  }
  return seen;
}

const PROGRAM = ["Let's train", /^Up next/];
const QUICK = ['More', / Legs$/, /^Fast 10/];
const CHALLENGE = ['More', / Plank /, 'Start the challenge'];

it.each<[string, (string | RegExp)[], string[]]>([
  ['a day of the program', PROGRAM, ['feedback', 'celebration', 'rating', 'notice']],
  ['a quick workout', QUICK, ['celebration', 'notice']],
  ['a day of a challenge', CHALLENGE, ['celebration', 'notice']],
])('%s ends with one thing at a time', async (_, way, expected) => {
  await open();
  await train(...way);
  expect(await seeWhatFollows()).toEqual(expected);
});

it('the last day of a level leads to its page, whose questions are enough', async () => {
  await open(true);
  await train(...PROGRAM);
  const [feedback, celebration, ...others] = await seeWhatFollows();
  expect([feedback, celebration]).toEqual(['feedback', 'celebration']);
  expect(new Set(others)).toEqual(new Set(['level page', 'level page and notice']));
});

describe('the intro week', () => {
  beforeEach(async () => {
    newPhone(new Date(EVENING.getTime() - DAY));
    await ask('POST /api/sub/match_and_change', { info: { place: 'gym', orient_status: 'new' } });
    for (const day of [1, 2, 4]) await ask('POST /api/sub/follow', { day, week: 1, type: 1 });
    jest.setSystemTime(EVENING);
    await startApp();
    await train(...PROGRAM);
  });

  it('is celebrated after its last workout, over the new program', async () => {
    expect(await seeWhatFollows()).toEqual(['feedback', 'celebration', 'rating', 'intro week', 'notice']);
    expect([texts().includes('Lean start'), isThere(/^Up next · Day 1/)]).toEqual([true, true]);
  });

  it.each([
    ['is refused', '/api/sub/match_and_change', ['Start the new week', "Let's go"]],
    ["can't be loaded", '/api/get_profile', []],
  ])('is celebrated once the new program is there, which at first %s', async (_, path, way) => {
    const endFault = service.fault({ path, status: 500 });
    expect(await seeWhatFollows()).not.toContain('intro week');
    endFault();
    killApp();
    await startApp();
    for (const name of ['Workouts', ...way]) await press(name, 3);
    expect(shown()).toContain('intro week');
  });
});

it('without a line, too, what was earned shows after the celebration', async () => {
  await open();
  await train(...PROGRAM);
  await setLine(false);
  expect(await seeWhatFollows()).toEqual(['feedback', 'celebration', 'notice']);
});

/** She trains at 18:00 and is reminded at 20:30. */
async function openWithReminder(prepare?: () => Promise<unknown>): Promise<void> {
  newPhone(EVENING);
  const next_workout = { schedule: new Date(2027, 0, 5, 20, 30), schedule_type: 'date', title: 'Workout' };
  await ask('PATCH /api/user/info', { info: { place: 'gym', notification_system: { next_workout } } });
  await prepare?.();
  await startApp();
  await train(...PROGRAM);
}
const remindedOn = () => [...phone.scheduled.values()].map((text) => /Jan \d\d 2027 [\d:]+/.exec(text)?.[0]);

it('without a line, too, the reminder is about the next workout, also after a restart', async () => {
  await openWithReminder();
  expect(remindedOn()).toEqual(['Jan 05 2027 20:30:00']);
  await setLine(false);
  await seeWhatFollows();
  expect(remindedOn()).toEqual(['Jan 06 2027 20:30:00']);
  killApp();
  await startApp();
  expect(remindedOn()).toEqual(['Jan 06 2027 20:30:00']);
  await setLine(true);
  await wait(30);
  expect(remindedOn()).toEqual(['Jan 06 2027 20:30:00']);
});

it('a workout that the service refuses keeps its reminder', async () => {
  await openWithReminder();
  service.fault({ path: '/api/sub/follow', status: 422 });
  await seeWhatFollows();
  expect(remindedOn()).toEqual(['Jan 05 2027 20:30:00']);
});

it.each([
  ['with', true],
  ['without', false],
])('%s a line, who closes the question is no more reminded of the workout done', async (_, isConnected) => {
  await openWithReminder();
  await setLine(isConnected);
  for (const name of ['I finished my workout', 'Close', 'Close']) await press(name, 3);
  expect(remindedOn()).toEqual([]);
  killApp();
  await startApp();
  await setLine(true);
  await openPage('NotificationsSettings');
  await press('Save', 3);
  expect(remindedOn()).not.toContain('Jan 05 2027 20:30:00');
});

it('without a line for days, too, nobody is reminded of a workout that is done', async () => {
  await openWithReminder();
  await setLine(false);
  await seeWhatFollows();
  killApp();
  jest.setSystemTime(EVENING.getTime() + DAY);
  await startApp();
  expect(remindedOn()).toEqual(['Jan 06 2027 20:30:00']);
  await train(...PROGRAM);
  for (const name of ['I finished my workout', 'Close', 'Close']) await press(name, 3);
  expect(remindedOn()).toEqual([]);
});

it('who trains once a week is no more reminded of the workout done, though the next one has the same name', async () => {
  await openWithReminder(async () => {
    await ask('PATCH /api/user/info', { info: { days: 1 } });
    await ask('POST /api/sub/moveweek', {});
  });
  expect(remindedOn()).toEqual(['Jan 05 2027 20:30:00']);
  for (const name of ['I finished my workout', 'Close', 'Close']) await press(name, 3);
  expect(remindedOn()).toEqual([]);
});

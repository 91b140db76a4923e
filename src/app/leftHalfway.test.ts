/*
 * Checks when a workout that was cut off is offered again, and with how many minutes. Most tests
 * begin with leaveHalfway, change something while the app is off, and come back through startLater
 * an hour later. The resume question shows whether the workout is kept, and the clock in the
 * player shows whether it goes on at 25 minutes or starts at 0.
 */
import type { ProfileAnswer } from '../api/records';
import {
  ask,
  beElsewhere,
  isThere,
  killApp,
  newPhone,
  openPage,
  press,
  pressBackKey,
  service,
  startApp,
  texts,
  wait,
} from './testing';

afterAll(killApp);

const HOUR = 3_600_000;
const RESUME = 'Yes, keep going';

async function openDay(): Promise<void> {
  await press("Let's train");
  await press(/^Up next/);
  await press('Start workout', 6);
}

/** The phone dies 25 minutes after the start of a workout. */
async function leaveHalfway(): Promise<void> {
  newPhone(new Date(2027, 0, 5, 21));
  await ask('PATCH /api/user/info', { info: { place: 'gym' } });
  await startApp();
  await openDay();
  await wait(25 * 60);
  killApp();
}

/**
 * Moves the clock while the app is off. The hour must not count as training time.
 */
async function startLater(): Promise<void> {
  killApp();
  jest.setSystemTime(Date.now() + HOUR);
  await startApp();
}

/**
 * Takes the first text such as 25:07 and gives 25. Without one the result is NaN, which equals no
 * expected number.
 */
const minutes = () =>
  Number(
    texts()
      .find((text) => /^\d\d:\d\d$/.test(text))
      ?.slice(0, 2),
  );

test('a workout that its user puts off is asked about at the next start, and keeps its minutes', async () => {
  await leaveHalfway();
  // The note has to wait until the question about the workout is out of the way.
  await ask('POST /control/flashes', { notification: [{ id: 9, title: 'A note from your coach' }] });
  await startLater();
  const hasNotice = () => texts().includes('A note from your coach');
  expect([isThere(RESUME), hasNotice()]).toEqual([true, false]);
  await pressBackKey();
  await wait(1);
  expect([isThere(RESUME), hasNotice()]).toEqual([false, true]);
  // At midnight the home is created anew.
  await beElsewhere((4 * HOUR) / 1000);
  // By now it is 2:25 at night: 21:00, 25 minutes, the hour away and 4 hours more. The question,
  // once put off, must not return with the new home.
  expect([isThere("Let's train"), isThere(RESUME)]).toEqual([true, false]);
  await startLater();
  await press(RESUME, 6);
  expect(minutes()).toBe(25);
});

// The second visit makes sure that coming back to the same day doesn't count as a start either.
test('a workout whose user turns back before its first exercise is none to resume', async () => {
  newPhone(new Date(2027, 0, 5, 21));
  await ask('PATCH /api/user/info', { info: { place: 'home' } });
  await startApp();
  for (let visit = 0; visit < 2; visit++) {
    await openDay();
    expect(isThere('Start the workout')).toBe(true);
    await pressBackKey();
    await openPage('Landing');
  }
  await startLater();
  expect(isThere(RESUME)).toBe(false);
});

test('a workout ends with its program, also if the phone only hears of the new one after its start', async () => {
  await leaveHalfway();
  // Changes the program at the service while the app is off, so the phone starts with the old one.
  await ask('POST /api/sub/match_and_change', { info: { place: 'gym' } });
  await startLater();
  expect(isThere(RESUME)).toBe(false);
  await openDay();
  expect(minutes()).toBe(0);
});

test('a workout ends with the last program, and holds back nothing else', async () => {
  await leaveHalfway();
  // A real profile with its programs taken out, served in place of the true answer.
  const answer = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
  answer.data.Profile.subs = [];
  service.fault({ path: '/api/get_profile', body: answer });
  await ask('POST /control/flashes', { popup: [{ id: 9, header: 'A note from your coach' }] });
  await startLater();
  expect([isThere(RESUME), texts().includes('A note from your coach')]).toEqual([false, true]);
});

test('a workout ends when its day is done on another phone, but not when that was done before it began', async () => {
  await leaveHalfway();
  // Reports the day as another phone would, without this one knowing.
  await ask('POST /api/sub/follow', { day: 4, week: 3, type: 1 });
  await startLater();
  expect(isThere(RESUME)).toBe(false);
  const openAgain = async () => {
    for (const name of ['Workouts', /Chest and arms/]) await press(name);
    await press('Do it again', 6);
  };
  // This workout began after the day was done, so it starts at 0 and its own 10 minutes have to be
  // kept.
  await openAgain();
  expect(minutes()).toBe(0);
  await wait(10 * 60);
  await startLater();
  await press(RESUME, 6);
  expect(minutes()).toBe(10);
});

// Each road is pressed in order, after More, and leads into another workout and mostly out of it
// again.
test.each<[string, (string | RegExp)[]]>([
  ['a quick workout', [/ Legs$/, /^Fast 10/, 'Start workout', 'Leave the workout', 'I finished my workout']],
  [
    'a quick workout put off',
    [/ Legs$/, /^Fast 10/, 'Start workout', 'Leave the workout', 'Close and train later'],
  ],
  [
    'a day of a challenge',
    [/ Plank /, 'Start the challenge', 'Start workout', 'Leave the workout', 'I finished my workout'],
  ],
])('%s in between drops no workout of the program', async (_, road) => {
  await leaveHalfway();
  await startLater();
  await pressBackKey();
  for (const name of ['More', ...road]) await press(name, 6);
  await startLater();
  await press(RESUME, 6);
  expect(minutes()).toBe(25);
});

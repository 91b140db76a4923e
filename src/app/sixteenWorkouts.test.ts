import type { ProfileAnswer } from '../api/records';
import {
  ask,
  isThere,
  killApp,
  names,
  newPhone,
  openPage,
  phone,
  press,
  setLine,
  startApp,
  texts,
  wait,
} from './testing';

type Step = () => Promise<unknown>;

const inTurn =
  (...steps: Step[]): Step =>
  async () => {
    for (const step of steps) await step();
  };
const tap = (...wanted: (string | RegExp)[]) => inTurn(...wanted.map((name) => () => press(name)));

const HOUR = 3_600_000;
const EVENING = new Date(2027, 0, 5, 18);
const BEFORE_MIDNIGHT = new Date(2027, 0, 5, 23, 50);

/** A member opens the app. Her program stands on a day with a workout, or on the rest day before one. */
const open =
  (place: string, now = EVENING, isRestDay = false) =>
  async () => {
    newPhone(new Date(now.getTime() - 24 * HOUR));
    await ask('PATCH /api/user/info', { info: { place } });
    if (isRestDay) {
      await ask('POST /api/sub/moveweek', {});
      for (const day of [1, 2]) await ask('POST /api/sub/follow', { day, week: 4, type: 1 });
    }
    jest.setSystemTime(now);
    await startApp();
  };

/** Starts the workout: at home in the player, otherwise in the list, after a countdown. */
async function start(): Promise<void> {
  await press('Start workout', 6);
  if (isThere('Start the workout')) await press('Start the workout');
}
const startDay = inTurn(tap(/^(Let's train|Show me)$/, /^Up next/), start);
const gym = inTurn(open('gym'), startDay);
const home = inTurn(open('home'), startDay);
const gymOnRestDay = inTurn(open('gym', EVENING, true), startDay);
const homeOnRestDay = inTurn(open('home', EVENING, true), startDay);
const gymAtNight = inTurn(open('gym', BEFORE_MIDNIGHT), startDay);
const quick = inTurn(open('gym'), tap('More', / Legs$/, /^Fast 10/), start);
const challenge = inTurn(open('gym'), tap('More', / Plank /, 'Start the challenge'), start);

/** Trains. Meanwhile the running workout is saved, but not the large entry with the profile. */
const train = (minutes: number) => async () => {
  await wait(2);
  const root = phone.stored.get('root') ?? '';
  phone.stored.delete('root');
  await wait(minutes * 60 - 2);
  expect(phone.stored.has('root')).toBe(false);
  phone.stored.set('root', root);
};

const ONWARDS = ['Start the cool-down', /Tap the screen to start$/, 'Next exercise'];
const isInPlayer = () => ONWARDS.some(isThere);
const goOn = () => press(ONWARDS.find(isThere) ?? 'Next exercise');
const isExercise = () => names().some((name) => name.startsWith('Log your sets'));

/** Goes on in the player until the exercise with this number has begun. There are rests in between. */
const play = (exercise: number) => async () => {
  if (!isInPlayer()) await press(/^Jumping jacks/);
  for (let count = 1; count < exercise; ) {
    await goOn();
    if (isExercise()) count += 1;
  }
};

let celebration: string | undefined;
async function celebrate(): Promise<void> {
  await wait(1);
  const shown = texts();
  const title = shown.findIndex((text) => text.startsWith('Well done, Sara'));
  const [points, ...figures] = shown.slice(title + 2);
  expect(points).toMatch(/^You earned 12 points /);
  celebration = figures.slice(0, 2).join(', ');
}

const finish = async () => {
  if (isInPlayer()) await press('Back');
  await tap('Leave the workout', 'I finished my workout')();
};
const tell = inTurn(tap('Just right', 'Continue'), celebrate);
const end = inTurn(finish, tell, tap('Close'));
/** For workouts that end without questions. */
const endAtOnce = inTurn(finish, celebrate, tap('Close'));
const playUntil = (button: string) => async () => {
  while (!isThere(button)) await goOn();
  await inTurn(tap(button, 'Save and continue'), tell, tap('Close'))();
};

/** The phone ends the app, and the user opens it again an hour later. */
const die = async () => {
  killApp();
  jest.setSystemTime(Date.now() + HOUR);
  await startApp();
};
const resume = tap('Yes, keep going');
const loseLine = () => setLine(false);

/*
 * In the gym the day has 25 exercises: 2 x 3 to warm up, 6 x 3 sets, and an open-ended round. The celebration counts all
 * three exercises of that round and those of the cool-down, too: 30. At home there are 26 and 31: 16 sets and 3 planks.
 * The whole workout burns 15 % of the 1580 kcal that she needs in a day at rest, and 10 exercises burn their share of
 * that. When the phone ends the app, up to five seconds are lost.
 */
const DAY = '#, 30 exercises';
const AT_HOME = '#, 31 exercises';
// biome-ignore format: a line for each workout
const WORKOUTS: [workout: string, road: Step[], minutes: number, exercises: number, kcal: number, celebrated: string | undefined][] = [
  ['gym, list',                    [gym, train(42), end],                                    42, 25, 237, DAY],
  ['gym, player',                  [gym, play(10), train(30), end],                          30, 10,  95, DAY],
  ['gym, player to its end',       [gym, play(10), train(50), playUntil('Finish workout')],  50, 25, 237, DAY],
  ['home, list',                   [home, tap('Back'), train(28), end],                      28, 26, 237, AT_HOME],
  ['home, player, no cool-down',   [home, play(10), train(33), playUntil("I'm done for today")], 33, 26, 237, AT_HOME],
  ['rest day, gym, list',          [gymOnRestDay, train(42), end],                           42, 25, 237, DAY],
  ['rest day, home, player',       [homeOnRestDay, play(10), train(30), end],                30, 10,  93, AT_HOME],
  ['list, app dies in between',    [gym, train(20.2), die, resume, train(10), end],          30, 25, 237, DAY],
  ['player, app dies in between',  [home, play(10), train(20), die, resume, train(10), end], 30, 10,  93, AT_HOME],
  ['app dies on the last question', [gym, train(25), finish, die],                           25, 25, 237, undefined],
  ['list, no line at the end',     [gym, train(42), loseLine, end],                          42, 25, 237, DAY],
  ['player, no line, app dies',    [home, play(10), train(20), loseLine, finish, tell, die], 20, 10,  93, AT_HOME],
  ['ten minutes for the question', [gym, train(25), finish, train(10), tell, tap('Close')],  25, 25, 237, DAY],
  ['past midnight',                [gymAtNight, train(20), end],                             20, 25, 237, DAY],
  // These aren't part of the program and only bring points.
  ['a quick workout',              [quick, train(12), endAtOnce],                            12,  0,   0, '#, 9 exercises'],
  ['a day of a challenge',         [challenge, train(12), endAtOnce],                        12,  0,   0, 'Day 1 of 30, #'],
];

/** The texts that follow the last one that equals `text`. */
function after(text: string, count = 1): string {
  const shown = texts().filter((one) => one.trim());
  const place = shown.lastIndexOf(text) + 1;
  return shown.slice(place, place + count).join(' ');
}

async function readPhone() {
  // Closes the question whether she likes the app.
  if (isThere('Close')) await press('Close');
  const card = after("Today's workout", 2);
  await openPage('WorkoutExpanded');
  const progress = ['Duration', 'Exercises', 'Calories'].map((name) => Number(after(name)));
  await openPage('Profile');
  return { home: card, progress, profile: after('Level Three') };
}

async function readService() {
  const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
  const { subs = [], gameinfo } = data.Profile;
  const metrics = ['workout_time', 'workout_count', 'calories_workout', 'workout_days'];
  const values = await ask<object>('POST /metric/getCurrentMetricsValues', { metrics });
  const trained = subs[0].user_info?.workout_time?.find(({ d, w }) => d === 4 && w >= 3);
  return {
    metrics: Object.values(values).map(({ value }) => value),
    // The time that is stored with the day, in seconds at the service.
    closed: trained && Math.floor(trained.time / 60),
    points: gameinfo?.points,
  };
}

it.each(WORKOUTS)('%s', async (_, road, minutes, exercises, kcal, celebrated) => {
  celebration = undefined;
  await inTurn(...road)();
  const isOfProgram = exercises > 0;
  const phone = {
    home: `Chest and arms ${isOfProgram ? 'Done' : "Let's train"}`,
    progress: isOfProgram ? [minutes, exercises, kcal] : [0, 0, 0],
    // 120 from before, and 12 for the workout.
    profile: 'You have 132 points',
  };
  expect([celebration, await readPhone()]).toEqual([celebrated?.replace('#', `${minutes} min`), phone]);
  await setLine(true);
  // Points are reported with a delay: a load of the program may show that the service already has them.
  await wait(15);
  expect(await readService()).toEqual({
    metrics: isOfProgram ? [minutes, exercises, kcal, 1] : [0, 0, 0, 0],
    closed: isOfProgram ? minutes : undefined,
    points: 132,
  });
});

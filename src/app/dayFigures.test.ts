import {
  ask,
  beElsewhere,
  isThere,
  killApp,
  names,
  newPhone,
  openPage,
  press,
  setLine,
  startApp,
  texts,
  wait,
} from './testing';

/** What the phone's health store returns for today. */
const walked = { steps: 0, metres: 0 };
jest.doMock('../platform/healthConnect', () => ({
  healthConnect: {
    isAvailable: async () => true,
    hasAccess: async () => true,
    steps: async () => [{ source: 'gms:estimated_steps', steps: [{ value: walked.steps }] }],
    distance: async () => [{ distance: walked.metres }],
  },
}));

interface Day {
  /** In millilitres. */
  water: number;
  steps: number;
  kcal: number;
  minutes: number;
  exercises: number;
}

const numberIn = (text = '') => Number(text.replace(',', ''));

/** The first number after the last text that equals `text`. */
function after(text: string): number {
  const shown = texts();
  const next = shown.slice(shown.lastIndexOf(text) + 1);
  return numberIn(next.find((one) => one.trim() && Number.isFinite(numberIn(one))));
}
const on = async (page: string, ...labels: string[]) => {
  await openPage(page);
  return labels.map(after);
};
/** The number in the name of the first button that matches. */
const figureOn = (name: RegExp) =>
  numberIn(
    names()
      .find((one) => name.test(one))
      ?.match(/[\d.,]+/)?.[0],
  );

/** The day's figures, as each page shows them. */
async function readPhone(): Promise<Record<string, Partial<Day>>> {
  await openPage('Landing');
  if (!isThere(/\d +Steps$/)) await press(/^(The first step|You|Great|Every|Well)/);
  const home = {
    water: after("Today's water"),
    steps: figureOn(/\d +Steps$/),
    kcal: figureOn(/\d +Nutrition$/),
    exercises: figureOn(/\d +Workouts$/),
  };
  await openPage('GoalTrackingPerUserSub');
  const progress = {
    water: figureOn(/^Water/) * 1000,
    steps: figureOn(/^Steps/),
    kcal: figureOn(/^Nutrition/),
  };
  const [litres] = await on('WaterExpanded', 'Today');
  const [steps] = await on('StepsExpanded', 'Today');
  const [kcal] = await on('NutrationExpanded', 'Today');
  const [minutes, exercises] = await on('WorkoutExpanded', 'Duration', 'Exercises');
  const pages = { water: litres * 1000, steps, kcal, minutes, exercises };
  const [eaten] = await on('Nutrations', 'Calories');
  return { home, progress, pages, meals: { kcal: eaten } };
}

async function readService(): Promise<Day> {
  const day = await ask<Record<string, { value: number }>>('GET /metric/progress/overview');
  return {
    water: day.consumedWater.value * 1000,
    steps: day.stepsValue.value,
    kcal: day.caloriesIntake.value,
    minutes: day.workoutsTime.value,
    exercises: day.workoutsCount.value,
  };
}

async function startFirst(): Promise<void> {
  await startApp();
  await openPage('GoalTrackingPerUserSub');
  await press('Turn on now');
}

/** Reports values from another phone of the same user. */
const elsewhere = (values: Record<string, number>) =>
  ask('POST /metric/metric', {
    metric: Object.keys(values),
    value: Object.values(values),
    timestamp: new Date().toISOString(),
  });
async function restart(): Promise<void> {
  killApp();
  await startApp();
}
async function drink(): Promise<void> {
  await openPage('Landing');
  await press('Log water');
  await press('Add');
  // Leaves the popup.
  await press('Water settings');
}

beforeAll(async () => {
  newPhone(new Date(2026, 3, 5, 9));
  const goal_tracking_prefs = { started_nutration: true, goals: { steps: 1000 }, minimizedScreens: [] };
  await ask('PATCH /api/user/info', { info: { nut_tour_done: true, goal_tracking_prefs } });
  Object.assign(walked, { steps: 4321, metres: 3030 });
});
afterAll(killApp);

const TRAINED = { workout_time: 30, workout_count: 10, calories_workout: 77 };
// biome-ignore format: a line for each moment of the day
const DAY: [moment: string, what: () => Promise<unknown>, shown: Day, isWaiting?: boolean][] = [
  ['another phone has logged all morning, and this one starts',
    async () => { await elsewhere({ water_liters: 0.75, calories_nut: 380, ...TRAINED }); await startFirst(); },
    { water: 750, steps: 4321, kcal: 380, minutes: 30, exercises: 10 }],
  ['she drinks here', drink,
    { water: 1000, steps: 4321, kcal: 380, minutes: 30, exercises: 10 }],
  ['she walks a little, too little for a report',
    async () => { walked.steps += 9; await wait(40); },
    { water: 1000, steps: 4330, kcal: 380, minutes: 30, exercises: 10 }, true],
  ['she drinks without a line, and the app ends',
    async () => { await setLine(false); await drink(); await restart(); },
    { water: 1250, steps: 4330, kcal: 380, minutes: 30, exercises: 10 }, true],
  ['the line is back, and the other phone has eaten meanwhile',
    async () => { await elsewhere({ calories_nut: 200 }); walked.steps += 100; await setLine(true); await wait(40); },
    { water: 1250, steps: 4430, kcal: 580, minutes: 30, exercises: 10 }],
  ['the other phone has drunk while this one lay aside for two minutes',
    async () => { await elsewhere({ water_liters: 0.5 }); await beElsewhere(120); },
    { water: 1750, steps: 4430, kcal: 580, minutes: 30, exercises: 10 }],
  ['the other phone takes a glass back, and this one starts',
    async () => { await elsewhere({ water_liters: -0.25 }); await restart(); },
    { water: 1500, steps: 4430, kcal: 580, minutes: 30, exercises: 10 }],
  ['the other phone has come along on a long walk, and this one starts, then follows a few steps',
    async () => { await elsewhere({ step_count: 9000, step_distance: 6.3 }); await restart(); walked.steps += 30; await wait(40); },
    { water: 1500, steps: 9000, kcal: 580, minutes: 30, exercises: 10 }],
];

it.each(DAY)('%s', async (_, what, shown, isWaiting = false) => {
  await what();
  const pages = await readPhone();
  for (const [page, figures] of Object.entries(pages))
    expect({ page, ...shown, ...figures }).toEqual({ page, ...shown });
  const known = await readService();
  if (isWaiting) expect(known).not.toEqual(shown);
  else expect(known).toEqual(shown);
});

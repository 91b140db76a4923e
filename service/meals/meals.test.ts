/*
 * Tests the meal routes through the service as an app would use them: answers go in, and plans,
 * lists, samples and doses come out. The clock is set to a Saturday, on which a week of meals
 * begins, and some tests move it to see one plan give way to the next. Most of the tests start
 * with begin(), which gives them a service of their own, so that answers and swaps do not leak
 * from one to another.
 */
import type { MealSection, NutritionPlan, NutritionQuestion, UserInfo } from '../../src/api/records';
import { drawPicture } from '../content/pictures';
import { withPhotos } from '../content/raster';
import { createService } from '../index';
import { asUser, setTime } from '../testing';
import { RECIPES } from './recipes';

/**
 * Months count from 0, so these are 4, 10 and 11 April 2026, at nine in the morning local time.
 */
const [SATURDAY, FRIDAY, NEXT_SATURDAY] = [4, 10, 11].map((day) => new Date(2026, 3, day, 9));

beforeEach(() => setTime(SATURDAY));
// Without this the set clock would outlast the test.
afterEach(() => jest.useRealTimers());

const begin = () => {
  const ask = asUser(createService(), 'member');
  return {
    ask,
    answer: (info: UserInfo) => ask('PATCH /api/user/info', { info }),
    plan: (): Promise<NutritionPlan> => ask('GET /api/nut_program'),
    next: (): Promise<NutritionPlan> => ask('GET /api/nut_program_nw'),
  };
};

/** Every food that the questions offer to leave out. */
async function allFoods(ask: ReturnType<typeof asUser>): Promise<string> {
  const questions: NutritionQuestion[] = await ask('GET /api/elementv2/nutScript');
  // The choices of this one question are the foods. Their values joined with a bar are what the
  // app sends as an answer.
  const foods = questions.find(({ target_prop }) => target_prop === 'meals_filter_pref')?.choices ?? [];
  return foods.map(({ value }) => value).join('|');
}

/**
 * Parts of a regular expression, matched against the English text of a plan.
 */
const MEAT = 'chicken|fish|tuna|meat';
const FROM_ANIMALS = `${MEAT}|eggs?|milk|yogurt|cheese`;
/**
 * The ids by which a plan marks its sections. Notes close each day and hold no dish.
 */
const [BREAKFAST, SNACK, LUNCH, DINNER, NOTES] = [34, 55, 51, 53, 4652];

type Id = string | number;
/**
 * A section wraps its meal in two lists, and the first entry of the inner one is the dish, with
 * its alternatives in `replaces`.
 */
const dishOf = ({ items }: MealSection) => items?.[0].items?.[0].element?.id;
const alternativesOf = ({ items }: MealSection) => items?.[0].items?.[0].replaces?.length;

// Each row gives a title, a diet, the number of meals, whether all foods are left out, the words
// that must not occur, and the sections expected each day. Five meals bring a second snack, and
// Ramadan has no breakfast.
it.each([
  ['a vegetarian', 'vegetarian', '4', false, MEAT, [BREAKFAST, SNACK, LUNCH, DINNER]],
  ['a vegan', 'vegan', '5', false, FROM_ANIMALS, [BREAKFAST, SNACK, LUNCH, SNACK, DINNER]],
  ['a vegan who leaves much out', 'vegan', '3', true, FROM_ANIMALS, [BREAKFAST, LUNCH, DINNER]],
  ['whoever leaves all out', 'all', 'ramadan', true, FROM_ANIMALS, [LUNCH, SNACK, DINNER]],
])('%s gets nothing else all week, nor in its place, nor next week', async (...row) => {
  const [, meals_style_pref, meals_count_pref, isPicky, wrong, meals] = row;
  const { ask, answer, plan, next } = begin();
  const meals_filter_pref = isPicky ? await allFoods(ask) : '';
  await answer({ meals_style_pref, meals_count_pref, meals_filter_pref });
  // Leaving out all foods bans more words than the diet does.
  const forbidden = isPicky ? `${wrong}|nuts|oats|bananas?|eggplant|falafel|fava` : wrong;
  // The rest of the plan, shopping lists included, is searched too, since a forbidden food could
  // turn up there alone.
  for (const { schedule = [], ...lists } of [await plan(), await next()]) {
    // The word boundaries matter: without them "egg" would be found in "eggplant", which a vegan
    // may eat.
    expect(JSON.stringify([schedule, lists])).not.toMatch(new RegExp(`\\b(${forbidden})\\b`, 'i'));
    expect(schedule).toHaveLength(7);
    for (const { sections = [] } of schedule) {
      expect(sections.map(({ element }) => element.id)).toEqual([...meals, NOTES]);
      // The last section is left out because the notes have no alternatives.
      for (const meal of sections.slice(0, -1)) expect(alternativesOf(meal)).toBeGreaterThan(0);
    }
  }
  const samples = await ask('GET /api/elementv2/nutSample');
  expect(JSON.stringify(samples)).not.toMatch(new RegExp(`\\b(${forbidden})\\b`, 'i'));
});

// Follows one user through two changes of mind. The first shows in the coming week, and the second
// reaches the current week only after a clear.
it('answers for next week leave the meals of this one, others change them', async () => {
  const { ask, answer, plan, next } = begin();
  // Asked for before the answer, so that there is a plan which the answer could wrongly change.
  const before = await plan();
  await answer({ meals_style_pref: 'vegan' });
  await ask('GET /api/nut_program_refresh');
  expect(await plan()).toEqual(before);
  const planned = await next();
  expect(planned.schedule).not.toEqual(before.schedule);
  // The announced week begins, and its plan has to be the one that was announced.
  jest.setSystemTime(NEXT_SATURDAY);
  expect(await plan()).toEqual(planned);

  await answer({ meals_style_pref: 'all' });
  await ask('GET /api/nut_program_refresh');
  expect(await plan()).toEqual(planned);
  await ask('GET /api/nut_program_clear');
  // The user eats everything again, so chicken shows that the clear took effect.
  expect(JSON.stringify(await plan())).toContain('Chicken');
});

it('dishes change places in a swap, so that a few swaps can be undone', async () => {
  const { ask, answer, plan } = begin();
  // Five meals a day give two snacks, which lets one day show both sides of a swap.
  await answer({ meals_count_pref: '5', meals_style_pref: 'all' });
  await ask('GET /api/nut_program_clear');
  const swap = (from?: Id, to?: Id) => ask('PUT /api/sub/replace_element', { from, to });
  const before = await plan();
  const snacksOf = ({ schedule }: NutritionPlan) =>
    schedule![0].sections!.filter(({ element }) => element.id === SNACK).map(dishOf);
  const [first, second] = snacksOf(before);
  // Were both snacks the same, they could never be told apart again.
  await swap(first, second);
  expect(snacksOf(await plan())).toEqual([second, first]);
  await swap(second, first);
  expect(await plan()).toEqual(before);

  const lunchesOf = ({ schedule = [] }: NutritionPlan) =>
    schedule.map(({ sections = [] }) => dishOf(sections.find(({ element }) => element.id === LUNCH)!));
  // With lunches A, B, C on the first three days, the swaps lead to B, A, C, then C, A, B, then A,
  // C, B. The first day has its dish back and no dish is lost or doubled.
  const [lunch, other, third] = lunchesOf(before);
  for (const [from, to] of [
    [lunch, other],
    [other, third],
    [third, lunch],
  ])
    await swap(from, to);
  const after = lunchesOf(await plan());
  expect(after[0]).toBe(lunch);
  // Sorted, because the order may differ but the dishes and how often they occur may not.
  expect([...after].sort()).toEqual([...lunchesOf(before)].sort());
});

// The expiry date is the Saturday on which the next week starts, so Friday still belongs to the
// old plan.
it('a plan ends with its week, and the announced one follows', async () => {
  const { plan, next } = begin();
  expect((await plan()).expire_date).toBe('2026-04-11');
  jest.setSystemTime(FRIDAY);
  expect((await plan()).expire_date).toBe('2026-04-11');
  const announced = await next();
  expect(announced.expire_date).toBe('2026-04-18');
  jest.setSystemTime(NEXT_SATURDAY);
  expect(await plan()).toEqual(announced);
});

it('a slice of bread is a whole loaf of 80 to 100 g, in the plan as on the list', async () => {
  const { schedule = [], cart }: NutritionPlan = await asUser(
    createService(),
    'lite',
  )('GET /api/nut_program');
  const slices = schedule
    .flatMap(({ sections = [] }) => sections)
    .flatMap(({ items }) => items?.[0].items?.[0].element?.recipe?.ing ?? [])
    .filter(({ gran }) => gran === 'slice');
  // The fields can hold text as well as numbers, hence the conversion.
  const sum = (field: 'amount' | 'weight') => slices.reduce((total, one) => total + Number(one[field]), 0);
  // Total weight by total amount gives the weight of one slice, however the loaves are split over
  // the meals.
  expect(sum('weight') / sum('amount')).toBeGreaterThanOrEqual(80);
  expect(sum('weight') / sum('amount')).toBeLessThanOrEqual(100);
  const bread = Object.values(cart ?? {})
    .flat()
    .find((item) => item?.name === slices[0].element);
  // Nobody can buy part of a loaf, so 4.5 slices in the plan would be 5 on the list.
  expect(bread).toMatchObject({ amount: Math.ceil(sum('amount')), unit: 'whole' });
});

it('a substitute gives the energy of what it replaces, and can be measured; the shop sells it raw', async () => {
  const { ask, answer, plan } = begin();
  await answer({ meals_style_pref: 'all', meals_filter_pref: '' });
  await ask('GET /api/nut_program_clear');
  const { schedule = [], shopping_list }: NutritionPlan = await plan();
  // The lines of every dish of the week that contain cooked rice.
  const lines = schedule
    .flatMap(({ sections = [] }) => sections)
    .flatMap(({ items }) => items?.[0].items?.[0].element?.recipe?.ing ?? [])
    .filter(({ element }) => element === 'Rice (cooked)');
  expect(lines.length).toBeGreaterThan(0);
  for (const { weight = 0, replaces } of lines) {
    const [pasta] = replaces?.replaces ?? [];
    expect(pasta).toMatchObject({ name: 'Whole pasta (cooked)', unit: 'gm' });
    // A cup of rice weighs 160 g and has 200 kcal, as 130 g of pasta have.
    expect(Math.abs(pasta.quantity! - (weight / 160) * 130)).toBeLessThan(10);
    // Kitchen scales need round figures. Half a cup of rice matches 65 g of pasta, so 60 or 70 g
    // are fine, and the tolerance above leaves room for that.
    expect(pasta.quantity! % 10).toBe(0);
  }
  const cooked = lines.reduce((sum, { weight = 0 }) => sum + weight, 0);
  const rice = shopping_list?.[1].grains?.find(({ name }) => name === 'Rice');
  // Rice weighs about 2.8 times as much once cooked: 1120 g in the plan need 400 g from the shop,
  // which lies between 1120 / 3 = 373 and 1120 / 2.5 = 448.
  expect(rice?.totalWeight).toBeGreaterThan(cooked / 3);
  expect(rice?.totalWeight).toBeLessThan(cooked / 2.5);
});

// Compares the doses of the same user before and after the answer, so that the diet is what makes
// the difference.
it('vegans are told to take vitamin B12, and nothing that comes from animals', async () => {
  const { ask, answer } = begin();
  const doses = async () => JSON.stringify(await ask('GET /api/suppl_program'));
  expect(await doses()).toMatch(/Omega 3.*Whey/);
  expect(await doses()).not.toContain('B12');
  await answer({ meals_style_pref: 'vegan' });
  expect(await doses()).toContain('B12');
  expect(await doses()).not.toMatch(/Omega 3|Whey/);
});

it('has a picture of every dish', async () => {
  // An embedded PNG in the result shows that the dish has a photo.
  for (const { id } of RECIPES)
    expect(await withPhotos(String(drawPicture(`m/${id}`)))).toContain('data:image/png');
});

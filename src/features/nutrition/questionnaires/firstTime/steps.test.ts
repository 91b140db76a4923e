/*
 * Checks the rules by which the questionnaire moves on, without any screen or store. `start`
 * builds a `Progress`, `answer` runs values through `choose`, and `goOn` leads to the next
 * question. As each step returns a new `Progress`, the tests chain them and look at the questions
 * left, the one in sight and the answers collected. The last group checks what `answersToSave`
 * adds at the end.
 */
import { fieldOf, type NutritionChoice, type NutritionQuestion } from '../../../../api/records';
import { answersToSave, begin, canGoOn, choose, goOn, type Progress, shareDone, shownFoods } from './steps';

/**
 * The field follows from the id, so question 3 is answered in `p3`, the field that the rules below
 * refer to.
 */
const ask = (q_id: number, rules: Partial<NutritionQuestion> = {}): NutritionQuestion => ({
  q_id,
  target_prop: `p${q_id}`,
  choices: [{ value: 'x' }],
  ...rules,
});
const choice = (value: string | number): NutritionChoice => ({ value, title: `t${value}` });
/**
 * `choose` doesn't check whether a value is offered, so tests can answer 'all' or 'vegan' although
 * `ask` offers only 'x'.
 */
const answer = (progress: Progress, ...values: (string | number)[]) =>
  values.reduce((now, value) => choose(now, choice(value)), progress);
const ids = ({ questions }: Progress) => questions.map(({ q_id }) => q_id);
const seen = ({ questions, at }: Progress) => questions[at].q_id;
const start = (questions: NutritionQuestion[], saved = {}, program: 'fixed' | 'diverse' = 'diverse') =>
  begin(program, questions, saved);

const FOODS = {
  choices_type: 'bubbles_exclude',
  choices: ['milk', 'egg', 'ing_oats', 'ing_light_cheese', 'ing_cooked_cheese'].map(choice),
};
/**
 * Fits a question as well as a single choice, and takes effect once `p3` is 'vegan'.
 */
const NOT_VEGAN = { exclude_prop: 'p3', exclude_prop_val: ['vegan'] };

describe('the next question', () => {
  // The last two columns are the ids left and the id in sight. When 'vegan' answers 3 in [3, 4,
  // 5], question 4 is dropped and 5 moves to index 1. It is shown even if it is ruled out too,
  // because exclusion is tested only for the question that directly followed. When 'ramadan'
  // answers 1 in [1, 3, 6, 7], ids 1 and 6 go; the current question is among them, so 3 is found
  // at index 0.
  it.each<[string, NutritionQuestion[], object, string | number, number[], number]>([
    ['is the next one', [ask(3), ask(4)], {}, 'all', [3, 4], 4],
    ['is not one that an answer rules out', [ask(3), ask(4, NOT_VEGAN), ask(5)], {}, 'vegan', [3, 5], 5],
    [
      'may be the second of two ruled out',
      [ask(3), ask(4, NOT_VEGAN), ask(5, NOT_VEGAN)],
      {},
      'vegan',
      [3, 5],
      5,
    ],
    [
      'needs every listed answer, also saved ones, as numbers or texts',
      [
        ask(3),
        ask(4, { include_prop_dict: { p3: ['all'], p9: [2] } }),
        ask(5, { include_prop_dict: { p3: ['all'], p9: ['other'] } }),
      ],
      { p9: '2' },
      'all',
      [3, 4, 5],
      4,
    ],
    [
      'moves up when fasting removes the one in sight',
      [ask(1), ask(3), ask(6), ask(7)],
      {},
      'ramadan',
      [3, 7],
      3,
    ],
    [
      'is the tested one where fasting removes an earlier one',
      [ask(1), ask(3, { exclude_prop: 'p1', exclude_prop_val: ['ramadan'] }), ask(7)],
      {},
      'ramadan',
      [7],
      7,
    ],
  ])('%s', (_, questions, saved, value, left, next) => {
    const progress = goOn(answer(start(questions, saved), value));
    expect([ids(progress), seen(progress)]).toEqual([left, next]);
    expect(canGoOn(progress)).toBe(false);
  });

  it('is missing where all others are ruled out, until the answer changes', () => {
    const asked = goOn(answer(start([ask(3), ask(4, NOT_VEGAN)]), 'vegan'));
    // Completing leaves the list as it was, with question 4 still in it. That is how 'all' can
    // bring it back: `choose` clears `isComplete` because index 0 isn't the last of two, and
    // `goOn` then tests question 4 again.
    expect([seen(asked), asked.isComplete, shareDone(asked)]).toEqual([3, true, 100]);
    expect(seen(goOn(answer(asked, 'all')))).toBe(4);
    expect(answer(asked, 'all').isComplete).toBe(false);
  });

  it('after fasting was answered later, takes nothing away', () => {
    // Fasting removes questions 1 and 6 only as the answer to the first question; here it answers
    // the second.
    const second = goOn(answer(start([ask(3), ask(1), ask(6)]), 'all'));
    expect(ids(goOn(answer(second, 'ramadan')))).toEqual([3, 1, 6]);
  });
});

it.each([undefined, null, []])('a question with the choices %j is no dead end', (choices) => {
  const rules = { choices, include_prop_dict: null } as unknown as Partial<NutritionQuestion>;
  for (const kind of [{}, FOODS]) {
    // `rules` is spread last, so its choices replace those of `FOODS`. Even a fixed plan, which
    // otherwise needs foods, goes on when there is nothing to choose from.
    const progress = goOn(answer(start([ask(3), ask(4, { ...kind, ...rules }), ask(5)], {}, 'fixed'), 'x'));
    expect([seen(progress), canGoOn(progress), seen(goOn(progress))]).toEqual([4, true, 5]);
  }
});

it('a question that names an answer without its values comes after any', () => {
  const rules = JSON.parse('{ "include_prop_dict": { "p3": null } }');
  expect(seen(goOn(answer(start([ask(3), ask(4, rules), ask(5)]), 'x')))).toBe(4);
});

describe('what the profile says', () => {
  const PICTURES = { choices_type: 'images' };
  // After the question come the profile's value for `p4`, the choices shown as picked, and the
  // value in the answers after going on. The text '4' finds the number 4 but is sent as '4',
  // because an untouched answer is copied from the profile.
  it.each<[string, NutritionQuestion, unknown, unknown[], unknown]>([
    ['one answer', ask(4, { choices: [choice(3), choice(4)] }), '4', [4], '4'],
    ['foods', ask(4, FOODS), 'milk|egg', ['milk', 'egg'], 'milk|egg'],
    ['an empty answer', ask(4, { choices: [choice('')] }), '', [], undefined],
    ['an answer that is no longer offered', ask(4), 'y', [], undefined],
    ['dishes', ask(4, PICTURES), 'x', [], undefined],
  ])('%s: is chosen, and counts when it is left so', (_, question, known, chosen, sent) => {
    const progress = goOn(answer(start([ask(3), question, ask(5)], { p4: known }), 'x'));
    const shown = progress.chosen ? [progress.chosen] : shownFoods(progress);
    expect(shown.map(({ value }) => value)).toEqual(chosen);
    expect(fieldOf(goOn(progress).answers, 'p4')).toBe(sent);
  });

  it('goes on being left out when a food is added, and doesn’t count where nobody sees it', () => {
    const foods = { ...FOODS, choices: [{ value: 'milk', ...NOT_VEGAN }, choice('nuts'), choice('egg')] };
    const progress = goOn(answer(start([ask(3), ask(4, foods)], { p4: 'milk|nuts' }), 'vegan'));
    // Milk isn't offered to a vegan but stays in the stored text, so the answer holds three foods
    // while two are shown.
    const more = answer(progress, 'egg');
    expect(fieldOf(more.answers, 'p4')).toBe('milk|nuts|egg');
    expect(shownFoods(more).map(({ value }) => value)).toEqual(['nuts', 'egg']);
  });

  it('can be changed, also as the only question', () => {
    const question = ask(4, { choices: [choice('x'), choice('y')] });
    // A lone question refuses a second answer. A value from the profile isn't in `answers` yet, so
    // this press is the first and counts.
    expect(fieldOf(answer(start([question], { p4: 'x' }), 'y').answers, 'p4')).toBe('y');
  });
});

it('shows how much of the questions is done', () => {
  let progress = start(Array.from({ length: 8 }, (_, i) => ask(i + 10)));
  // Each share is read before the answer: at index 1 of 8 it is 100 * 1 / 8 = 12.5. The closing
  // 100 comes from `isComplete`, as the index stays at 7.
  const shares = progress.questions.map(() => {
    const share = shareDone(progress);
    progress = goOn(answer(progress, 'x'));
    return share;
  });
  expect([...shares, shareDone(progress)]).toEqual([0, 12.5, 25, 37.5, 50, 62.5, 75, 87.5, 100]);
});

it.each([
  [['exotic', 'economic', 'exotic'], 'exotic'],
  [['exotic', 'economic', 'economic'], 'economic'],
  [['exotic', 'exotic', 'economic'], 'exotic'],
])('pictures answered %j make the meals %s', (taps, made) => {
  const pictures = [4, 5, 7].map((id) => ask(id, { choices_type: 'images', target_prop: 'class' }));
  // All pictures write to one field, and the count of 'exotic' presses decides its value: two make
  // it 'exotic' in any order, one leaves it 'economic'.
  const progress = taps.reduce((now, tap) => goOn(answer(now, tap)), start(pictures));
  expect(progress.answers).toEqual({ use_new_nut_system: true, class: made });
});

// A second press takes a food out again, so milk, egg, milk leaves egg. A diverse plan can do
// without foods but not with cheeses alone. A fixed plan also refuses oats alone, and accepts oats
// with a cheese.
it.each<['fixed' | 'diverse', string[], boolean, string | undefined]>([
  ['diverse', [], true, undefined],
  ['diverse', ['milk', 'egg', 'milk'], true, 'egg'],
  ['diverse', ['milk', 'milk'], true, ''],
  ['diverse', ['ing_light_cheese', 'ing_cooked_cheese'], false, 'ing_light_cheese|ing_cooked_cheese'],
  ['fixed', ['ing_oats'], false, 'ing_oats'],
  ['fixed', ['ing_light_cheese', 'ing_cooked_cheese'], false, 'ing_light_cheese|ing_cooked_cheese'],
  ['fixed', ['ing_oats', 'ing_light_cheese'], true, 'ing_oats|ing_light_cheese'],
])('foods of a %s plan, %j, can be sent: %s', (program, taps, can, text) => {
  const progress = answer(start([ask(2, FOODS), ask(3)], {}, program), ...taps);
  expect([canGoOn(progress), fieldOf(progress.answers, 'p2')]).toEqual([can, text]);
});

// A kitchen that is merely saved in the profile doesn't count; the country or a new answer
// decides.
it.each([
  [{ country_code: 'SA' }, {}, 'cuisine_saudi'],
  [{ country_code: 'EG', meals_cuisine_pref: 'cuisine_saudi' }, {}, ''],
  [{ country_code: 'EG' }, { meals_cuisine_pref: 'cuisine_saudi' }, 'cuisine_saudi'],
])('of the profile %j and the answers %j saves the kitchen %j', (saved, answers, kitchen) => {
  // Replaces the answers that `begin` set, so both flags in the result must come from
  // `answersToSave` itself.
  const progress = { ...start([ask(3)], saved), answers };
  expect(answersToSave(progress)).toEqual({
    use_new_nut_system: true,
    answer_nut_system: true,
    meals_cuisine_pref: kitchen,
  });
});

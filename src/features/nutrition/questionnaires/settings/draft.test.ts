/*
 * Checks the draft behind the settings as plain data, without a screen. `open` puts questions and
 * saved answers into the store and makes a draft, and `pick`, `tap` and `pickProgram` each return
 * the next draft from the one given. The questions below depend on each other through their
 * include and exclude rules, so one pick can hide or bring back others. The tests follow what that
 * does to `picked`, `answers` and `isChanged`.
 */
import type { NutritionChoice, NutritionQuestion, UserInfo } from '../../../../api/records';
import { resetStore } from '../../../../store/testing';
import type { MealProgram } from '../../../../widgets/inputs';
import { MANY } from '../rules';
import {
  answersToSave,
  type Draft,
  lacksAnswers,
  openDraft,
  pickChoice,
  pickProgram,
  shownPicks,
  tapFood,
} from './draft';

const choices = (...values: (string | number)[]): NutritionChoice[] => values.map((value) => ({ value }));
const one = (q_id: number, target_prop: string, ...values: (string | number)[]): NutritionQuestion => ({
  q_id,
  target_prop,
  choices: choices(...values),
});
/**
 * Differs from `one` only in `choices_type`, which marks a question that takes several foods.
 */
const foods = (q_id: number, target_prop: string, ...values: string[]): NutritionQuestion => ({
  ...one(q_id, target_prop, ...values),
  choices_type: 'bubbles_exclude',
});

const STYLE = one(3, 'meals_style_pref', 'all', 'vegan');
const FILTER = foods(2, 'meals_filter_pref', 'milk', 'fish', 'nuts', 'oats', 'egg', 'kiwi');
const COUNT = one(1, 'meals_count_pref', 4, 5);
/**
 * Out of sight while the style is 'vegan'.
 */
const CLASS = {
  ...one(4, 'meals_class_pref', 'economic', 'exotic'),
  exclude_prop: 'meals_style_pref',
  exclude_prop_val: ['vegan'],
};
/**
 * Needs both the style 'all' and the class 'economic', so it goes when either changes.
 */
const OPTIONS = {
  ...one(7, 'meals_options_pref', '', 'options_order_friendly'),
  include_prop_dict: { meals_style_pref: ['all'], meals_class_pref: ['economic'] },
};
const CHANGE = one(6, 'meals_change_pref', '0', '3');
const CUISINE = one(8, 'meals_cuisine_pref', '', 'cuisine_saudi');
/**
 * The tests compare ids in this order: 3, 2, 1, 4, 7, 6, 8.
 */
const DIVERSE = [STYLE, FILTER, COUNT, CLASS, OPTIONS, CHANGE, CUISINE];
/**
 * Has two kinds of egg, for the older answer that stood for both, and two cheeses, for a breakfast
 * of cheese alone.
 */
const MORNING = foods(
  11,
  'breakfast_ing',
  'ing_boiled_egg',
  'ing_scrambled_egg',
  'ing_oats',
  'ing_light_cheese',
  'ing_cooked_cheese',
);
const FIXED = [MORNING, foods(12, 'launch_ing', 'a', 'b'), foods(13, 'dinner_ing', 'a', 'b')].map(
  (question) => ({
    ...question,
    system_type: 'fixed',
  }),
);

/**
 * The store is filled first because `openDraft` is given only the saved answers and takes the
 * questions from there. Leaving out `questions` offers both kinds of plan.
 */
function open(saved: UserInfo, questions: NutritionQuestion[] = [...DIVERSE, ...FIXED]): Draft {
  resetStore({ appState: { nutr_questions: questions, user: { info: saved }, selectedLanguage: 3 } });
  return openDraft(saved);
}
/**
 * `rules` is spread last, to add what a choice carries beyond its value, such as
 * `reset_target_prop`.
 */
const pick = (draft: Draft, { target_prop }: NutritionQuestion, value: string, rules = {}) =>
  pickChoice(draft, { choice: '', target_prop, value, ...rules });
/**
 * Each tap works on the draft left by the one before. Tapping a picked food takes it out again.
 */
const tap = (draft: Draft, question: NutritionQuestion, ...values: string[]) =>
  values.reduce((now, value) => tapFood(now, question, { value }), draft);
const ids = ({ questions }: Draft) => questions.map(({ q_id }) => q_id);

/**
 * Mixes answers that are on offer with ones that aren't: 'unknown' and 'none of them' match no
 * choice, and the count is text where the choice is a number.
 */
const ANSWERED: UserInfo = {
  meals_style_pref: 'all',
  meals_filter_pref: 'fish|unknown|milk',
  meals_count_pref: '4',
  meals_class_pref: 'economic',
  meals_options_pref: 'options_order_friendly',
  meals_change_pref: 'none of them',
};

it('opens with what was answered and is still offered', () => {
  const draft = open(ANSWERED);
  // The foods come out in the order of the choices, so 'fish|unknown|milk' becomes 'milk|fish'.
  // '4' becomes the choice's 4, and `meals_change_pref` drops out as nothing matches.
  expect(draft.picked).toEqual({
    meals_style_pref: 'all',
    meals_filter_pref: 'milk|fish',
    meals_count_pref: 4,
    meals_class_pref: 'economic',
    meals_options_pref: 'options_order_friendly',
  });
  // Tidying up saved answers is no change by the user, so saving stays off and only the plan's own
  // fields would be sent.
  expect([draft.isChanged, answersToSave(draft)]).toEqual([
    false,
    { use_new_nut_system: true, weight_target: 'estamina', meal_program_type: 'diverse' },
  ]);
});

it('a touch of what is chosen changes nothing, and clears nothing', () => {
  const draft = open(ANSWERED);
  // `toBe` asks for the very same object: picking the present value must skip even the reset that
  // the choice carries.
  expect(pick(draft, STYLE, 'all', { reset_target_prop: 'meals_filter_pref' })).toBe(draft);
  expect(pick(draft, COUNT, '4')).toBe(draft);
});

it('asks for a diverse plan where the fixed one is no longer on offer', () => {
  // `DIVERSE` has no question for a fixed plan, so the saved kind can't be kept.
  expect(open({ meal_program_type: 'fixed' }, DIVERSE).mealProgram).toBe('diverse');
});

it('clears the answers to questions that a pick hides, and has them again when they come back', () => {
  const vegan = pick(open(ANSWERED), STYLE, 'vegan');
  // 'vegan' hides 4 by its exclude rule and 7 because it needs the style 'all'.
  expect(ids(vegan)).toEqual([3, 2, 1, 6, 8]);
  expect(vegan.answers).toMatchObject({ meals_class_pref: '', meals_options_pref: '' });
  const again = pick(vegan, STYLE, 'all');
  expect(ids(again)).toEqual(DIVERSE.map(({ q_id }) => q_id));
  // Once the questions are back, their cleared answers leave `answers` and the saved ones count
  // again. The style stays in, although it equals the saved one.
  expect(again.answers).toEqual({ use_new_nut_system: true, meals_style_pref: 'all' });
  expect(again.picked).toMatchObject({ meals_class_pref: 'economic' });
});

it('keeps an answer that another question in sight gives too', () => {
  // Question 5 shares its `target_prop` with 4 but is hidden by the style 'all'. Clearing for it
  // would wipe the answer that 4 has just been given.
  const other = { ...CLASS, q_id: 5, exclude_prop_val: ['all'] };
  const draft = pick(open(ANSWERED, [...DIVERSE, other]), CLASS, 'exotic');
  expect(ids(draft)).not.toContain(5);
  expect(draft.answers.meals_class_pref).toBe('exotic');
});

it('saves the foods picked where another kind of plan was looked at meanwhile', () => {
  const hidden = { ...FILTER, exclude_prop: 'meals_style_pref', exclude_prop_val: ['vegan'] };
  const vegan = open({ meals_style_pref: 'vegan' }, [STYLE, hidden, ...FIXED]);
  const back = pickProgram(pickProgram(vegan, 'fixed'), 'diverse');
  // The food is tapped while its question is still hidden. Picking 'all' brings the question into
  // sight, and the tap must then be among the answers.
  const draft = pick(tap(back, hidden, 'milk'), STYLE, 'all');
  expect([shownPicks(draft, hidden), draft.answers.meals_filter_pref]).toEqual([[{ value: 'milk' }], 'milk']);
});

it('shows as left out only what is saved as left out', () => {
  // `reset_target_prop` is a list parted by commas, and the one at the end must do no harm.
  const draft = pick(open(ANSWERED), STYLE, 'vegan', { reset_target_prop: 'meals_filter_pref,' });
  expect([draft.picked.meals_filter_pref, draft.answers.meals_filter_pref]).toEqual(['', '']);
  // The reset empties the foods and unfolds their grid, question 2.
  expect([draft.openGrids, shownPicks(draft, FILTER)]).toEqual([[2], []]);
  expect(tap(draft, FILTER, 'nuts').answers.meals_filter_pref).toBe('nuts');
});

it('lets no plan be saved without any foods or from cheese alone', () => {
  // Two saved foods and three tapped ones make five of the six on offer, which is where the
  // warning starts but no bar to saving.
  const many = tap(open(ANSWERED), FILTER, 'nuts', 'oats', 'egg');
  expect([shownPicks(many, FILTER).length, many.isChanged]).toEqual([MANY, true]);
  // Both saved foods are tapped away, and an empty list doesn't count as a change to save.
  expect(tap(open(ANSWERED), FILTER, 'milk', 'fish').isChanged).toBe(false);

  const fixed = open({ meal_program_type: 'fixed', breakfast_ing: 'ing_oats' });
  // Starts from oats, adds both cheeses and takes the oats out with the third tap, which leaves
  // two foods, both of them cheese.
  const cheeses = tap(fixed, MORNING, 'ing_light_cheese', 'ing_cooked_cheese', 'ing_oats');
  expect([cheeses.hasOnlyCheeses, cheeses.isChanged]).toEqual([true, false]);
});

it('knows the eggs of an older breakfast', () => {
  const draft = open({ meal_program_type: 'fixed', breakfast_ing: 'ing_egg|ing_oats' });
  expect(draft.picked.breakfast_ing).toBe('ing_boiled_egg|ing_scrambled_egg|ing_oats');
  // 'ing_eggplant' begins like 'ing_egg' but must not turn into the two eggs, so ids have to be
  // compared whole.
  const other = open({ meal_program_type: 'fixed', breakfast_ing: 'ing_eggplant|ing_oats' });
  expect(other.picked.breakfast_ing).toBe('ing_oats');
});

/**
 * Starts with nothing saved, so only the picks given here can count as answers.
 */
const diverse = (...answers: [NutritionQuestion, string][]) =>
  answers.reduce((draft, [question, value]) => pick(draft, question, value), open({}));

// Each case gives a name, a function that makes the draft, and whether too little is answered. The
// functions run inside their own test, as each refills the store. The number needed depends on
// what is in sight: four answers do for a vegan, whose class and options are hidden, but not for
// 'all', where the class is in sight. Leaving out the foods of a diverse plan is allowed, as the
// case of five shows. A fixed plan passes here with two ingredients for each of its three meals.
it.each<[string, () => Draft, boolean]>([
  ['nothing', () => open({}), true],
  ['a vegan, but for the kitchen', () => diverse([STYLE, 'vegan'], [COUNT, '4'], [CHANGE, '0']), true],
  ['a vegan', () => diverse([STYLE, 'vegan'], [COUNT, '4'], [CHANGE, '0'], [CUISINE, '']), false],
  [
    'all six',
    () =>
      tap(
        diverse([STYLE, 'all'], [COUNT, '4'], [CHANGE, '0'], [CUISINE, ''], [CLASS, 'exotic']),
        FILTER,
        'milk',
      ),
    false,
  ],
  [
    'five, with the class new and the options out of sight',
    () => diverse([STYLE, 'all'], [CLASS, 'exotic'], [COUNT, '4'], [CHANGE, '0'], [CUISINE, '']),
    false,
  ],
  ['four without the class', () => diverse([STYLE, 'all'], [COUNT, '4'], [CHANGE, '0'], [CUISINE, '']), true],
  [
    'all that is in sight, saved earlier',
    () =>
      open({
        meals_style_pref: 'all',
        meals_count_pref: '4',
        meals_class_pref: 'exotic',
        meals_change_pref: '0',
        meals_cuisine_pref: '',
      }),
    false,
  ],
  ['another kind of plan, untouched', () => pickProgram(open(ANSWERED), 'fixed'), true],
  [
    'two ingredients for each meal',
    () =>
      FIXED.reduce(
        (draft, meal) =>
          tap(draft, meal, ...(meal === FIXED[0] ? ['ing_oats', 'ing_boiled_egg'] : ['a', 'b'])),
        pickProgram(open(ANSWERED), 'fixed'),
      ),
    false,
  ],
])('answers of %s', (_, answered, isTooLittle) => expect(lacksAnswers(answered())).toBe(isTooLittle));

// Each case gives the kind before, the kind after, the ids then in sight and the grids then
// unfolded. Only the fixed plan opens with a grid unfolded, its first.
it.each<[MealProgram, MealProgram, number[], number[]]>([
  ['diverse', 'fixed', [11, 12, 13], [11]],
  ['fixed', 'diverse', DIVERSE.map(({ q_id }) => q_id), []],
])('turns from a %s to a %s plan', (before, after, questions, openGrids) => {
  const draft = pickProgram(open({ ...ANSWERED, meal_program_type: before }), after);
  // Nothing picked under the old kind is carried over, and the switch alone counts as a change.
  expect(draft).toMatchObject({ picked: {}, openGrids, isChanged: true });
  expect(ids(draft)).toEqual(questions);
});

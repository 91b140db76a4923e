/*
 * Builds the list of questions about meals in one language. The tables hold their texts as Words,
 * and createQuestions picks the language and returns plain records. A food's entry says nothing
 * about diets: that rule is looked up by the food's value while its record is built.
 */
import type { NutritionChoice, NutritionQuestion } from '../../src/api/records';
import { type Language, say, type Words } from '../words';

/**
 * The value stands first and its words follow without a nested array, so the tuple can be split by
 * a rest pattern: 'fish_free' on one side, 'Fish' and its Arabic word on the other.
 */
type Choice = [value: string, ...words: Words];
interface Question extends Omit<NutritionQuestion, 'message' | 'summary' | 'choices'> {
  message: Words;
  summary: Words;
  choices: Choice[];
}

const FOODS: Choice[] = [
  ['milk_free', 'Milk', 'اللبن'],
  ['fish_free', 'Fish', 'السمك'],
  ['egg_free', 'Eggs', 'البيض'],
  ['nuts_free', 'Nuts', 'المكسرات'],
];

/** Foods that a way of eating leaves out anyway are not offered again. */
const LEFT_OUT: Record<string, string[]> = {
  milk_free: ['vegan'],
  egg_free: ['vegan'],
  fish_free: ['vegan', 'vegetarian'],
};

/**
 * The two type fields are set here so that questions 11, 12 and 13 can't differ in them.
 */
const fixed = (
  q_id: number,
  target_prop: string,
  message: Words,
  summary: Words,
  choices: Choice[],
): Question => ({
  q_id,
  target_prop,
  message,
  summary,
  choices,
  choices_type: 'bubbles_exclude',
  system_type: 'fixed',
});

const QUESTIONS: readonly Question[] = [
  {
    q_id: 1,
    target_prop: 'meals_count_pref',
    message: ['How many meals a day?', 'اختار عدد الوجبات في اليوم'],
    summary: ['Meals', 'عدد الوجبات'],
    choices: [
      ['5', 'Three meals and two snacks', '٣ وجبات و٢ سناك'],
      ['4', 'Three meals and a snack', '٣ وجبات وسناك'],
      ['3', 'Three meals', '٣ وجبات'],
    ],
  },
  {
    q_id: 2,
    target_prop: 'meals_filter_pref',
    message: ['What do you not eat?', 'اختار ما لا تأكله'],
    summary: ['Excluded', 'المستبعد'],
    choices_type: 'bubbles_exclude',
    choices: FOODS,
  },
  {
    q_id: 3,
    target_prop: 'meals_style_pref',
    message: ['How do you eat?', 'اختار نظامك الغذائي'],
    summary: ['Diet', 'النظام الغذائي'],
    choices: [
      ['all', 'Everything', 'كل الأكل'],
      ['vegetarian', 'Vegetarian', 'نباتي'],
      ['vegan', 'Vegan', 'نباتي صرف'],
    ],
  },
  fixed(
    11,
    'breakfast_ing',
    ['Breakfast foods', 'اختار مكونات الفطار'],
    ['Breakfast', 'الفطار'],
    [
      ['ing_boiled_egg', 'Boiled eggs', 'بيض مسلوق'],
      ['ing_cooked_cheese', 'Cooked cheese', 'جبنة مطبوخة'],
      ['ing_light_cheese', 'Light cheese', 'جبنة لايت'],
      ['ing_beans', 'Fava beans', 'فول'],
    ],
  ),
  fixed(
    12,
    'launch_ing',
    ['Lunch foods', 'اختار مكونات الغداء'],
    ['Lunch', 'الغداء'],
    [
      ['ing_chicken', 'Chicken', 'فراخ'],
      ['ing_fish', 'Fish', 'سمك'],
      ['ing_rice', 'Rice', 'أرز'],
    ],
  ),
  fixed(
    13,
    'dinner_ing',
    ['Dinner foods', 'اختار مكونات العشاء'],
    ['Dinner', 'العشاء'],
    [
      ['ing_yogurt', 'Yogurt', 'زبادي'],
      ['ing_tuna', 'Tuna', 'تونة'],
      ['ing_salad', 'Salad', 'سلطة'],
    ],
  ),
];

/**
 * The rest pattern passes on q_id, target_prop and the type fields as they are. The table's order
 * is the order of the result.
 */
export const createQuestions = (language: Language): NutritionQuestion[] =>
  QUESTIONS.map(({ message, summary, choices, ...question }) => ({
    ...question,
    message: say(message, language),
    summary: say(summary, language),
    choices: choices.map(([value, ...words]): NutritionChoice => {
      const title = say(words, language);
      // Undefined when the value is no key of the table, as with 'nuts_free' or '5', although the
      // type says string[]. Spreading undefined adds nothing, so such a choice gets no exclude
      // fields, while 'fish_free' gets meals_style_pref with vegan and vegetarian. The record
      // holds the table's own array, not a copy: changing it there would change later results too.
      const leftOut = LEFT_OUT[value];
      return {
        value,
        title,
        summary: title,
        ...(leftOut && { exclude_prop: 'meals_style_pref', exclude_prop_val: leftOut }),
      };
    }),
  }));

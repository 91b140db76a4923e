/*
 * Builds the choices for the question about foods to leave out. A stored question with at least
 * one choice takes precedence, and its choices are passed on untouched. Otherwise the built-in
 * rows are turned into the same shape, titled in Arabic or English by the text direction.
 */
import type { NutritionChoice } from '../../../api/records';
import { direction } from '../../../platform/direction';
import { State } from '../../../store/state';

/**
 * The last entry lists food types, written like the values of `FOOD_TYPES` in mealChoices.tsx. It
 * is passed on as `exclude_prop_val`, which is undefined where a row has none.
 */
type Food = [value: string, english: string, arabic: string, hiddenFor?: string[]];

const VEGAN = ['vegan'];
const PLANT_BASED = ['vegetarian', 'vegan'];

/** The first text is the service's key, and must stay as it is, with blanks and capitals. */
const FOODS: readonly Food[] = [
  ['milk_free', 'milk', 'لبن', VEGAN],
  ['fish_free', 'fish', 'سمك', VEGAN],
  ['chicken_free', 'chicken', 'دجاج', PLANT_BASED],
  ['egg_free', 'eggs', 'بيض', VEGAN],
  ['red_meat_free', 'meat', 'لحوم', PLANT_BASED],
  ['tree_nut_free', 'Nuts', 'مكسرات'],
  ['cheese', 'cheese', 'جبنة', VEGAN],
  ['yogurt', 'yogurt', 'زبادي', VEGAN],
  ['apple', 'apples', 'تفاح'],
  ['orange', 'orange', 'برتقال'],
  ['banana', 'banana', 'موز'],
  ['kiwi', 'kiwi', 'كيوي'],
  ['strawberry', 'strawberry', 'فراولة'],
  ['pineapple', 'pineapple', 'اناناس'],
  ['peach', 'peach', 'خوخ'],
  ['peanut_butter', 'peanut butter', 'زبدة فول سوداني'],
  ['oats', 'oats', 'شوفان'],
  ['granola', 'granola', 'جرانولا'],
  ['bran_flakes', 'Bran Flex', 'بران فليكس'],
  ['potato', 'potato', 'بطاطس'],
  ['shrimp', 'shrimp', 'جمبري', VEGAN],
  ['canned_tuna', 'tuna', 'تونة', VEGAN],
  ['salmon', 'salmon', 'سلمون', VEGAN],
  ['quinoa', 'quinoa', 'كينوا'],
  ['liver', 'liver', 'كبدة', PLANT_BASED],
  ['aubergine', 'eggplant', 'باذنجان'],
  ['turkey', 'Smoked Turkish', 'تركي مدخن', PLANT_BASED],
  ['Minced meat', 'minced meat', 'لحمة مفرومة', PLANT_BASED],
  ['Kofta', 'kofta', 'كفتة', PLANT_BASED],
  ['Falafel', 'falafel', 'فلافل'],
  ['Black Beans', 'bean', 'فول'],
  [' boiled eggs', 'boiled eggs', 'بيض مسلوق'],
  ['scrambled eggs', 'Scrambled eggs', 'بيض  مخفوق'],
  ['light cheese', 'Lite cheese', 'جبنة لايت'],
  ['cottage cheese', 'Quraysh cheese', 'جبنة قريش'],
  ['yellow cheese', 'yellow or cooked cheese', 'جبنة صفراء أو مطبوخة'],
  ['Halloumi cheese', 'Halloumi cheese', 'جبنة حلوم'],
];

const EXCLUDE_QUESTION = 2;

/** The foods that can be excluded: the service's own list, or the built-in one. */
export function excludableFoods(): readonly NutritionChoice[] {
  const question = State.getNutrQuestions().find(({ q_id }) => q_id === EXCLUDE_QUESTION);
  // An empty list has length 0 and falls through to the built-in foods. The array is the
  // question's own, not a copy, so callers must not change it.
  if (question?.choices?.length) return question.choices;
  // The direction is read on each call, so the titles follow a change of it at the next call,
  // while `value` is the same in both directions.
  return FOODS.map(([value, english, arabic, exclude_prop_val]) => ({
    value,
    title: direction.isRightToLeft() ? arabic : english,
    exclude_prop_val,
  }));
}

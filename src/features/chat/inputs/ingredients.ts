/*
 * Holds the ingredients for breakfast, lunch and dinner and turns them into the `Ingredient`
 * objects that the inputs work with. `ingredientsOf` picks the rows of a meal and translates their
 * names at the moment of the call, so the tables hold text keys and stay independent of the
 * language. Each call makes new objects, so ingredients have to be compared by `value`, not by
 * identity.
 */
import type { TextKey } from '../../../i18n';
import { translate } from '../../../i18n';
import type { Ingredient } from './types';

/**
 * The `value` ends up in the profile, where profile.ts joins the keys with "|", so a key must not
 * contain that sign. The last text becomes `summary` as it stands, without translation.
 */
type Row = [name: TextKey, value: string, english: string, arabic: string];

const OATS_TO_COOKED_CHEESE: readonly Row[] = [
  ['chat.nutration.oats', 'ing_oats', 'oats', 'شوفان'],
  ['chat.nutration.cottage_cheese', 'ing_cottage_cheese', 'cottage cheese', 'جبنة قريش'],
  ['chat.nutration.beans', 'ing_black_beans', 'beans', 'فول'],
  ['chat.nutration.whole_wheat', 'whole_wheat', 'whole wheat', 'بليلة'],
  ['chat.nutration.light_cheese', 'ing_light_cheese', 'Light Feta Cheese', 'جبنة لايت'],
  ['chat.nutration.smoked_turkey_slice', 'ing_smoked_turkey_slice', 'Smoked Turkey slice', 'رومي مدخن'],
  ['chat.nutration.boiled_egg', 'ing_boiled_egg', 'Boiled Egg', 'بيض مسلوق'],
  ['chat.nutration.scrambled_egg', 'ing_scrambled_egg', 'Scrambled Egg', 'بيض مخفوق'],
  ['chat.nutration.cooked_cheese', 'ing_cooked_cheese', 'Cooked cheese', 'جبنة مطبوخة'],
];
const CORN_FLAKES: Row = ['chat.nutration.corn_flakes', 'corn_flakes', 'corn flakes', 'كورن فلكس'];
const YOGHURT: Row = ['chat.nutration.yoghurt', 'yoghurt', 'yoghurt', 'زبادي'];
const PEANUT_BUTTER: Row = [
  'chat.nutration.peanut_butter',
  'peanut_butter',
  'peanut butter',
  'زبدة فول السوداني',
];
const LABNEH: Row = ['chat.nutration.labneh', 'labneh', 'labneh', 'لبنة'];
const FOR_LUNCH: readonly Row[] = [
  ['chat.nutration.chicken', 'ing_chicken', 'chicken', 'فراخ'],
  ['chat.nutration.meat', 'ing_meat', 'meat', 'لحمة'],
  ['chat.nutration.fish', 'ing_fish', 'fish', 'سمك'],
  ['chat.nutration.burger', 'ing_hamburger', 'burger', 'برجر'],
  ['chat.nutration.tuna', 'ing_canned_tuna', 'tuna', 'تونة'],
  ['chat.nutration.liver', 'liver', 'liver', 'كبدة'],
  ['chat.nutration.Kofta', 'ing_meat_kofta', 'Kofta', 'Kofta'],
];

/**
 * The same names as the profile fields into which profile.ts writes the chosen keys.
 */
export type Meal = 'breakfast_ing' | 'launch_ing' | 'dinner_ing';

/**
 * The order here is the order of the result. Breakfast has the nine shared rows and corn flakes,
 * ten in all. Dinner has the nine and four more, thirteen.
 */
const MEALS: Record<Meal, readonly Row[]> = {
  breakfast_ing: [...OATS_TO_COOKED_CHEESE, CORN_FLAKES],
  launch_ing: FOR_LUNCH,
  dinner_ing: [...OATS_TO_COOKED_CHEESE, YOGHURT, PEANUT_BUTTER, CORN_FLAKES, LABNEH],
};

/** The ingredients that a fixed meal program may use for this meal. */
export const ingredientsOf = (meal: Meal): Ingredient[] =>
  MEALS[meal].map(([name, value, title_En, summary]) => ({
    title_Ar: translate(name),
    title_En,
    value,
    summary,
  }));

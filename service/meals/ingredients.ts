/*
 * Describes the foods that recipes are made of: how each is named, measured, weighed and cooked,
 * what it contains and which diets it breaks. Amounts start in the ingredient's own unit, `grams`
 * turns them into the weight as eaten, `cooked` leads from there back to the weight as bought, and
 * `nutrients` apply to that last weight. The table is plain shared data, and its keys are the
 * names by which recipes and portions refer to an ingredient.
 */
import type { Words } from '../words';

/** Grams in 100 g. `carbs` leaves out the fiber. */
export interface Nutrients {
  protein: number;
  carbs: number;
  fat: number;
  fiber: number;
}

/**
 * An amount in `gm` is a weight already, so those ingredients have `grams: 1`. The other units
 * weigh something different for each food: a cup is 160 g of rice, 240 g of milk and 40 g of
 * greens.
 */
export type Unit = 'gm' | 'cup' | 'tablespoon' | 'teaspoon' | 'slice' | 'whole';

/**
 * Weights are as eaten but nutrients as bought, so the two must not be multiplied directly where
 * `cooked` is set. A cup of rice weighs 160 g, which is 160 / 2.8 = 57 g from the shop, with 57 *
 * 0.785 = 45 g of carbs. For chicken, which loses weight, 100 g on the plate are 100 / 0.75 = 133
 * g raw, with 30 g of protein.
 */
export interface Ingredient {
  /**
   * English first, then Arabic, with a third entry where another Arabic word is in use.
   */
  name: Words;
  category: Words;
  /** The unit of an amount in a recipe, and the weight of one unit as it is eaten. */
  unit: Unit;
  /**
   * Half a cup of rice is therefore 0.5 * 160 = 80 g on the plate.
   */
  grams: number;
  /** The least difference between two amounts, if not that of the unit. */
  step?: number;
  /** What 1 g from the shop weighs after cooking. Recipes weigh cooked food, as the app's common questions say. */
  cooked?: number;
  /** As bought, peel, stones and shells included. */
  nutrients: Nutrients;
  /** Vegetarians eat no meat, vegans nothing of either origin. */
  origin?: 'meat' | 'animal';
  /** The foods to leave out, as the question about them names them, that this ingredient belongs to. */
  foods?: readonly string[];
}

/**
 * Exported because it can serve as a key: the menu's tests find the protein foods by comparing a
 * category with this very array, so an equal copy in an ingredient would not count.
 */
export const PROTEIN: Words = ['Protein', 'البروتين'];
const vegetables: Words = ['Vegetables', 'الخضروات'];
const fruit: Words = ['Fruit', 'الفاكهة'];
const grains: Words = ['Grains', 'الحبوب'];
const dairy: Words = ['Dairy', 'الألبان'];
const fats: Words = ['Oil and tahini', 'الزيت والطحينة'];

/**
 * All four arguments are plain numbers, so a wrong order still compiles. For bread, per100(9, 51,
 * 1.2, 5.5) means 9 g of protein, 51 g of carbs, 1.2 g of fat and 5.5 g of fiber, and a loaf of 90
 * g holds 0.9 times that.
 */
const per100 = (protein: number, carbs: number, fat: number, fiber: number): Nutrients => ({
  protein,
  carbs,
  fat,
  fiber,
});

/**
 * `satisfies` checks each entry against Ingredient but keeps the keys as literal names. With a
 * type annotation instead, every string would pass as an ingredient name and a misspelled one
 * would compile.
 */
export const INGREDIENTS = {
  eggs: {
    name: ['Eggs', 'بيض'],
    category: PROTEIN,
    unit: 'whole',
    grams: 55,
    step: 1,
    nutrients: per100(11, 0.6, 8.4, 0),
    origin: 'animal',
    foods: ['egg_free'],
  },
  chicken: {
    name: ['Chicken breast', 'صدور فراخ', 'صدور دجاج'],
    category: PROTEIN,
    unit: 'gm',
    grams: 1,
    cooked: 0.75,
    nutrients: per100(22.5, 0, 2.6, 0),
    origin: 'meat',
    foods: ['chicken_free'],
  },
  fish: {
    name: ['White fish', 'سمك فيليه'],
    category: PROTEIN,
    unit: 'gm',
    grams: 1,
    cooked: 0.8,
    nutrients: per100(19, 0, 1.8, 0),
    origin: 'meat',
    foods: ['fish_free'],
  },
  beans: {
    name: ['Fava beans', 'فول مدمس'],
    category: PROTEIN,
    unit: 'cup',
    grams: 170,
    nutrients: per100(7.6, 14, 0.5, 5.4),
    foods: ['Black Beans'],
  },
  lentils: {
    name: ['Lentils', 'عدس'],
    category: PROTEIN,
    unit: 'cup',
    grams: 200,
    cooked: 2.8,
    nutrients: per100(24.5, 51, 1.5, 11),
  },
  tuna: {
    name: ['Canned tuna', 'تونة معلبة'],
    category: PROTEIN,
    unit: 'gm',
    grams: 1,
    nutrients: per100(24, 0, 1, 0),
    origin: 'meat',
    foods: ['fish_free'],
  },
  chickpeas: {
    name: ['Boiled chickpeas', 'حمص مسلوق'],
    category: PROTEIN,
    unit: 'cup',
    grams: 165,
    nutrients: per100(8, 21, 2.5, 7),
  },
  cheese: {
    name: ['White cheese', 'جبنة قريش'],
    category: dairy,
    unit: 'tablespoon',
    grams: 20,
    step: 1,
    nutrients: per100(13.5, 3.5, 4, 0),
    origin: 'animal',
    foods: ['cheese', 'milk_free'],
  },
  yogurt: {
    name: ['Yogurt', 'زبادي'],
    category: dairy,
    unit: 'cup',
    grams: 240,
    nutrients: per100(3.6, 4.8, 3.3, 0),
    origin: 'animal',
    foods: ['milk_free'],
  },
  milk: {
    name: ['Milk', 'لبن', 'حليب'],
    category: dairy,
    unit: 'cup',
    grams: 240,
    nutrients: per100(3.2, 4.8, 3.3, 0),
    origin: 'animal',
    foods: ['milk_free'],
  },
  tomato: {
    name: ['Tomato', 'طماطم'],
    category: vegetables,
    unit: 'whole',
    grams: 120,
    nutrients: per100(0.9, 2.7, 0.2, 1.2),
  },
  cucumber: {
    name: ['Cucumber', 'خيار'],
    category: vegetables,
    unit: 'whole',
    grams: 100,
    nutrients: per100(0.7, 2.6, 0.1, 0.7),
  },
  greens: {
    name: ['Mixed greens', 'خضار ورقي'],
    category: vegetables,
    unit: 'cup',
    grams: 40,
    step: 0.5,
    nutrients: per100(1.6, 1.8, 0.3, 1.6),
  },
  carrots: {
    name: ['Carrots', 'جزر'],
    category: vegetables,
    unit: 'whole',
    grams: 60,
    nutrients: per100(0.8, 6, 0.2, 2.5),
  },
  lemons: {
    name: ['Lemons', 'ليمون'],
    category: vegetables,
    unit: 'whole',
    grams: 50,
    nutrients: per100(0.7, 6, 0.2, 1.9),
  },
  onions: {
    name: ['Onions', 'بصل'],
    category: vegetables,
    unit: 'whole',
    grams: 150,
    nutrients: per100(1, 7, 0.1, 1.5),
  },
  garlic: {
    name: ['Garlic', 'توم', 'ثوم'],
    category: vegetables,
    unit: 'whole',
    grams: 50,
    nutrients: per100(5.5, 26, 0.4, 1.8),
  },
  rice: {
    name: ['Rice', 'أرز'],
    category: grains,
    unit: 'cup',
    grams: 160,
    cooked: 2.8,
    nutrients: per100(6.8, 78.5, 0.6, 1.2),
  },
  // In meal plans a slice of bread is a whole loaf, as the app's common questions say.
  bread: {
    name: ['Baladi bread', 'عيش بلدي', 'خبز أسمر'],
    category: grains,
    unit: 'slice',
    grams: 90,
    nutrients: per100(9, 51, 1.2, 5.5),
  },
  oats: {
    name: ['Oats', 'شوفان'],
    category: grains,
    unit: 'tablespoon',
    grams: 10,
    step: 1,
    nutrients: per100(13, 58, 7, 10),
    foods: ['oats'],
  },
  pasta: {
    name: ['Whole pasta', 'مكرونة قمح كامل', 'معكرونة قمح كامل'],
    category: grains,
    unit: 'gm',
    grams: 1,
    cooked: 2.3,
    nutrients: per100(13, 64, 2, 8),
  },
  potatoes: {
    name: ['Potatoes', 'بطاطس', 'بطاطا'],
    category: vegetables,
    unit: 'whole',
    grams: 150,
    nutrients: per100(1.9, 15.5, 0.1, 2),
  },
  apple: {
    name: ['Apple', 'تفاح'],
    category: fruit,
    unit: 'whole',
    grams: 150,
    nutrients: per100(0.3, 11, 0.2, 2.2),
  },
  banana: {
    name: ['Banana', 'موز'],
    category: fruit,
    unit: 'whole',
    grams: 170,
    nutrients: per100(0.7, 13.8, 0.2, 1.7),
    foods: ['banana'],
  },
  dates: {
    name: ['Dates', 'تمر'],
    category: fruit,
    unit: 'whole',
    grams: 10,
    step: 1,
    nutrients: per100(2.2, 61, 0.4, 7),
  },
  oil: {
    name: ['Olive oil', 'زيت زيتون'],
    category: fats,
    unit: 'teaspoon',
    grams: 4.5,
    nutrients: per100(0, 0, 100, 0),
  },
  tahini: {
    name: ['Tahini', 'طحينة'],
    category: fats,
    unit: 'tablespoon',
    grams: 15,
    nutrients: per100(17, 12, 53, 9),
  },
} satisfies Record<string, Ingredient>;

/**
 * Grows by itself with the table, and a key that is renamed there shows up as a type error
 * wherever the old name is used.
 */
export type IngredientName = keyof typeof INGREDIENTS;

/**
 * Widens an entry to Ingredient. Read from the table directly, `cooked`, `step`, `origin` or
 * `foods` would not compile for an arbitrary name, because some entries lack them.
 */
export const ingredientOf = (name: IngredientName): Ingredient => INGREDIENTS[name];

import type { Words } from '../words';

export interface Ingredient {
  name: Words;
  category: Words;
  /** The unit of an amount, and the weight of one unit. */
  unit: string;
  grams: number;
  /** Vegetarians eat no meat, vegans nothing of either origin. */
  origin?: 'meat' | 'animal';
  /** The foods to leave out, as the question about them names them, that this ingredient belongs to. */
  foods?: readonly string[];
}

const protein: Words = ['Protein', 'البروتين'];
const vegetables: Words = ['Vegetables', 'الخضروات'];
const fruit: Words = ['Fruit', 'الفاكهة'];
const grains: Words = ['Grains', 'الحبوب'];
const dairy: Words = ['Dairy', 'الألبان'];

export const INGREDIENTS = {
  eggs: {
    name: ['Eggs', 'بيض'],
    category: protein,
    unit: 'whole',
    grams: 55,
    origin: 'animal',
    foods: ['egg_free'],
  },
  chicken: {
    name: ['Chicken breast', 'صدور فراخ', 'صدور دجاج'],
    category: protein,
    unit: 'gm',
    grams: 1,
    origin: 'meat',
    foods: ['chicken_free'],
  },
  fish: {
    name: ['White fish', 'سمك فيليه'],
    category: protein,
    unit: 'gm',
    grams: 1,
    origin: 'meat',
    foods: ['fish_free'],
  },
  beans: {
    name: ['Fava beans', 'فول مدمس'],
    category: protein,
    unit: 'cup',
    grams: 170,
    foods: ['Black Beans'],
  },
  lentils: { name: ['Lentils', 'عدس'], category: protein, unit: 'cup', grams: 190 },
  tuna: {
    name: ['Tuna', 'تونة'],
    category: protein,
    unit: 'gm',
    grams: 1,
    origin: 'meat',
    foods: ['fish_free'],
  },
  chickpeas: { name: ['Chickpeas', 'حمص'], category: protein, unit: 'cup', grams: 165 },
  cheese: {
    name: ['White cheese', 'جبنة قريش'],
    category: dairy,
    unit: 'tablespoon',
    grams: 20,
    origin: 'animal',
    foods: ['cheese', 'milk_free'],
  },
  yogurt: {
    name: ['Yogurt', 'زبادي'],
    category: dairy,
    unit: 'cup',
    grams: 200,
    origin: 'animal',
    foods: ['milk_free'],
  },
  milk: {
    name: ['Milk', 'لبن', 'حليب'],
    category: dairy,
    unit: 'cup',
    grams: 240,
    origin: 'animal',
    foods: ['milk_free'],
  },
  tomato: { name: ['Tomato', 'طماطم'], category: vegetables, unit: 'whole', grams: 120 },
  cucumber: { name: ['Cucumber', 'خيار'], category: vegetables, unit: 'whole', grams: 100 },
  greens: { name: ['Mixed greens', 'خضار ورقي'], category: vegetables, unit: 'cup', grams: 40 },
  carrots: { name: ['Carrots', 'جزر'], category: vegetables, unit: 'whole', grams: 60 },
  rice: { name: ['Rice', 'أرز'], category: grains, unit: 'cup', grams: 180 },
  // In meal plans a slice of bread is a whole loaf, as the app's common questions say.
  bread: { name: ['Baladi bread', 'عيش بلدي', 'خبز أسمر'], category: grains, unit: 'slice', grams: 80 },
  oats: { name: ['Oats', 'شوفان'], category: grains, unit: 'tablespoon', grams: 10, foods: ['oats'] },
  pasta: { name: ['Whole pasta', 'مكرونة', 'معكرونة'], category: grains, unit: 'gm', grams: 1 },
  apple: { name: ['Apple', 'تفاح'], category: fruit, unit: 'whole', grams: 150 },
  banana: { name: ['Banana', 'موز'], category: fruit, unit: 'whole', grams: 120, foods: ['banana'] },
  dates: { name: ['Dates', 'تمر'], category: fruit, unit: 'whole', grams: 10 },
} satisfies Record<string, Ingredient>;

export type IngredientName = keyof typeof INGREDIENTS;

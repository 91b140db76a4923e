/*
 * Lists the dishes of the meal plans, each with the range of amounts between its smallest and
 * largest plate. The helper recipe turns a readable object of ingredients into the pairs that a
 * Recipe stores. From these pairs suits decides whether a dish fits a user's wishes, and the
 * diverse questions look up dishes by id to offer them as choices.
 */
import type { Words } from '../words';
import type { IngredientName } from './ingredients';

/**
 * A recipe belongs to exactly one meal, so a dish for both lunch and dinner would need two entries
 * with different ids.
 */
export type Meal = 'breakfast' | 'snack' | 'lunch' | 'dinner';

/** The amounts of an ingredient in the smallest and in the largest plate of a dish. */
type Amounts = readonly [least: number, most: number];

/**
 * Amounts count in the unit of their ingredient and can't be compared across ingredients: pasta
 * with chicken has 80 to 250 of chicken but 1 to 2.5 of tomato. Where both ends are equal, as [1,
 * 1] for the carrots in lentil soup, the amount is the same in every plate.
 */
export interface Recipe {
  /**
   * Has to be unique, since the diverse questions take the first match, and also names the
   * picture: 9003 gives m/9003.jpg. It doesn't set the order of dishes: 9033 stands before 9032.
   */
  id: number;
  meal: Meal;
  /**
   * Also the title of a choice when the diverse questions offer the dish, so a new wording shows
   * there too.
   */
  name: Words;
  /**
   * One figure for the dish, whatever the size of the plate.
   */
  minutes: number;
  /**
   * A single ingredient that allows refuses rules out the whole dish, however little of it there
   * is. An empty list would suit everybody, because `every` is true for it.
   */
  ingredients: readonly (readonly [IngredientName, Amounts])[];
}

/**
 * Taking an object lets the compiler refuse an unknown ingredient or one listed twice.
 * Object.entries keeps the order as written, since no name is a number, so `eggs: [2, 4]` in the
 * omelette becomes the first pair, ['eggs', [2, 4]]. It types the keys as plain strings, hence the
 * cast.
 */
const recipe = (
  id: number,
  meal: Meal,
  name: Words,
  minutes: number,
  ingredients: Partial<Record<IngredientName, Amounts>>,
): Recipe => ({
  id,
  meal,
  name,
  minutes,
  ingredients: Object.entries(ingredients) as [IngredientName, Amounts][],
});

/** Those of a meal take turns in this order. */
export const RECIPES: readonly Recipe[] = [
  recipe(9001, 'breakfast', ['Vegetable omelette', 'أومليت بالخضار'], 10, {
    eggs: [2, 4],
    tomato: [1, 1],
    greens: [0.5, 1],
    oil: [0.5, 2],
    bread: [0.25, 2.75],
  }),
  recipe(9002, 'breakfast', ['Oats with banana', 'شوفان بالموز'], 5, {
    oats: [3, 10],
    milk: [1, 3.25],
    banana: [0.5, 1.5],
  }),
  recipe(9003, 'breakfast', ['Fava beans with bread', 'فول بالعيش البلدي', 'فول بالخبز الأسمر'], 10, {
    beans: [0.75, 2.5],
    bread: [0.25, 2],
    tomato: [0.5, 1],
    oil: [1.5, 5],
  }),
  recipe(9004, 'breakfast', ['Cheese and cucumber plate', 'جبنة قريش بالخيار'], 5, {
    cheese: [4, 12],
    cucumber: [1, 2],
    bread: [0.5, 2.5],
    oil: [1, 4],
  }),
  recipe(9005, 'breakfast', ['Hummus with bread', 'حمص بالطحينة والعيش', 'حمص بالطحينة والخبز'], 10, {
    chickpeas: [0.5, 2.25],
    tahini: [0.5, 2],
    cucumber: [1, 1.5],
    bread: [0.25, 2],
  }),
  recipe(
    9006,
    'breakfast',
    ['Chickpeas and tomato on bread', 'عيش بالحمص والطماطم', 'خبز بالحمص والطماطم'],
    10,
    {
      bread: [0.25, 1.75],
      tomato: [1, 2],
      chickpeas: [0.5, 2],
      greens: [0.5, 1],
      oil: [1, 3.5],
    },
  ),
  recipe(9011, 'snack', ['Yogurt with dates', 'زبادي بالتمر'], 2, { yogurt: [0.5, 1.75], dates: [1, 4] }),
  recipe(9012, 'snack', ['Apple with tahini', 'تفاح بالطحينة'], 2, { apple: [0.5, 2], tahini: [0.5, 2] }),
  recipe(9013, 'snack', ['Carrot sticks with hummus', 'أصابع جزر بالحمص'], 5, {
    carrots: [1, 3],
    chickpeas: [0.25, 1.25],
    oil: [0.5, 1],
  }),
  recipe(9014, 'snack', ['Banana milk', 'موز باللبن', 'موز بالحليب'], 5, {
    banana: [0.5, 0.5],
    milk: [0.5, 2],
  }),
  recipe(9015, 'snack', ['Warm spiced chickpeas', 'حمص الشام'], 15, {
    chickpeas: [0.25, 1.25],
    tomato: [1, 2],
    oil: [0.5, 0.5],
  }),
  recipe(9021, 'lunch', ['Grilled chicken with rice', 'فراخ مشوية بالأرز', 'دجاج مشوي بالأرز'], 35, {
    chicken: [100, 300],
    rice: [0.75, 3.75],
    greens: [1, 2],
    oil: [1.5, 5],
  }),
  recipe(9022, 'lunch', ['Baked fish with salad', 'سمك في الفرن بالسلطة'], 30, {
    fish: [130, 300],
    tomato: [1, 2],
    cucumber: [1, 1],
    greens: [1, 2],
    tahini: [0.5, 2],
    oil: [0.5, 2],
    bread: [0.5, 3],
  }),
  recipe(9023, 'lunch', ['Pasta with chicken', 'مكرونة بالفراخ', 'معكرونة بالدجاج'], 25, {
    pasta: [100, 520],
    chicken: [80, 250],
    tomato: [1, 2.5],
    oil: [1, 4],
  }),
  recipe(9024, 'lunch', ['Lentil stew with rice', 'طاجن عدس بالأرز'], 30, {
    lentils: [1, 3],
    carrots: [1, 1],
    tomato: [1, 2],
    rice: [0.25, 1.75],
    oil: [1.5, 7],
  }),
  recipe(9025, 'lunch', ['Koshari', 'كشري'], 45, {
    lentils: [0.75, 2.25],
    rice: [0.25, 1.25],
    pasta: [30, 140],
    chickpeas: [0.25, 0.75],
    tomato: [1, 2],
    oil: [1.5, 6],
  }),
  recipe(9026, 'lunch', ['Pasta with lentil sauce', 'مكرونة بصلصة العدس', 'معكرونة بصلصة العدس'], 35, {
    pasta: [50, 350],
    tomato: [2, 4],
    lentils: [0.75, 2],
    greens: [1, 1],
    oil: [1.5, 6],
  }),
  recipe(9031, 'dinner', ['Tuna salad', 'سلطة تونة'], 10, {
    tuna: [60, 200],
    greens: [1, 3],
    tomato: [1, 1.5],
    oil: [1, 4],
    bread: [0.25, 2.5],
  }),
  recipe(9033, 'dinner', ['Eggs with greens', 'بيض بالخضار الورقي'], 10, {
    eggs: [2, 4],
    greens: [1, 2],
    oil: [0.5, 2],
    bread: [0.25, 2.75],
  }),
  recipe(9032, 'dinner', ['Lentil soup', 'شوربة عدس', 'حساء عدس'], 25, {
    lentils: [0.5, 2.5],
    carrots: [1, 1],
    oil: [1, 5],
    bread: [0.25, 1.5],
  }),
  recipe(9034, 'dinner', ['Yogurt and cucumber', 'زبادي بالخيار'], 5, {
    yogurt: [0.75, 3.25],
    cucumber: [1, 2],
    oil: [0.5, 2],
    bread: [0.25, 1.75],
  }),
  recipe(9035, 'dinner', ['Chickpea salad', 'سلطة حمص'], 10, {
    chickpeas: [0.5, 2.75],
    cucumber: [0.5, 1],
    tomato: [0.5, 1],
    greens: [1, 2],
    oil: [1, 3.5],
    bread: [0.25, 1],
  }),
  recipe(9036, 'dinner', ['Tomato and lentil soup', 'شوربة عدس بالطماطم', 'حساء العدس بالطماطم'], 25, {
    tomato: [1, 3],
    carrots: [1, 1],
    lentils: [0.5, 2.25],
    oil: [1, 6],
    bread: [0.25, 1.5],
  }),
];

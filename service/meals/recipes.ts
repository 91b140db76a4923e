import type { Words } from '../words';
import type { IngredientName } from './ingredients';

export type Meal = 'breakfast' | 'snack' | 'lunch' | 'dinner';

export interface Recipe {
  id: number;
  meal: Meal;
  name: Words;
  /** In kilocalories. The next four are in grams. */
  energy: number;
  carbs: number;
  protein: number;
  fat: number;
  fiber: number;
  minutes: number;
  ingredients: Partial<Record<IngredientName, number>>;
}

const recipe = (
  id: number,
  meal: Meal,
  name: Words,
  [energy, carbs, protein, fat, fiber, minutes]: [number, number, number, number, number, number],
  ingredients: Recipe['ingredients'],
): Recipe => ({
  id,
  meal,
  name,
  energy,
  carbs,
  protein,
  fat,
  fiber,
  minutes,
  ingredients,
});

export const RECIPES: readonly Recipe[] = [
  recipe(9001, 'breakfast', ['Vegetable omelette', 'أومليت بالخضار'], [350.2, 12, 25, 20, 3, 10], {
    eggs: 3,
    tomato: 1,
    greens: 1,
  }),
  recipe(9002, 'breakfast', ['Oats with banana', 'شوفان بالموز'], [300, 40, 10, 8, 6, 5], {
    oats: 4,
    milk: 1,
    banana: 1,
  }),
  recipe(
    9003,
    'breakfast',
    ['Fava beans with bread', 'فول بالعيش البلدي', 'فول بالخبز الأسمر'],
    [380, 55, 20, 9, 14, 10],
    {
      beans: 1,
      bread: 1,
      tomato: 1,
    },
  ),
  recipe(9004, 'breakfast', ['Cheese and cucumber plate', 'جبنة قريش بالخيار'], [270, 28, 22, 7, 4, 5], {
    cheese: 4,
    cucumber: 2,
    bread: 1,
  }),
  recipe(9011, 'snack', ['Yogurt with dates', 'زبادي بالتمر'], [180, 26, 9, 4, 2, 2], {
    yogurt: 1,
    dates: 3,
  }),
  recipe(9012, 'snack', ['Apple', 'تفاحة'], [95, 25, 1, 0.5, 4, 1], { apple: 1 }),
  recipe(9013, 'snack', ['Carrot sticks', 'أصابع جزر'], [60, 13, 1.5, 0.3, 4, 3], { carrots: 2 }),
  recipe(9014, 'snack', ['Banana milk', 'موز باللبن', 'موز بالحليب'], [210, 32, 9, 5, 3, 5], {
    banana: 1,
    milk: 1,
  }),
  recipe(
    9021,
    'lunch',
    ['Grilled chicken with rice', 'فراخ مشوية بالأرز', 'دجاج مشوي بالأرز'],
    [520, 55, 45, 12, 4, 35],
    {
      chicken: 180,
      rice: 1,
      greens: 2,
    },
  ),
  recipe(9022, 'lunch', ['Baked fish with salad', 'سمك في الفرن بالسلطة'], [430, 30, 42, 14, 5, 30], {
    fish: 220,
    tomato: 2,
    cucumber: 1,
    greens: 2,
  }),
  recipe(
    9023,
    'lunch',
    ['Pasta with chicken', 'مكرونة بالفراخ', 'معكرونة بالدجاج'],
    [560, 68, 40, 12, 7, 25],
    {
      pasta: 90,
      chicken: 140,
      tomato: 2,
    },
  ),
  recipe(9024, 'lunch', ['Lentil stew', 'طاجن عدس'], [450, 66, 26, 8, 18, 30], {
    lentils: 1,
    carrots: 1,
    tomato: 1,
    rice: 0.5,
  }),
  recipe(9031, 'dinner', ['Tuna salad', 'سلطة تونة'], [320, 14, 34, 13, 5, 10], {
    tuna: 120,
    greens: 3,
    tomato: 1,
  }),
  recipe(9032, 'dinner', ['Lentil soup', 'شوربة عدس', 'حساء عدس'], [290, 44, 17, 5, 12, 25], {
    lentils: 0.75,
    carrots: 1,
  }),
  recipe(9033, 'dinner', ['Eggs with greens', 'بيض بالخضار الورقي'], [300, 8, 22, 19, 3, 10], {
    eggs: 2,
    greens: 2,
    bread: 0.5,
  }),
  recipe(9034, 'dinner', ['Yogurt and cucumber', 'زبادي بالخيار'], [190, 18, 14, 6, 2, 5], {
    yogurt: 1,
    cucumber: 2,
  }),
  // For those who don't eat all of the above.
  recipe(
    9005,
    'breakfast',
    ['Hummus with bread', 'حمص بالطحينة والعيش', 'حمص بالطحينة والخبز'],
    [390, 58, 16, 11, 13, 10],
    {
      chickpeas: 0.75,
      cucumber: 1,
      bread: 1,
    },
  ),
  recipe(
    9006,
    'breakfast',
    ['Tomato on warm bread', 'عيش سخن بالطماطم', 'خبز ساخن بالطماطم'],
    [310, 56, 11, 6, 8, 10],
    {
      bread: 1.5,
      tomato: 2,
      greens: 1,
    },
  ),
  recipe(9015, 'snack', ['Dates', 'تمر'], [110, 30, 1, 0.2, 3, 1], { dates: 4 }),
  recipe(9025, 'lunch', ['Koshari', 'كشري'], [590, 108, 25, 7, 18, 45], {
    lentils: 0.5,
    rice: 0.5,
    pasta: 40,
    chickpeas: 0.25,
    tomato: 2,
  }),
  recipe(
    9026,
    'lunch',
    ['Pasta with tomato sauce', 'مكرونة بالصلصة', 'معكرونة بصلصة الطماطم'],
    [460, 86, 16, 7, 12, 25],
    {
      pasta: 100,
      tomato: 3,
      greens: 1,
    },
  ),
  recipe(9035, 'dinner', ['Chickpea salad', 'سلطة حمص'], [350, 54, 17, 8, 16, 10], {
    chickpeas: 1,
    cucumber: 1,
    tomato: 1,
    greens: 2,
  }),
  recipe(
    9036,
    'dinner',
    ['Tomato soup with bread', 'شوربة طماطم بالعيش', 'حساء الطماطم بالخبز'],
    [240, 46, 8, 3, 9, 25],
    {
      tomato: 4,
      carrots: 1,
      bread: 0.5,
    },
  ),
];

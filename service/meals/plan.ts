import type {
  MealElement,
  MealSection,
  NutritionDay,
  NutritionPlan,
  SupplementPlan,
} from '../../src/api/records';
import { MEAL_IDS } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import { INGREDIENTS, type Ingredient, type IngredientName } from './ingredients';
import { PREPARATION } from './preparation';
import { type Meal, RECIPES, type Recipe } from './recipes';
import { createAlternatives, createCart, createShoppingList } from './shopping';
import { firstDayOf, mealWeekOf, suits, type Wishes, wishesForThisWeek, wishesOf } from './wishes';

interface Slot {
  id: number;
  meal: Meal;
  name: Words;
  /** The answers about the number of meals a day that leave this one out. */
  notWith?: readonly string[];
}

/** In Ramadan, or all year round. Leaves two meals and a snack. */
const FASTING = ['syam', 'ramadan'];

const SLOTS: readonly Slot[] = [
  {
    id: MEAL_IDS.breakfast,
    meal: 'breakfast',
    name: ['Breakfast', 'الفطار', 'الفطور'],
    notWith: FASTING,
  },
  { id: MEAL_IDS.snack, meal: 'snack', name: ['Snack', 'سناك', 'وجبة خفيفة'], notWith: ['3', ...FASTING] },
  { id: MEAL_IDS.lunch, meal: 'lunch', name: ['Lunch', 'الغدا', 'الغداء'] },
  { id: MEAL_IDS.snack, meal: 'snack', name: ['Snack', 'سناك', 'وجبة خفيفة'], notWith: ['3', '4'] },
  { id: MEAL_IDS.dinner, meal: 'dinner', name: ['Dinner', 'العشا', 'العشاء'] },
];

const DAYS: readonly Words[] = [
  ['Saturday', 'السبت'],
  ['Sunday', 'الأحد'],
  ['Monday', 'الاثنين'],
  ['Tuesday', 'الثلاثاء'],
  ['Wednesday', 'الأربعاء'],
  ['Thursday', 'الخميس'],
  ['Friday', 'الجمعة'],
];

const milligrams = (grams: number) => Math.round(grams * 1000);

/** `wishes` decide which other ingredients are offered. */
export const createRecipe = (recipe: Recipe, wishes: Wishes, language: Language): MealElement => ({
  id: recipe.id,
  name: say(recipe.name, language),
  image: `m/${recipe.id}.jpg`,
  desc: say(PREPARATION[recipe.id].about, language),
  info: [
    {
      // The real service sends some of these numbers as strings.
      Energy: recipe.id % 2 ? recipe.energy : String(recipe.energy),
      Carbs: milligrams(recipe.carbs),
      Protein: milligrams(recipe.protein),
      Fat: String(milligrams(recipe.fat)),
      Fiber: milligrams(recipe.fiber),
    },
  ],
  recipe: {
    time: recipe.minutes,
    steps: PREPARATION[recipe.id].steps.map((step) => say(step, language)),
    ing: Object.entries(recipe.ingredients).map(([name, amount]) => {
      const ingredient: Ingredient = INGREDIENTS[name as IngredientName];
      return {
        element: say(ingredient.name, language),
        amount,
        gran: ingredient.unit,
        weight: amount * ingredient.grams,
        replaces: createAlternatives(ingredient, wishes, language),
      };
    }),
  },
});

/** How many recipes take turns at a meal. */
const VARIETY = 4;

const recipesFor = (meal: Meal, wishes: Wishes): Recipe[] =>
  RECIPES.filter((recipe) => recipe.meal === meal && suits(wishes, recipe)).slice(0, VARIETY);

/** The planned recipe, or the one that the user has chosen instead. */
function chooseRecipe({ program }: Account, recipes: Recipe[], turn: number): Recipe {
  const planned = recipes[turn % recipes.length];
  return recipes.find(({ id }) => id === program.recipes[planned.id]) ?? planned;
}

function createMeal(recipe: Recipe, slot: Slot, wishes: Wishes, language: Language): MealSection {
  const others = recipesFor(recipe.meal, wishes).filter((other) => other !== recipe);
  const element = createRecipe(recipe, wishes, language);
  const replaces = others.map((other) => createRecipe(other, wishes, language));
  return {
    element: { id: slot.id, name: say(slot.name, language) },
    items: [{ rep: 1, items: [{ gran: '1 whole', element, replaces }] }],
  };
}

/** The last section of a day, which isn't a meal. */
function createNotes(language: Language): MealSection {
  const name = say(['Good to know', 'ملحوظات', 'ملاحظات'], language);
  const desc = say(
    [
      'Vegetables and water are free: have as much as you like.',
      'الخضار والمية مفتوحين، من غير حدود.',
      'الخضار والماء بلا حدود.',
    ],
    language,
  );
  return {
    element: { id: MEAL_IDS.notes, name },
    items: [{ rep: 1, items: [{ gran: '', element: { name, desc, image: 'm/n.jpg', info: [] } }] }],
  };
}

/** The plan of this week or a later one: seven days, Saturday first. */
export function createMealPlan(account: Account, language: Language, weeksAhead = 0): NutritionPlan {
  const wishes = weeksAhead ? wishesOf(account) : wishesForThisWeek(account);
  const slots = SLOTS.filter(({ notWith }) => !notWith?.includes(wishes.count));
  const week = mealWeekOf(account) + weeksAhead;
  const days = DAYS.map((_, i) =>
    slots.map((slot) => chooseRecipe(account, recipesFor(slot.meal, wishes), week + i + SLOTS.indexOf(slot))),
  );
  const schedule = days.map(
    (recipes, i): NutritionDay => ({
      day: i + 1,
      week: 1,
      title: say(DAYS[i], language),
      notes: i
        ? ''
        : say(['Drink eight cups of water.', '٨ كوبايات مية في اليوم.', '٨ أكواب ماء في اليوم.'], language),
      sections: [
        ...recipes.map((recipe, slot) => createMeal(recipe, slots[slot], wishes, language)),
        createNotes(language),
      ],
    }),
  );
  // The real service sends the shopping list in one of two forms. Here "lite" members get the newer one.
  const newForm = account.membership === 'lite';
  return {
    weeks: 1,
    expire_date: firstDayOf(week + 1),
    cart: newForm ? createCart(days.flat(), wishes, language) : {},
    shopping_list: newForm ? {} : { 1: createShoppingList(days.flat(), wishes, language) },
    schedule,
  };
}

interface Dose {
  /** 0 and "optional" both mean that the dose is optional. */
  type: number | 'optional';
  gran: string;
  name: Words;
  notes: Words;
  image: string;
}

const SUPPLEMENTS: readonly { time: Words; doses: readonly Dose[] }[] = [
  {
    time: ['Morning', 'الصبح', 'صباحًا'],
    doses: [
      {
        type: 1,
        gran: '2 pills',
        name: ['Omega 3', 'أوميجا ٣'],
        notes: ['With breakfast and a glass of water.', 'مع الفطار وكوباية مية.', 'مع الفطور وكوب ماء.'],
        image: 'supplements/1.jpg',
      },
      {
        type: 0,
        gran: '1 pill',
        name: ['Vitamin D', 'فيتامين د'],
        notes: [
          'Helps the bones and the muscles, above all for those who see little sun during the week. Take it with food.',
          'بيساعد العظم والعضلات، خصوصًا مع قلة الشمس خلال الأسبوع. الأحسن يتاخد مع الأكل علشان الجسم يستفيد منه.',
          'يساعد العظام والعضلات، خصوصًا مع قلة الشمس خلال الأسبوع. الأفضل تناوله مع الطعام ليستفيد منه الجسم.',
        ],
        image: 'supplements/2.jpg',
      },
    ],
  },
  {
    time: ['After the workout', 'بعد التمرين'],
    doses: [
      {
        type: 'optional',
        gran: '2 scoops',
        name: ['Whey protein', 'واي بروتين'],
        notes: ['With water or milk.', 'مع مية أو لبن.', 'مع الماء أو الحليب.'],
        image: 'supplements/3.jpg',
      },
    ],
  },
  {
    time: ['Evening', 'بالليل', 'ليلًا'],
    doses: [
      {
        type: 1,
        gran: '1 pill',
        name: ['Magnesium', 'ماغنسيوم'],
        notes: ['', ''],
        image: 'supplements/4.jpg',
      },
    ],
  },
];

export const createSupplements = (language: Language): SupplementPlan => ({
  weeks: 1,
  schedule: [
    {
      sections: SUPPLEMENTS.map(({ time, doses }, i) => ({
        element: { id: i + 1, name: say(time, language) },
        items: [
          {
            rep: 1,
            items: doses.map(({ type, gran, name, notes, image }) => ({
              type,
              gran,
              notes: say(notes, language),
              element: { name: say(name, language), image },
            })),
          },
        ],
      })),
    },
  ],
});

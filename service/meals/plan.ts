/*
 * Turns the planned dishes of a week into the nested records that the app reads, with the texts in
 * one language. createMealPlan picks the wishes and the week, gets seven days of meals from
 * mealsOfWeek, and builds each day through createMeal and createRecipe, with the notes as its end.
 * The shopping data is made from the same portions as the schedule, so a swapped dish changes
 * both.
 */
import type { MealElement, MealSection, NutritionDay, NutritionPlan } from '../../src/api/records';
import { MEAL_IDS } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import { ingredientOf } from './ingredients';
import { type Dish, mealsOfWeek, type PlannedMeal } from './menu';
import { nutritionOf } from './portions';
import { PREPARATION } from './preparation';
import { createCart, createShoppingList } from './shopping';
import { createSubstitutes, nameInRecipe } from './substitutes';
import { firstDayOf, mealWeekOf, type Wishes, wishesForThisWeek, wishesOf } from './wishes';

/**
 * Indexed by the place of the day in mealsOfWeek, so the order has to stay: index 0, Saturday, is
 * sent as day 1.
 */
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
export function createRecipe({ recipe, portion }: Dish, wishes: Wishes, language: Language): MealElement {
  const { energy: exact, carbs, protein, fat, fiber } = nutritionOf(portion);
  // Whole, since the app rounds some of its figures up, and others to the nearest.
  const energy = Math.round(exact);
  // Each recipe needs an entry under its id. The type promises one for any number, so a missing
  // entry passes the compiler and throws here.
  const { about, steps } = PREPARATION[recipe.id];
  return {
    id: recipe.id,
    name: say(recipe.name, language),
    image: `m/${recipe.id}.jpg`,
    desc: say(about, language),
    info: [
      {
        // The real service sends some of these numbers as strings.
        Energy: recipe.id % 2 ? energy : String(energy),
        Carbs: milligrams(carbs),
        Protein: milligrams(protein),
        Fat: String(milligrams(fat)),
        Fiber: milligrams(fiber),
      },
    ],
    recipe: {
      time: recipe.minutes,
      steps: steps.map((step) => say(step, language)),
      ing: portion.map(([name, amount]) => {
        // The weight below is that of the amount in the recipe: 1.5 units of 100 grams give 150.
        // Unlike in boughtWeight, it isn't divided by `cooked`.
        const ingredient = ingredientOf(name);
        return {
          element: nameInRecipe(ingredient, language),
          amount,
          gran: ingredient.unit,
          weight: amount * ingredient.grams,
          replaces: createSubstitutes(name, amount, wishes, language),
        };
      }),
    },
  };
}

function createMeal(
  { slot, alternatives, ...dish }: PlannedMeal,
  wishes: Wishes,
  language: Language,
): MealSection {
  const element = createRecipe(dish, wishes, language);
  const replaces = alternatives.map((other) => createRecipe(other, wishes, language));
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
  // The wishes of this week can lag behind the latest answers, as need.test.ts shows. Zero weeks
  // ahead has to go through them, or a new answer would change the meals in the middle of a week.
  const wishes = weeksAhead ? wishesOf(account) : wishesForThisWeek(account);
  const week = mealWeekOf(account) + weeksAhead;
  const days = mealsOfWeek(week, wishes, account.program.recipes);
  const schedule = days.map(
    (meals, i): NutritionDay => ({
      day: i + 1,
      week: 1,
      title: say(DAYS[i], language),
      notes: i
        ? ''
        : say(['Drink eight cups of water.', '٨ كوبايات مية في اليوم.', '٨ أكواب ماء في اليوم.'], language),
      sections: [...meals.map((meal) => createMeal(meal, wishes, language)), createNotes(language)],
    }),
  );
  // These are the dishes on the plan after any swap, without the alternatives. A dish served twice
  // stays in the list twice, once for each serving.
  const portions = days.flat().map(({ portion }) => portion);
  // The real service sends the shopping list in one of two forms. Here "lite" members get the newer one.
  const newForm = account.membership === 'lite';
  // The plan ends where the following week begins: week 10 expires on firstDayOf(11). Key 1 of the
  // shopping list matches the `week: 1` of each day, whatever the real week number is.
  return {
    weeks: 1,
    expire_date: firstDayOf(week + 1),
    cart: newForm ? createCart(portions, wishes, language) : {},
    shopping_list: newForm ? {} : { 1: createShoppingList(portions, wishes, language) },
    schedule,
  };
}

/*
 * Serves the meal plans, supplements, samples and questions, and takes the swaps and ratings that
 * go with them. Plans are created again for each request from the account, so a route that changes
 * something edits the account and leaves the rest to the next plan request. Swaps live in
 * `program.recipes`, which maps a recipe to the dish that now stands in its place.
 */
import type { Account } from '../accounts/account';
import { localDay } from '../accounts/days';
import { bodyOf, keeper, languageOf, type Routes } from '../app';
import { mealsOfWeek } from './menu';
import { createMealPlan, createRecipe } from './plan';
import { createQuestions } from './questions';
import { RECIPES } from './recipes';
import { createSupplements } from './supplements';
import { releaseThisWeek, wishesOf } from './wishes';

/** Number of days with a rated meal that earn a streak. */
const STREAK_DAYS = 7;

/**
 * A set, so that several ratings on one day count once.
 */
const ratedDaysOf = keeper('ratedDays', (_: Account) => new Set<string>());

export const mealRoutes: Routes = (app, { signedIn, settings }) => {
  for (const path of ['/api/nut_program', '/api/nut_program_refresh'])
    app.get(path, signedIn, (c) => c.json(createMealPlan(c.var.account, languageOf(c))));

  // The 1 asks for the week after the current one.
  app.get('/api/nut_program_nw', signedIn, (c) => c.json(createMealPlan(c.var.account, languageOf(c), 1)));

  app.get('/api/nut_program_clear', signedIn, (c) => {
    // Forgetting the swaps and releasing the week together lets new answers reach the current plan
    // at once.
    c.var.account.program.recipes = {};
    releaseThisWeek(c.var.account);
    return c.json({ status: true });
  });

  app.get('/api/suppl_program', signedIn, (c) => c.json(createSupplements(c.var.account, languageOf(c))));

  app.put('/api/sub/replace_element', signedIn, (c) => {
    const { from, to } = bodyOf<{ from: number; to: number }>(c);
    // The table of recipes has numeric ids and the comparison is strict, so ids sent as text have
    // to be converted.
    const [one, other] = [Number(from), Number(to)];
    const { program } = c.var.account;
    // The two change places, so that a swap can be undone and no dish takes over the week.
    for (const { id } of RECIPES) {
      // The current dish is compared, not the original one. After 3 and 5 change places, swapping
      // 5 with 7 gives 3 the dish 7, because 3 shows 5 by then.
      const dish = program.recipes[id] ?? id;
      if (dish === one) program.recipes[id] = other;
      if (dish === other) program.recipes[id] = one;
    }
    return c.json({ status: true });
  });

  app.post('/api/feedback', signedIn, (c) => {
    const days = ratedDaysOf(c.var.account);
    const before = days.size;
    days.add(localDay(c.var.account.user.info));
    // Only the first rating of a day makes the set grow, so the 7th and the 14th day report a
    // streak once. The days need not be consecutive.
    return c.json({ meal_streak: days.size > before && days.size % STREAK_DAYS === 0 ? 1 : 0 });
  });

  app.get('/api/elementv2/nutSample', signedIn, (c) => {
    // Four meals whatever the user chose, so that each kind of meal is among the samples.
    const wishes = { ...wishesOf(c.var.account), count: '4' };
    const [day] = mealsOfWeek(0, wishes);
    const samples = day.flatMap((meal) => [meal, meal.alternatives[0]]);
    return c.json(samples.map((dish) => createRecipe(dish, wishes, languageOf(c))));
  });

  app.get('/api/elementv2/nutScript', (c) =>
    c.json(createQuestions(languageOf(c), settings.fixed_meals === true)),
  );
};

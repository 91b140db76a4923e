/*
 * Plays two journeys in every entry of `LANGUAGES`: one finishes, rates and repeats a day of
 * meals, the other swaps a meal while the service is slow and then while it refuses. Both reset
 * the service first and hand the result to `skipMealTour` before they sign in. After that they act
 * on the page by the labels that `say` gives for the language. Through `control` they set faults
 * in the service and read its log, so that they can count requests as well as look at the screen.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import {
  chooseLanguage,
  control,
  doubleTapIsOver,
  LANGUAGES,
  resetService,
  signIn,
  skipMealTour,
} from './app';

const SWAP = '/api/sub/replace_element';

/** The next Monday: later days of the plan's week are still to come, and the service has no values for it yet. */
function monday(): Date {
  const day = new Date();
  // `(getDay() + 6) % 7` is the number of days since Monday. On a Wednesday that is (3 + 6) % 7 =
  // 2, so 5 days are added; on a Sunday it is 6, so 1 day is added. On a Monday it is 0 and the
  // result is a week later, not the same day.
  day.setDate(day.getDate() + 7 - ((day.getDay() + 6) % 7));
  day.setHours(10, 0, 0, 0);
  return day;
}

for (const language of LANGUAGES) {
  const { say } = language;

  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('a member reads a recipe, finishes and rates the meal, and has the day once more', async ({
      page,
      request,
    }) => {
      await skipMealTour(request, await resetService(request));
      const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
      // A locator searches anew at each use, so `first()` and `last()` follow the order that the
      // meals have at that moment.
      const meals = page.getByRole('button').filter({ hasText: say('nutrition.meal.showMeal.female') });
      // The clock must be set before the app is used, or the plan would be opened at the real
      // date.
      await page.clock.install({ time: monday() });
      await chooseLanguage(page, language);
      await signIn(page, language);
      await page.getByRole('tab', { name: say('trivona.tab.nutrition') }).tap();

      // `textContent` waits for the element but not for its full text. Waiting for the calories
      // first makes sure that `first` holds a loaded meal, as it is compared twice below.
      await expect(meals.first()).toContainText(say('count.calorie.many'));
      const first = (await meals.first().textContent()) ?? '';
      await meals.first().tap();
      await page.getByText(say('Nutrition.MealDetails.tabs.howToPrepare')).tap();
      await button('Nutrition.MealDetails.finishMeal').tap();
      await expect(
        page.getByRole('heading', { name: say('Nutrition.MealFeedbackPopup.title') }),
      ).toBeVisible();
      await doubleTapIsOver(page);
      await button('Nutrition.MealFeedbackPopup.happy').tap();
      const log = async (path: string) =>
        (await control(request, `log?path=${path}`, undefined, 'GET')).json();
      // The request may arrive after the tap has returned, hence the poll. The length of 1 also
      // shows that one tap sends one rating.
      await expect.poll(() => log('/api/feedback')).toHaveLength(1);
      // Finished meals move to the end.
      await expect(meals.last()).toHaveText(first);
      await expect(page.getByRole('progressbar')).not.toHaveAttribute('aria-valuenow', '0');

      await button('Nutrition.RepeatMeals.repeatDay.female').tap();
      await doubleTapIsOver(page);
      await page.getByRole('checkbox').last().tap();
      await button('Nutrition.RepeatMeals.save').tap();
      await doubleTapIsOver(page);
      await button('Nutrition.RepeatMeals.yesIwantRepeat').tap();
      await expect(page.getByText(say('Nutrition.RepeatMeals.done'), { exact: true })).toBeVisible();
      // Nothing is tapped between these two checks, so the message has to go away by itself.
      await expect(page.getByText(say('Nutrition.RepeatMeals.done'), { exact: true })).toBeHidden();
      await page.getByRole('tab', { name: say('days.7.name') }).tap();
      await expect(button('Nutrition.RepeatMeals.cancelRepeatDay')).toBeVisible();
      // The finished meal is now last on its own day, but on the repeated day it comes first
      // again.
      await expect(meals.first()).toHaveText(first);
    });

    test('a meal is swapped on a slow line, and a refused swap is told', async ({ page, request }) => {
      await skipMealTour(request, await resetService(request));
      await chooseLanguage(page, language);
      await signIn(page, language);
      await page.getByRole('tab', { name: say('trivona.tab.nutrition') }).tap();
      const dish = page.getByTestId('dish').first();
      const swapTo = async (place: number) => {
        // The accessible name continues after the comma, so the pattern fixes just its beginning.
        const change = new RegExp(`^${say('Nutrition.MealDetails.changeMeal.female')}, `);
        await page.getByRole('button', { name: change }).first().tap();
        await doubleTapIsOver(page);
        const other = page.getByTestId('alternative').nth(place);
        // The name is read before the tap, while the alternative is surely still on the screen.
        const name = await other.getByTestId('name').innerText();
        await other.tap();
        // Two quick clicks on purpose: the log is checked below to hold a single request in spite
        // of them.
        await page.getByText(say('Nutrition.MealDetails.replaceMeal.female')).dblclick();
        return name;
      };
      // The delay keeps the first answer away while the second click arrives. `times: 1` leaves
      // the later swap without it.
      await control(request, 'faults', { path: SWAP, delay: 1500, times: 1 });
      const first = await swapTo(0);
      await expect(dish).toHaveText(first);
      expect(await (await control(request, `log?path=${SWAP}`, undefined, 'GET')).json()).toHaveLength(1);

      await control(request, 'faults', { path: SWAP, status: 400, times: 1 });
      // The returned name is dropped, because the refused swap must leave the dish as `first`.
      await swapTo(1);
      await expect(page.getByText(say('failure.tryAgain.female'))).toBeVisible();
      await expect(dish).toHaveText(first);
    });
  });
}

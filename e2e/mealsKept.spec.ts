/*
 * Ends the browser right after the steps of a member and checks that the result is there on the
 * next start. `reopen` does this four times: after finishing a meal, rating it, repeating the day
 * and cancelling a repeat. It replaces the shared variable `page`, which the other helpers read
 * when they are called, so they act on the newest page. The profile on disk and the service carry
 * the state from one start to the next.
 */
import { expect, type Page } from '@playwright/test';
import { control, doubleTapIsOver, LANGUAGES, resetService, skipMealTour, startSignedIn } from './app';
import { test } from './onDisk';

/**
 * The patterns `/^Fri/` and "Next week's meals" below are English and depend on this choice.
 */
const [, english] = LANGUAGES;
const { say } = english;

test.use({ locale: english.locale });

/** The next Tuesday: from Tuesday on, the meals of the next week can be opened. */
function tuesday(): Date {
  const day = new Date();
  // `(getDay() + 5) % 7` counts the days since Tuesday. On a Friday it is (5 + 5) % 7 = 3, so 4
  // days are added; on a Tuesday it is 0, so the result is a week ahead.
  day.setDate(day.getDate() + 7 - ((day.getDay() + 5) % 7));
  day.setHours(10, 0, 0, 0);
  return day;
}

test('a browser that ends at once forgets no finished meal, no rating and no repeated day', async ({
  page: first,
  request,
  restart,
}) => {
  // Triples the time limit, as the browser is started again four times.
  test.slow();
  let page = first;
  const now = tuesday();
  const token = await resetService(request);
  await skipMealTour(request, token);
  const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
  // Dishes that are in the document but hidden must not count, or `first()` and `last()` could
  // pick one of them.
  const dishes = () => page.getByTestId('dish').filter({ visible: true });
  const question = () => page.getByRole('heading', { name: say('Nutrition.MealFeedbackPopup.title') });
  const openMeals = async () => {
    await page.getByRole('tab', { name: say('trivona.tab.nutrition') }).tap();
    // Waits for the third dish, so that the list isn't read while it is still being filled.
    await expect(dishes().nth(2)).toBeVisible();
  };
  const reopen = async () => {
    page = await restart();
    // The new page knows nothing of the earlier clock. It has to be installed before `goto`, or
    // the app would start on the real date.
    await page.clock.install({ time: now });
    await page.goto('/');
    await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
    await openMeals();
  };
  const chooseFriday = async (on: Page) => {
    // A page that has just opened takes no touch.
    await doubleTapIsOver(on);
    await on.getByRole('tab', { name: /^Fri/ }).tap();
  };

  await page.clock.install({ time: now });
  await startSignedIn(page, english, token);
  await openMeals();
  const breakfast = await dishes().first().innerText();
  await dishes().first().tap();
  await doubleTapIsOver(page);
  // The browser is ended straight after this, with no wait for an answer or a change on the
  // screen.
  await button('Nutrition.MealDetails.finishMeal').dblclick();

  await reopen();
  await expect(question()).toBeVisible();
  await expect(dishes().last()).toHaveText(breakfast);
  await doubleTapIsOver(page);
  await button('Nutrition.MealFeedbackPopup.happy').tap();
  await expect(question()).toBeHidden();

  await reopen();
  await button('Nutrition.RepeatMeals.repeatDay.female').tap();
  // By now, a question about the rated meal would show again.
  await doubleTapIsOver(page);
  await expect(question()).toBeHidden();
  await page.getByRole('checkbox').last().tap();
  await button('Nutrition.RepeatMeals.save').tap();
  await doubleTapIsOver(page);
  await button('Nutrition.RepeatMeals.yesIwantRepeat').tap();
  await expect(page.getByText(say('Nutrition.RepeatMeals.done'), { exact: true })).toBeVisible();

  await reopen();
  await page.getByRole('button', { name: "Next week's meals", exact: true }).tap();
  await expect(page.getByRole('heading', { name: 'Next week' })).toBeVisible();
  await chooseFriday(page);
  await button('Nutrition.RepeatMeals.cancelRepeatDay').tap();
  await doubleTapIsOver(page);
  await button('Nutrition.RepeatMeals.noIWantCancelRepeat').tap();
  await expect(page.getByText(say('Nutrition.RepeatMeals.cancel.title'), { exact: true })).toBeVisible();

  await reopen();
  // Opened without going to the next week: the cancelling above concerned that week, and this
  // week's Friday must still be repeated.
  await chooseFriday(page);
  await expect(dishes().first()).toHaveText(breakfast);
  await expect(button('Nutrition.RepeatMeals.cancelRepeatDay')).toBeVisible();
  const ratings = await control(request, 'log?path=/api/feedback', undefined, 'GET');
  // One rating over all the starts: no restart may send it a second time.
  expect(await ratings.json()).toHaveLength(1);
});

/*
 * Walks through the list of quick workouts in each language, from the full list to a workout that
 * can be started. On the way it opens the page behind a "see more" button, which is shown in an
 * iframe, and comes back from it. Waits for the end of a double tap stand between taps that follow
 * a change of screen.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, skipMealTour, startSignedIn } from './app';

const WORKOUT = { rtl: 'عشر دقائق سريعة', ltr: 'Fast 10' };

for (const language of LANGUAGES) {
  const { dir, say } = language;
  test(`a member finds a quick workout and opens it (${dir})`, async ({ page, request }) => {
    const token = await resetService(request);
    await skipMealTour(request, token);
    await startSignedIn(page, language, token);
    await page.getByRole('tab', { name: say('trivona.tab.more') }).tap();

    // The name joins the button's own text and the title of its list, which tells it from other
    // buttons that show all.
    const all = `${say('More.showAll.text')}: ${say('Quick.workouts.text')}`;
    await page.getByRole('button', { name: all }).tap();
    await doubleTapIsOver(page);
    await page
      .getByRole('button', { name: say('Full.body.text') })
      .last()
      .tap();
    await doubleTapIsOver(page);

    await page.getByRole('button', { name: say('popup.seeMore.title.female') }).tap();
    const site = page.frameLocator('iframe');
    await expect(site.getByRole('heading')).toBeVisible();
    await page
      .getByRole('button', { name: say('screen.back') })
      .last()
      .tap();
    await doubleTapIsOver(page);

    // A direction without an entry in WORKOUT would give undefined, and the query would then
    // accept a button of whatever name.
    const name = WORKOUT[dir as keyof typeof WORKOUT];
    await page.getByRole('button', { name }).tap();
    const start = say('FastWorkouts.singleWorkout.startWorkout.button');
    await expect(page.getByRole('button', { name: start })).toBeVisible();
  });
}

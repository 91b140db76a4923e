/*
 * Follows a member in each language through the workout programme, the shopping list and the
 * supplements. It is one long walk: each part starts from where the one before ended, so a screen
 * left open would block the next tab. The checks look at what is shown or ticked on the screen,
 * not at the service's data.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, skipMealTour, startSignedIn } from './app';

for (const language of LANGUAGES) {
  const { say } = language;

  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('a member reads about her program, shops for the week and looks up her supplements', async ({
      page,
      request,
    }) => {
      const token = await resetService(request);
      await skipMealTour(request, token);
      // Without exact, a part of the name is enough, so these also match buttons and tabs with
      // further text.
      const button = (key: string) => page.getByRole('button', { name: say(key) });
      const tab = (key: string) => page.getByRole('tab', { name: say(key) });
      await startSignedIn(page, language, token);

      await tab('trivona.tab.workouts').tap();
      await button('workout.week.programDetails').tap();
      await button('read.more.text').first().tap();
      await expect(page.getByText(say('program.details.at.phase.end'))).toBeVisible();
      await button('screen.back').tap();

      await tab('trivona.tab.nutrition').tap();
      await tab('Nutrition.ShoppingList.title').tap();
      // Tapped and then read again, so the tick has to show on the item itself.
      await page.getByRole('checkbox').first().tap();
      await expect(page.getByRole('checkbox').first()).toBeChecked();
      await button('meal.details.change.meal.option.text').first().tap();
      await expect(
        page.getByRole('heading', { name: say('meal.details.change.meal.option.text') }),
      ).toBeVisible();

      await doubleTapIsOver(page);
      // Leaves the choice of meals, because the tabs are needed next.
      await page.keyboard.press('Escape');

      await tab('Nutrition.buttons.nutrProgram').tap();
      await button('supplement.card.title').tap();
      // Accepts the name in either script, so one pattern serves both languages.
      await page.getByRole('button', { name: /Omega|أوميجا/ }).tap();
      const supplement = page.getByRole('dialog');
      await expect(supplement.getByText(/Omega|أوميجا/)).toBeVisible();
      // The coach's note begins at the side where reading starts.
      const note = supplement.getByText(/With a glass|مع كوباية/);
      // Compares the computed style, in which a value of "start" stays "start", so the note must
      // be given left or right outright.
      await expect(note).toHaveCSS('text-align', language.dir === 'rtl' ? 'right' : 'left');
    });
  });
}

import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, LANGUAGES, resetService, signIn, skipMealTour } from './app';

for (const language of LANGUAGES) {
  const { say } = language;

  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('a member reads about her program, shops for the week and looks up her supplements', async ({
      page,
      request,
    }) => {
      await skipMealTour(request, await resetService(request));
      const button = (key: string) => page.getByRole('button', { name: say(key) });
      const tab = (key: string) => page.getByRole('tab', { name: say(key) });
      await chooseLanguage(page, language);
      await signIn(page, language);

      await tab('trivona.tab.workouts').tap();
      await button('workout.week.programDetails').tap();
      await button('read.more.text').first().tap();
      await expect(page.getByText(say('program.details.at.phase.end'))).toBeVisible();
      await button('screen.back').tap();

      const openList = async () => {
        await tab('trivona.tab.nutrition').tap();
        await tab('Nutrition.ShoppingList.title').tap();
      };
      await openList();
      await page.getByRole('checkbox').first().tap();
      await expect(page.getByRole('checkbox').first()).toBeChecked();
      await button('meal.details.change.meal.option.text').first().tap();
      await expect(
        page.getByRole('heading', { name: say('meal.details.change.meal.option.text') }),
      ).toBeVisible();

      // In the shop, the app may have been closed meanwhile.
      await page.reload();
      await openList();
      await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);

      await tab('Nutrition.buttons.nutrProgram').tap();
      await button('supplement.card.title').tap();
      await page.getByRole('button', { name: /Omega|أوميجا/ }).tap();
      // The coach's note in the viewer, over the one in the list.
      await expect(page.getByText(/glass of water|كوباية مية/)).toHaveCount(2);
    });
  });
}

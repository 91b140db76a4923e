import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, startSignedIn } from './app';

for (const language of LANGUAGES) {
  const { name, say, locale } = language;
  test.describe(name, () => {
    test.use({ locale });

    test('a member finds her challenges on the home and behind More, and the people in them', async ({
      page,
      request,
    }) => {
      await startSignedIn(page, language, await resetService(request));
      const enter = page.getByRole('button', { name: say('challenges.openChallenge.female') });
      await expect(page.getByRole('heading', { name: say('challenges.currentChallenge') })).toBeVisible();
      await enter.click();
      const member = name === 'English' ? 'Heba Mostafa' : 'هبة مصطفى';
      await page.getByRole('button', { name: member }).first().click();
      await expect(page.getByRole('heading', { name: member })).toBeVisible();
      await expect(page.getByRole('heading', { name: say('AchievementCard.title') })).toBeVisible();
      await doubleTapIsOver(page);
      await page.getByRole('button', { name: say('screen.back') }).click();
      await expect(page.getByRole('heading', { name: member })).toBeHidden();
      await page.goBack();

      await page.getByRole('tab', { name: say('trivona.tab.more') }).click();
      await page.getByRole('button', { name: say('More.showAll.text'), exact: true }).click();
      for (const section of ['Challenges.mine', 'Challenges.upcoming', 'Challenges.previous'])
        await expect(page.getByRole('heading', { name: say(section), exact: true })).toBeVisible();
      await page.getByRole('button', { name: say('challenges.expiredChallenge') }).click();
      await expect(page.getByRole('heading', { name: say('Challenges.mine') })).toBeHidden();
    });
  });
}

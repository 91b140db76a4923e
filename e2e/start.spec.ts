import { expect, type Page, test } from '@playwright/test';
import texts from '../assets/texts/start.json';

const SERVICE = process.env.SERVICE ?? 'http://localhost:4010';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Counts how often the page starts anew. */
function countStarts(page: Page): () => number {
  let starts = 0;
  page.on('domcontentloaded', () => starts++);
  return () => starts;
}

async function chooseLanguage(page: Page, name: string, goOn: string) {
  await page.goto('/');
  await expect(page.getByText('Choose App Language')).toBeVisible();
  await expect(page.getByRole('button')).toBeDisabled();
  await page.getByRole('radio', { name }).click();
  await page.getByRole('button', { name: goOn }).click();
}

test.beforeEach(({ request }) => request.post(`${SERVICE}/control/reset`, { data: {} }));

for (const { locale, language, goOn, dir, words } of [
  { locale: 'ar-EG', language: 'عربي', goOn: 'التالي', dir: 'rtl', words: 'ar' },
  { locale: 'en-GB', language: 'English', goOn: 'Next', dir: 'ltr', words: 'en' },
] as const) {
  const say = (key: keyof typeof texts) => (texts[key] as Record<string, string>)[words] ?? texts[key].eg;

  test.describe(language, () => {
    test.use({ locale });

    test('first start, sign-in, tabs, and the return without the service', async ({ page }) => {
      const starts = countStarts(page);
      await chooseLanguage(page, language, goOn);

      const [address, password] = [
        page.getByLabel(say('start.email')),
        page.getByLabel(say('start.password')),
      ];
      await address.fill('sara@example.com');
      await password.fill('wrong');
      await password.press('Enter');
      await expect(page.getByRole('alert')).toHaveText(/.+/);
      await password.fill('trivona1');
      await page.getByRole('button', { name: say('start.signIn') }).click();

      const workout = page.getByTestId('todayWorkout');
      await expect(workout).toHaveText(/.+/);
      const title = await workout.innerText();
      await expect(page.getByText(say('start.meals'))).toBeVisible();

      await tab(page, 'التغذية').click();
      await expect(page.getByRole('heading', { name: 'التغذية' })).toBeVisible();
      await expect(workout).toBeHidden();
      // The back button is the back key, and the address stays as it is.
      await page.goBack();
      await expect(workout).toBeVisible();
      expect(new URL(page.url()).pathname).toBe('/');

      // Nothing has started the page again: the browser's direction was the language's.
      expect(starts()).toBe(1);
      await expect(page.locator('html')).toHaveAttribute('dir', dir);

      await page.route(`${SERVICE}/**`, (route) => route.abort());
      await page.reload();
      await expect(workout).toHaveText(title, { timeout: 20_000 });
      await expect(tab(page, 'تريفونا')).toHaveAttribute('aria-selected', 'true');
    });
  });
}

test('choosing a language of the other direction turns the page once', async ({ page }) => {
  const starts = countStarts(page);
  await chooseLanguage(page, 'English', 'Next');
  await expect(page.getByLabel(texts['start.email'].en)).toBeVisible({ timeout: 20_000 });
  await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
  expect(starts()).toBe(2);
});

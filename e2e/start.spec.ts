/*
 * Takes the app from its first screen to the home page: for each entry of LANGUAGES a member
 * chooses the language, signs in with a wrong and then a right password, and opens the app again
 * while requests to the service are aborted. Two more tests cover a change of text direction and a
 * return to the language choice. Page loads are the shared measure: each test attaches the counter
 * before its first navigation and reads it later. The service is reset before each test.
 */
import { expect, type Page } from '@playwright/test';
import standardArabic from '../src/i18n/built/ar.json';
import {
  chooseLanguage,
  control,
  LANGUAGES,
  programIsSaved,
  resetService,
  serviceAddress,
  skipMealTour,
} from './app';
import { test } from './onDisk';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Counts how often the page is loaded. */
function countStarts(page: Page): () => number {
  // Loads that happened before this call are missed, so call it before the first navigation. It
  // returns a function, not a number, because the total is read later. History steps within the
  // same document don't fire the event.
  let starts = 0;
  page.on('domcontentloaded', () => starts++);
  return () => starts;
}

test.beforeEach(async ({ request }) => {
  // The inner call runs first: its result is what skipMealTour needs, so the two can't run side by
  // side.
  await skipMealTour(request, await resetService(request));
});

for (const language of LANGUAGES) {
  const { locale, name, dir, say } = language;

  test.describe(name, () => {
    test.use({ locale });

    test('a member signs in, sees the program, and again without the service', async ({ page }) => {
      const starts = countStarts(page);
      await chooseLanguage(page, language);
      await page.getByRole('button', { name: say('Intro.buttons.haveAccount') }).click();
      await page.getByRole('button', { name: say('Signin.mainButton.loginWithEmail') }).click();

      await page.getByRole('textbox', { name: say('AuthCommon.inputs.email') }).fill('sara@example.com');
      const password = page.getByLabel(say('AuthCommon.inputs.password'));
      await password.fill('wrong');
      await password.press('Enter');
      // The wording is left open; some text is enough. Waiting for it also makes sure that the
      // wrong password was answered before the right one is filled in.
      await expect(page.getByRole('dialog').getByRole('alert')).toHaveText(/.+/);
      await password.fill('trivona1');
      await page.getByRole('button', { name: say('Signin.mainButton.login'), exact: true }).click();

      const workout = page.getByTestId('todayWorkout');
      await expect(workout).toHaveText(/.+/);
      // Kept for the comparison after the reload: the same workout has to come back, not just some
      // text.
      const title = await workout.innerText();
      await expect(page.getByRole('heading', { name: say('TaskList.header.female') })).toBeVisible();

      // Not another tab: the others start with a hint, which the back button would close first.
      await tab(page, say('trivona.tab.more')).click();
      await expect(page.getByRole('heading', { name: say('trivona.tab.more') })).toBeVisible();
      await expect(workout).toBeHidden();
      // The browser's back button works like a phone's back key. The address doesn't change.
      await page.goBack();
      await expect(workout).toBeVisible();
      expect(new URL(page.url()).pathname).toBe('/');

      // No reload was needed, because the browser's language has the same direction.
      expect(starts()).toBe(1);
      await expect(page.locator('html')).toHaveAttribute('dir', dir);

      // Has to come before the requests are cut off. After the reload, the title can only come
      // from what the browser has kept.
      await programIsSaved(page);
      await page.route(serviceAddress, (route) => route.abort());
      await page.reload();
      await expect(workout).toHaveText(title, { timeout: 20_000 });
      await expect(tab(page, say('trivona.tab.trivona'))).toHaveAttribute('aria-selected', 'true');
    });
  });
}

test('choosing a language of the other direction turns the page once', async ({ page }) => {
  const starts = countStarts(page);
  const [, english] = LANGUAGES;
  // Until the choice, the app is in Arabic, like the phone.
  await chooseLanguage(page, english);
  // Finding the English button first means that the second load is through before the count is
  // read: one load for the start, one for the change of direction.
  await expect(page.getByRole('button', { name: english.say('Intro.buttons.haveAccount') })).toBeVisible({
    timeout: 20_000,
  });
  await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
  expect(starts()).toBe(2);
});

test('the Gulf reads Standard Arabic; going back to the choice and on again starts nothing anew', async ({
  page,
  request,
}) => {
  await control(request, 'settings', { ipcountry: 'KW' }, 'PATCH');
  const starts = countStarts(page);
  const [{ name }] = LANGUAGES;
  // Reads the texts straight from the built file, because the first language's own `say` isn't
  // what this country should see. The key type rejects keys that the file doesn't have.
  const button = (key: keyof typeof standardArabic) =>
    page.getByRole('button', { name: standardArabic[key], exact: true });
  // The wait is set up together with the navigation. Started afterwards, it could miss a response
  // that has already arrived.
  await Promise.all([page.waitForResponse(/startupdata/), page.goto('/')]);

  await page.getByRole('radio', { name }).click();
  await button('QuestionSystem.continueBtn').click();
  await expect(button('Intro.buttons.notHavingAccount')).toBeVisible();
  await button('screen.back').click();
  await expect(page.getByRole('radio', { name })).toBeChecked();
  await button('QuestionSystem.continueBtn').click();
  // The choice has to be gone before the next check, so that a screen still on its way out isn't
  // taken for the result.
  await expect(button('QuestionSystem.continueBtn')).toBeHidden();
  await expect(button('Intro.buttons.notHavingAccount')).toBeVisible();
  expect(starts()).toBe(1);
});

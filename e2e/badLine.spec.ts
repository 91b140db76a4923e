import { expect, type Page, type Route } from '@playwright/test';
import { chooseLanguage, LANGUAGES, programIsSaved, resetService, serviceAddress, signIn } from './app';
import { test } from './onDisk';

const [, english] = LANGUAGES;
const { locale, say } = english;
const button = (page: Page, key: string) => page.getByRole('button', { name: say(key) });

test.use({ locale });
test.beforeEach(({ request }) => resetService(request));

const FAULTS: Record<string, (route: Route) => unknown> = {
  'never answers': () => undefined,
  'is out of reach': (route) => route.abort(),
  'is hidden behind a web page': (route) =>
    route.fulfill({ contentType: 'text/html', body: '<html><body>Welcome to our Wi-Fi</body></html>' }),
};

test('whatever becomes of the service, a member sees the program and somebody new the intro', async ({
  page,
  context,
  browser,
  baseURL,
}) => {
  await chooseLanguage(page, english);
  await signIn(page, english);
  await programIsSaved(page);
  for (const [name, spoil] of Object.entries(FAULTS)) {
    await test.step(`the service ${name}`, async () => {
      await context.route(serviceAddress, spoil);
      // The `load` event would wait for the service's pictures.
      await page.reload({ waitUntil: 'commit' });
      await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
    });
  }
  const elsewhere = await browser.newContext({ baseURL, locale });
  await elsewhere.route(serviceAddress, FAULTS['never answers']);
  const first = await elsewhere.newPage();
  await chooseLanguage(first, english);
  await expect(button(first, 'Intro.buttons.notHavingAccount')).toBeVisible();
  await elsewhere.close();
});

test('a screen that has gone with a new release comes with the page that knows the new one', async ({
  page,
}) => {
  let isOld = true;
  // Some hosts answer every unknown address with the app's own page.
  const gone = { contentType: 'text/html', body: '<!doctype html>' };
  await page.route(/\/Quiz-/, (route) => (isOld ? route.fulfill(gone) : route.continue()));
  await chooseLanguage(page, english);
  await expect(button(page, 'Intro.buttons.notHavingAccount')).toBeVisible();
  await page.waitForFunction(() => performance.now() > 10_000);
  page.once('domcontentloaded', () => {
    isOld = false;
  });
  await button(page, 'Intro.buttons.notHavingAccount').click();
  await button(page, 'navigation.tryAgain').click();
  await expect.poll(() => isOld).toBe(false);
  await button(page, 'Intro.buttons.notHavingAccount').click();
  await expect(page.getByText(say('Quiz.whatIsUrGender'))).toBeVisible();
});

test('a page that has lost its main script starts again; one that is only slow does not', async ({
  page,
}) => {
  let starts = 0;
  page.on('domcontentloaded', () => starts++);
  const main = /\/web\/index-/;
  await page.route(main, (route) => route.abort());
  await page.goto('/');
  await page.unroute(main);
  await page.route(main, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 4000));
    await route.continue();
  });
  await expect(page.getByText('Choose App Language')).toBeVisible({ timeout: 20_000 });
  expect(starts).toBe(2);
});

/** Successful answers without the requested content. */
const EMPTY_ANSWERS: Record<string, string> = {
  'a web page': '<!doctype html><p>Welcome to our Wi-Fi</p>',
  nothing: '',
};

for (const [name, body] of Object.entries(EMPTY_ANSWERS))
  test(`a first visit goes on after ${name} in place of a script, of the texts and of a screen`, async ({
    page,
  }) => {
    for (const file of [/\/web\/index-/, /\/web\/en-/, /\/web\/Intro-/])
      await page.route(file, (route) => route.fulfill({ contentType: 'text/html', body }), { times: 1 });
    await page.goto('/');
    await page.getByRole('radio', { name: english.name }).click({ timeout: 20_000 });
    await page.getByRole('button').click();
    await expect(button(page, 'Intro.buttons.haveAccount')).toBeVisible();
  });

test('texts whose request hangs are asked for again', async ({ page }) => {
  const texts = /\/web\/en-/;
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('radio', { name: english.name }).waitFor();
  await page.route(texts, () => undefined, { times: 1 });
  const asked = page.waitForRequest(texts);
  await page.getByRole('radio', { name: english.name }).click();
  await page.getByRole('button').click();
  await asked;
  await page.clock.runFor(32_000);
  await expect(button(page, 'Intro.buttons.haveAccount')).toBeVisible();
});

test.describe('on a phone that speaks Arabic', () => {
  test.use({ locale: 'ar-EG' });

  test('English chosen without a connection goes on once it is back', async ({ page, context }) => {
    await Promise.all([page.waitForResponse(/startupdata/), page.goto('/')]);
    await expect(page.getByText('Choose App Language')).toBeVisible();
    await context.setOffline(true);
    await page.getByRole('radio', { name: english.name }).click();
    await page.getByRole('button').click();
    await page.waitForTimeout(5000);
    await context.setOffline(false);
    await expect(button(page, 'Intro.buttons.haveAccount')).toBeVisible();
  });
});

/*
 * Follows a phone through its first visits: the picture that the page shows before the app has
 * started, the choice of a language, and the way on to the intro. The tests create the moments in
 * between by holding or refusing the files of the app or of one language, and then look at what
 * the user can still do. `hold` has to be awaited before the step that requests the files, and the
 * function it returns lets them through. The service is reset before each test, because one of
 * them changes its settings.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './accessible';
import { control, LANGUAGES, resetService } from './app';

const [, english] = LANGUAGES;
const { say } = english;

const SIZES = [
  [320, 568],
  [360, 640],
  [390, 844],
  [412, 732],
  [430, 932],
];

test.beforeEach(({ request }) => resetService(request));

/** Holds answers back until the returned function is called. */
async function hold(page: Page, files: RegExp): Promise<() => void> {
  // Only a placeholder until the next statement: a promise runs its function at once, so `release`
  // is already the real one when the route is set.
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The promise stays resolved after the release, so requests that come later pass without
  // waiting.
  await page.route(files, async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
}

for (const { locale } of LANGUAGES) {
  test.describe(locale, () => {
    test.use({ locale });

    test('the app takes over the picture of the page to the pixel, on phones of any size', async ({
      page,
    }) => {
      for (const [width, height] of SIZES) {
        await page.setViewportSize({ width, height });
        // With its script held, the app can't draw anything yet, and the first screenshot shows
        // the page's own picture.
        const start = await hold(page, /\/web\/index-/);
        // Waiting for the load event could hang here, as the held script is released only further
        // down.
        await page.goto('/', { waitUntil: 'commit' });
        // The browser lists a resource once its loading has ended, so the picture has arrived
        // before the screenshot is taken.
        await page.waitForFunction(() =>
          performance.getEntriesByType('resource').some(({ name }) => name.endsWith('/appScreens.webp')),
        );
        // The computed value lists the heights of the rows in pixels, and `parseFloat` reads only
        // the first. From "412.5px 155.5px" it takes 412.5, which gives a clip 414 pixels high.
        const rows = await page
          .locator('#wait')
          .evaluate((element) => getComputedStyle(element).gridTemplateRows);
        // One pixel more, to include the upper edge of the choice.
        const clip = { x: 0, y: 0, width, height: Math.ceil(Number.parseFloat(rows)) + 1 };
        const ofPage = await page.screenshot({ clip });
        start();
        await page.getByText('Choose App Language').waitFor();
        const ofApp = await page.screenshot({ clip });
        // A soft check lets the other sizes run too, so that one run names every size that
        // differs.
        expect.soft(ofApp.equals(ofPage), `${width} x ${height}`).toBe(true);
        await page.unrouteAll();
      }
    });
  });
}

test.describe('before a language was chosen', () => {
  test.use({ locale: english.locale });

  test('the choice answers at once, while its texts are refused first and slow then', async ({ page }) => {
    const wait = page.locator('#wait');
    await page.goto('/');
    await page.getByText('Choose App Language').waitFor();
    // Without a choice, the next visit starts with the picture again.
    await page.reload();
    // A string must equal the whole class attribute, so `first` has to be the only class here.
    await expect(wait).toHaveClass('first');

    const texts = /\/web\/en-/;
    // The route set last is asked first. The first request therefore meets the refusal, which is
    // used up after one time, and the next one is held.
    const send = await hold(page, texts);
    await page.route(texts, (route) => route.abort(), { times: 1 });
    await page.getByRole('radio', { name: english.name }).click();
    const again = page.waitForRequest(texts);
    // The short limit is the point of the test: the button must take the click within a second,
    // though the texts are still missing.
    await page.getByRole('button', { name: say('QuestionSystem.continueBtn') }).click({ timeout: 1000 });
    await again;
    await expect(page.getByRole('radio', { name: english.name })).toBeChecked();
    send();
    await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeVisible();
    // The choice has been stored by now, so the next start leads to the intro without asking
    // again.
    await page.reload();
    await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeVisible();
    await expect(wait).not.toHaveClass('first');
  });

  test('on a phone that is turned the choice scrolls', async ({ page }) => {
    await page.setViewportSize({ width: 568, height: 230 });
    await page.goto('/');
    await page.getByRole('radio', { name: english.name }).tap();
    const next = page.getByRole('button');
    // The wheel scrolls what lies under the mouse, so it first moves to the middle of the screen,
    // 568 / 2 and 230 / 2.
    await page.mouse.move(284, 115);
    await page.mouse.wheel(0, 500);
    await expect(next).toBeInViewport({ ratio: 1 });
    await next.tap();
    await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeInViewport();
  });

  test('who waits for the texts of one language may still take the other', async ({ page }) => {
    const [arabic] = LANGUAGES;
    const send = await hold(page, /\/web\/en-/);
    await page.goto('/');
    const next = page.getByRole('button');
    await page.getByRole('radio', { name: english.name }).click();
    await next.click();
    // While the English texts are held the button is blocked. Choosing the other language must
    // free it again.
    await expect(next).toBeDisabled();
    await page.getByRole('radio', { name: arabic.name }).click();
    await next.click();
    const intro = page.getByRole('button', { name: arabic.say('Intro.buttons.haveAccount') });
    await expect(intro).toBeVisible();
    // The English texts arrive after Arabic was taken. They must not change the language, neither
    // now nor after the reload.
    send();
    await page.reload();
    await expect(intro).toBeVisible();
  });

  test('an order to update the app, and a crash, come with their texts', async ({ page, request }) => {
    // Before the choice, the app is in Arabic though the phone is in English.
    const [arabic] = LANGUAGES;
    await control(request, 'settings', { force_update: true }, 'PATCH');
    await page.goto('/');
    await expect(page.getByRole('dialog')).toContainText(arabic.say('failure.oldVersion.title'));

    await control(request, 'settings', { force_update: false }, 'PATCH');
    // The script runs before those of the page at the next navigation, so it takes effect with the
    // reload below.
    await page.addInitScript(() => {
      const { map } = Array.prototype;
      Array.prototype.map = function (...job) {
        // Only a list whose second item is English fails, which is the list of languages. Other
        // lists go to the saved original, as calling `map` of the array here would end in a loop.
        if (this[1]?.text === 'English') throw new Error('The choice is spoilt');
        return Reflect.apply(map, this, job);
      };
    });
    await page.reload();
    await expect(page.getByRole('button', { name: arabic.say('crash.button') })).toBeVisible();
  });
});

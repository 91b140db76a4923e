/*
 * Tries out windows and screens of the app's gallery by touch: pulling windows away, scrolling in
 * them, tapping twice and going back under a banner. It also measures whether closed windows leave
 * nodes behind. Tests open a gallery by its query string and a window by its button. Where one
 * needs a real gesture, it creates a finger for the page first, and waits with doubleTapIsOver so
 * that opening and gesture stay apart.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver } from './app';
import { fingerOn } from './finger';

/**
 * Exact, because a part of a name could fit several of the gallery's buttons.
 */
const show = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a phone forgets windows that were closed', async ({ page }) => {
  await page.goto('/?gallery=windows');
  // DevTools sessions exist only in Chromium-based browsers, so this test can't run in others.
  const browser = await page.context().newCDPSession(page);
  const visit = async () => {
    await show(page, 'drags').tap();
    await expect(page.getByRole('dialog').getByRole('slider')).toHaveCount(3);
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  const countNodes = async () => {
    // Collects garbage first, as nodes that are merely waiting for collection would be counted,
    // too.
    await browser.send('HeapProfiler.collectGarbage');
    return (await browser.send('Memory.getDOMCounters')).nodes;
  };
  // Two visits before the first count let whatever is created only once become part of the
  // baseline.
  for (let count = 0; count < 2; count++) await visit();
  const before = await countNodes();
  // Five more visits: if just one of these windows were kept, the difference would already exceed
  // the limit of 100.
  for (let count = 0; count < 5; count++) await visit();
  // A single window has more.
  await expect.poll(async () => (await countNodes()) - before).toBeLessThan(100);
});

for (const locale of ['ar-EG', 'en-GB']) {
  test.describe(locale, () => {
    test.use({ locale });

    for (const name of ['drags', 'swipe down']) {
      test(`${name}: a finger pulls a window away, but not by what moves or is written in`, async ({
        page,
      }) => {
        const finger = await fingerOn(page);
        await page.goto('/?gallery=windows');
        await show(page, name).click();
        const popup = page.getByRole('dialog');
        const year = popup.getByRole('slider').last();
        const list = popup.getByTestId('list');
        const scrolled = () => list.evaluate(({ scrollTop }) => scrollTop);
        await expect(year).toHaveAttribute('aria-valuetext', '2000');
        await doubleTapIsOver(page);

        // Neither the text field nor the slider may pass the drag on to the window. The changed
        // year shows that the slider did receive it.
        await finger.pull(popup.getByRole('textbox'), 250);
        await finger.pull(year, 250);
        await expect(year).not.toHaveAttribute('aria-valuetext', '2000');
        await finger.pull(list, -100);
        // A drag of 100 needn't scroll by the full 100, since browsers use up the first pixels to
        // recognize the gesture.
        await expect.poll(scrolled).toBeGreaterThan(50);
        // 250 is more than the list was scrolled by. The surplus must not pull the window away.
        await finger.pull(list, 250);
        await expect.poll(scrolled).toBe(0);
        await expect(popup).toHaveCount(1);
        // The same 250 that left the window open above closes it from the heading, so the place
        // made the difference, not the distance.
        await finger.pull(popup.getByRole('heading'), 250);
        await expect(popup).toHaveCount(0);
      });
    }

    test('nothing scrolls the app itself out of sight', async ({ page }) => {
      await page.goto('/?gallery=windows');
      await expect(show(page, 'drags')).toBeVisible();
      // Like a popup that is still moving up.
      const scrolled = await page.locator('[data-frame]').evaluate((frame) => {
        // The element lies half a frame's height below the frame's edge. Scripts can scroll even a
        // box with hidden overflow, so scrollIntoView would move the frame if it were scrollable
        // at all.
        frame.insertAdjacentHTML('beforeend', '<i style="position:absolute;top:150%">below</i>');
        frame.lastElementChild?.scrollIntoView();
        return frame.scrollTop;
      });
      expect(scrolled).toBe(0);
    });

    test('a finger may tap twice, or a little beside a small button', async ({ page }) => {
      const finger = await fingerOn(page);
      await page.goto('/?gallery=windows');
      const popup = page.getByRole('dialog');
      const opener = show(page, 'with title');
      const { x, y, height } = (await opener.boundingBox()) ?? { x: 0, y: 0, height: 0 };
      // Only a button lower than 44 pixels has a margin around it to test.
      expect(height).toBeLessThan(44);
      await doubleTapIsOver(page);
      // The first tap lands one pixel inside an area 44 pixels high around the button. With a
      // height of 30 that is 7 − 1 = 6 pixels above its edge. The second tap hits the button
      // itself.
      await finger.tap({ x: x + 10, y: y - (44 - height) / 2 + 1 }, { x: x + 10, y: y + 10 });
      await expect(popup).toBeVisible();
      // The count would pass at once, so a second window gets time to appear first.
      await page.waitForTimeout(400);
      await expect(popup).toHaveCount(1);
      // A double tap beside the popup closes it, and must not open another one with the button below.
      const under = { x: x + 10, y: y + 10 };
      await finger.tap(under, under);
      await expect(popup).toHaveCount(0);
      await page.waitForTimeout(400);
      await expect(popup).toHaveCount(0);
    });

    test('the way back works under a banner', async ({ page }) => {
      const finger = await fingerOn(page);
      await page.goto('/?gallery=screen');
      await show(page, 'plain').click();
      await show(page, 'success').click();
      const banner = page.getByText(/^(Your changes are saved|.*اتحفظ.*)$/);
      const back = page.getByRole('button', { name: /^(Back|رجوع)$/ }).last();
      // The banner must have arrived completely, or the tap might come before it covers anything.
      await expect(banner).toBeInViewport({ ratio: 1 });
      const { x, y, width, height } = (await back.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
      // Taps a point, not the element: a locator's own tap would wait until nothing covers the
      // button.
      await finger.tap({ x: x + width / 2, y: y + height / 2 });
      await expect(banner).toHaveCount(0);
    });
  });
}

test.describe('a long popup', () => {
  test.use({ locale: 'en-GB' });

  test('scrolls back before a finger pulls it away', async ({ page }) => {
    const { pull } = await fingerOn(page);
    await page.goto('/?gallery=windows');
    await show(page, 'long, with cross').click();
    const popup = page.getByRole('dialog');
    const lines = popup.getByText('The right weight');
    await expect(lines.first()).toBeInViewport();
    await doubleTapIsOver(page);
    await pull(700, -400);
    await expect(lines.last()).toBeInViewport();
    // The text is still scrolled by about 400, so this drag only brings back 100 of it.
    await pull(400, 100);
    await expect(popup).toHaveCount(1);
    // About 300 are left, so this drag reaches the top with some to spare. The window must stay
    // nevertheless; only the next drag, which begins at the top, may close it.
    await pull(400, 400);
    await expect(lines.first()).toBeInViewport();
    await expect(popup).toHaveCount(1);
    await pull(400, 400);
    await expect(popup).toHaveCount(0);
  });
});

/*
 * Checks that the app can be used with a mouse and keys, in a wide window without touch. The first
 * three journeys open gallery pages by their address, without signing in, and try scrolling, the
 * wheels of a date and pulling a page down. `drag` makes the mouse movements for the last two of
 * these. The fourth signs in and collects the errors that the page reports while a challenge
 * opens.
 */
import { expect, type Locator, type Page, test as plain } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, startSignedIn } from './app';

const english = LANGUAGES[1];

test.use({
  locale: english.locale,
  viewport: { width: 1280, height: 800 },
  isMobile: false,
  hasTouch: false,
});

/** Drags the middle of an element down. */
async function drag(page: Page, from: Locator, way: number): Promise<void> {
  // The box is null for an element that isn't visible, and the destructuring would then throw.
  // Callers wait for the element first.
  const { x, y, width, height } = (await from.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  // Eight moves instead of one jump: a way of 200 arrives as steps of 25 pixels. A negative way
  // drags upwards.
  await page.mouse.move(x + width / 2, y + height / 2 + way, { steps: 8 });
  await page.mouse.up();
}

test('beside the app, the wheel of a mouse scrolls what is in front', async ({ page }) => {
  await page.goto('/?gallery=windows');
  const shown = page.getByTestId('gallery');
  const scrolled = () => shown.evaluate(({ scrollTop }) => scrollTop);
  await shown.waitFor();
  // What a mouse needs loads when it first moves.
  await page.mouse.move(0, 0);
  await doubleTapIsOver(page);
  // One point near the left edge of the 1280 pixels and one near the right, at different heights.
  for (const [x, y] of [
    [100, 400],
    [1200, 20],
  ]) {
    const before = await scrolled();
    await page.mouse.move(x, y);
    await page.mouse.wheel(0, 100);
    // `wheel` returns before the scrolling is done, so the position is polled.
    await expect.poll(scrolled).toBe(before + 100);
  }
  // Far more than the 200 pixels scrolled so far, so the gallery stops at its top.
  await page.mouse.wheel(0, -1000);
  await expect.poll(scrolled).toBe(0);
  await page.getByRole('button', { name: 'drags', exact: true }).click();
  const list = page.getByRole('dialog').getByTestId('list');
  await list.waitFor();
  await doubleTapIsOver(page);
  const { y, height } = (await list.boundingBox())!;
  // The height is that of the list, but x = 100 is near the edge of the window. The wheel must
  // still reach the list in the dialog, and the gallery behind it must stay at 0.
  await page.mouse.move(100, y + height / 2);
  await page.mouse.wheel(0, 50);
  await expect.poll(() => list.evaluate(({ scrollTop }) => scrollTop)).toBe(50);
  expect(await scrolled()).toBe(0);
});

test('mouse and keys turn the wheels of a date', async ({ page }) => {
  await page.goto('/?gallery=windows');
  await page.getByRole('button', { name: 'drags', exact: true }).click();
  const year = page.getByRole('dialog').getByRole('slider').last();
  const reads = (text: string) => expect(year).toHaveAttribute('aria-valuetext', text);
  await reads('2000');
  await doubleTapIsOver(page);
  // Dragging up leads to later years: 150 pixels turn the wheel from 2000 to 2004.
  await drag(page, year, -150);
  await reads('2004');
  await year.focus();
  // Each key starts from the year that the one before left: ten up to 2014, ten down to 2004, one
  // up to 2005.
  for (const [key, text] of [
    ['PageUp', '2014'],
    ['PageDown', '2004'],
    ['ArrowUp', '2005'],
  ]) {
    await page.keyboard.press(key);
    await reads(text);
  }
  // `aria-valuenow` is the row, counted from 0, while `aria-valuetext` is the year. So End is
  // compared with the last row and Home with 0.
  const last = Number(await year.getAttribute('aria-valuemax'));
  for (const [key, row] of [
    ['End', last],
    ['Home', 0],
  ]) {
    await page.keyboard.press(String(key));
    await expect(year).toHaveAttribute('aria-valuenow', String(row));
  }
});

test('a mouse pulls a page down to load it anew, and presses nothing by that', async ({ page }) => {
  await page.goto('/?gallery=screen');
  await page.getByRole('button', { name: 'plain', exact: true }).click();
  const shown = page.getByRole('dialog');
  const opener = shown.getByRole('button', { name: 'popup', exact: true });
  const wheel = shown.getByRole('progressbar');
  await opener.waitFor();
  await doubleTapIsOver(page);
  // 60 pixels are too short a pull to load the page; the 200 below are enough.
  await drag(page, opener, 60);
  await expect(wheel).toHaveCount(0);
  await drag(page, opener, 200);
  await expect(wheel).toBeVisible();
  // The pull begins and ends with the mouse button on or below the opener. A second dialog would
  // mean that it was taken for a click.
  await expect(shown).toHaveCount(1);
  // A plain click still works after the pull, so the press is not blocked for good.
  await opener.click();
  await expect(shown).toHaveCount(2);
});

// Without the checks of `accessible`, which observe sizes themselves.
plain('a joined challenge opens without an error', async ({ page, request }) => {
  const errors: string[] = [];
  // Both this and the script below have to be in place before the page loads. The script runs
  // ahead of the page's own code and passes the messages out to `errors`.
  await page.exposeFunction('noteError', (text: string) => errors.push(text));
  await page.addInitScript("addEventListener('error', ({ message }) => noteError(message))");
  const token = await resetService(request);
  await startSignedIn(page, english, token);
  await page.getByText('Spring challenge').first().click();
  await page.getByText('Heba Mostafa').first().waitFor();
  // An error may come only after late data has arrived, so the list is checked once the network is
  // quiet.
  await page.waitForLoadState('networkidle');
  expect(errors).toEqual([]);
});

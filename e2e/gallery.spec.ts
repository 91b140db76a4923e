/*
 * Opens pages of the gallery through the `gallery` parameter of the address and checks them
 * without signing in. The first tests scroll through each part in both writing directions, save
 * pictures of it and collect the errors thrown on the way. The others use the controls and windows
 * shown there to check the keyboard, the focus, the back key and touches.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver } from './app';

/** Pages of the gallery. Their pictures are saved in `test-results`. */
const PARTS = [
  'look',
  'controls',
  'windows',
  'popups',
  'screen',
  'charts',
  'inputs',
  'questions',
  'records',
  'bodyMap',
  'goals',
  'tracking',
  'tasks',
  'health',
  'list',
  'ranks',
  'quickWorkouts',
];

for (const { locale, dir } of [
  { locale: 'ar-EG', dir: 'rtl' },
  { locale: 'en-GB', dir: 'ltr' },
]) {
  test.describe(dir, () => {
    test.use({ locale });

    for (const part of PARTS) {
      test(part, async ({ page }, info) => {
        const errors: string[] = [];
        // Listens before the page is opened, so that errors of the first drawing count as well.
        page.on('pageerror', ({ message }) => errors.push(message));
        await page.goto(`/?gallery=${part}`);
        await expect(page.locator('html')).toHaveAttribute('dir', dir);
        await expect(page.getByRole('button', { name: part, exact: true })).toBeVisible();
        const scroller = page.getByTestId('gallery');
        const length = await scroller.evaluate(({ scrollHeight }) => scrollHeight);
        // A page 2000 pixels long gives the positions 0, 800 and 1600, and so the pictures 0, 1
        // and 2. The browser stops the last step at the end of the page, so that picture may
        // overlap the one before.
        for (let top = 0; top < length; top += 800) {
          await scroller.evaluate((element, to) => Object.assign(element, { scrollTop: to }), top);
          await page.screenshot({ path: info.outputPath(`${part}${top / 800}.png`) });
        }
        // Nothing is wider than the phone.
        expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(390);
        // Compared only after the scrolling, so that errors caused by it are included. An empty
        // list is expected rather than a count, so that a failure prints the messages.
        expect(errors).toEqual([]);
      });
    }
  });
}

test('the Tab key reaches what scrolls, also when other items take the place of its buttons', async ({
  page,
}) => {
  await page.goto('/?gallery=controls');
  const scroller = page.getByTestId('gallery');
  await expect(scroller.getByRole('button').first()).toBeVisible();
  // The buttons inside take the focus and bring the Tab key here, so the scroller needs no stop of
  // its own.
  await expect(scroller).not.toHaveAttribute('tabindex');
  await scroller.evaluate(({ firstElementChild }) => {
    const items = firstElementChild as HTMLElement;
    // The height is fixed before the items go. Otherwise the element would collapse, and nothing
    // would be left to scroll.
    items.style.height = `${items.offsetHeight}px`;
    items.replaceChildren();
  });
  await expect(scroller).toHaveAttribute('tabindex', '0');
});

test.describe('windows', () => {
  test.use({ locale: 'en-GB' });

  test('keys and focus belong to the window in front, and go back to where they were', async ({ page }) => {
    await page.goto('/?gallery=windows');
    const opener = page.getByRole('button', { name: 'with title' });
    const popup = page.getByRole('dialog', { name: 'Choose your weight' });

    await opener.click();
    // Twice forwards and twice backwards, so that the focus would leave a small popup at either
    // end if nothing kept it inside.
    for (const key of ['Tab', 'Tab', 'Shift+Tab', 'Shift+Tab']) {
      await page.keyboard.press(key);
      await expect(popup.locator(':focus')).toHaveCount(1);
    }
    await page.keyboard.press('Escape');
    await expect(popup).toHaveCount(0);
    await expect(opener).toBeFocused();

    await opener.click();
    // Going back in the history must close only the popup. The opener is still visible, so the
    // gallery itself was not left.
    await page.goBack();
    await expect(popup).toHaveCount(0);
    await expect(opener).toBeVisible();
  });

  test('one opens from another; the lower one waits under it', async ({ page }) => {
    await page.goto('/?gallery=windows');
    await page.getByRole('button', { name: 'nested' }).click();
    const popup = page.getByRole('dialog', { name: 'Choose your weight' });
    await popup.getByPlaceholder('Weight in kg').fill('12.5');
    await popup.getByRole('button', { name: 'open another' }).click();
    const question = page.getByRole('dialog', { name: 'Leave the workout?' });
    await expect(question).toBeVisible();

    // The back key closes neither this dialog nor the popup below it.
    await page.keyboard.press('Escape');
    await doubleTapIsOver(page);
    // The text is no control, so a touch on it closes the dialog, which the Escape key did not.
    await question.getByText('Leave the workout?').click();
    await expect(question).toHaveCount(0);
    // The value shows that the lower popup was kept with its state, not closed and opened anew.
    await expect(popup.getByPlaceholder('Weight in kg')).toHaveValue('12.5');
    // With nothing in front of it any more, the popup answers to the key again.
    await page.keyboard.press('Escape');
    await expect(popup).toHaveCount(0);
  });

  test('a touch closes a dialog unless it meets a control', async ({ page }) => {
    await page.goto('/?gallery=windows');
    await page.getByRole('button', { name: 'dialog with field' }).click();
    const dialog = page.getByRole('dialog');
    await dialog.getByPlaceholder('Weight in kg').click();
    // The keys go to whatever has the focus, so this also shows that the touch on the field has
    // focused it and left the dialog open.
    await page.keyboard.type('12.5');
    await expect(dialog.getByPlaceholder('Weight in kg')).toHaveValue('12.5');
    await doubleTapIsOver(page);
    await dialog.getByText('The right weight').click();
    await expect(dialog).toHaveCount(0);
  });
});

/*
 * Logs water at ten in the evening while requests under /metric/ are dropped, then moves the clock
 * past midnight. The ring in the dialog is read after each step: it has to count without the
 * service, and begin at zero on the new day.
 */
import { expect, type Locator } from '@playwright/test';
import { test } from './accessible';
import {
  chooseLanguage,
  control,
  doubleTapIsOver,
  inArabicDigits,
  LANGUAGES,
  resetService,
  signIn,
} from './app';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale });
test.beforeEach(({ request }) => resetService(request));

test('a day of water, also over a broken line, and past midnight', async ({ page, request }) => {
  const evening = new Date();
  evening.setHours(22, 0, 0, 0);
  await page.clock.install({ time: evening });
  await chooseLanguage(page, egyptian);
  await signIn(page, egyptian);
  const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
  const twice = async (place: Locator) => {
    // Measured once, so that both taps land on the same point even if the first one moves
    // something.
    const { x, y, width, height } = (await place.boundingBox())!;
    const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
    await Promise.all([tap(), tap()]);
  };
  const ring = page.getByRole('dialog').getByRole('progressbar');

  await control(request, 'faults', { path: '/metric/*', drop: true });
  await button('water.banner.add.btn').tap();
  await doubleTapIsOver(page);
  // Both taps count: 2 × 250 = 500. Filling up twice, however, stops at 2000.
  await twice(button('water.logging.modal.add'));
  await expect(ring).toHaveText(inArabicDigits('500'));
  await twice(button('water.logging.modal.fully.add'));
  await expect(ring).toHaveText(inArabicDigits('2000'));
  await expect(button('water.logging.modal.fully.add')).toBeDisabled();

  // 22:00 plus three hours is 01:00 on the next day.
  await page.clock.fastForward('03:00:00');
  await expect(ring).toHaveText(inArabicDigits('0'));
  await button('water.logging.modal.add').tap();
  await expect(ring).toHaveText(inArabicDigits('250'));
});

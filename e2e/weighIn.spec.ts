/*
 * Enters a new weight while the service drops the metric requests, restarts the page on a good
 * line, and then uploads a body scan. The figure for the lost weight is followed throughout: it
 * may change only when the service has the value, and the scan must leave it alone.
 */
import { expect } from '@playwright/test';
import {
  control,
  doubleTapIsOver,
  inArabicDigits,
  LANGUAGES,
  resetService,
  SERVICE,
  startSignedIn,
} from './app';
import { test } from './onDisk';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

/** The picture that the user chooses for a body scan: a PNG of one white pixel. */
const SCAN = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGP4////fwAJ+wP9KobjigAAAABJRU5ErkJggg==',
  'base64',
);

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('a weigh-in on a bad line shows nothing untrue, and counts once the user is back; then a scan', async ({
  page,
  request,
}) => {
  test.slow();
  const token = await resetService(request);
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
    data: { info: { hear_aboutus: true } },
  });
  // A popup may repeat a name from the page below it. The last match in the document is taken.
  const button = (key: string) => page.getByRole('button', { name: say(key), exact: true }).last();
  const openChallenge = () => page.getByRole('button', { name: /^تحدي الربيع/ }).tap();
  // The figure has no name of its own. Preceding siblings are counted backwards, so [1] is the
  // element directly before the label.
  const lost = page.getByText(say('weight.loss.text')).last().locator('xpath=preceding-sibling::*[1]');
  const nextDay = page.getByText(say('weight.hint.tooltip.text'));

  // Installed before the page loads, because the loading of the scan is played forward on this
  // clock further down.
  await page.clock.install();
  await startSignedIn(page, egyptian, token);
  await openChallenge();
  await expect(lost).toHaveText(inArabicDigits('0.7'));
  // Only this path fails. The profile can still be saved, which is why the hint for the next
  // weigh-in appears although the loss stays at 0.7.
  await control(request, 'faults', { path: '/metric/metric', drop: true });
  await button('Update.Info.text.female').tap();
  await doubleTapIsOver(page);
  await button('less.text').tap();
  await button('GoalTracking.performance.weight.updateValueText').tap();
  await expect(button('Update.Info.text.female')).toHaveCount(0);
  await expect(lost).toHaveText(inArabicDigits('0.7'));
  // The profile already has the new weight.
  await expect(nextDay).toBeVisible();

  // Nothing is entered again: the weight from before the reload must be sent now. One step less
  // turns 0.7 into 1.7.
  await control(request, 'faults', {}, 'DELETE');
  await page.reload();
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
  await openChallenge();
  await expect(lost).toHaveText(inArabicDigits('1.7'));
  // By the page's clock, which may already be on another day than the test's.
  const day = await page.evaluate(() => {
    const next = new Date();
    // setDate carries over into the next month: seven days after the 28th of a month with 30 days
    // is the 5th.
    next.setDate(next.getDate() + 7);
    return next.getDate();
  });
  // The spaces keep a short number from matching inside a longer one, such as 5 in 15 or 25.
  await expect(nextDay).toContainText(inArabicDigits(` ${day} `));

  await button('Inbody.header.title.female').tap();
  await doubleTapIsOver(page);
  await button('Inbody.popup.confirm.button.text').tap();
  await doubleTapIsOver(page);
  const chooser = page.waitForEvent('filechooser');
  await button('Image.Permission.Modal.buttons.gallery').tap();
  await (await chooser).setFiles({ name: 'scan.png', mimeType: 'image/png', buffer: SCAN });
  const loading = page.getByText(say('Inbody.loading.text'));
  await expect(loading).toBeVisible();
  // Needs the check above: isVisible doesn't wait, so without it the loop could be skipped before
  // loading has begun. Each round plays 900 ms of the page's clock, until the text is gone.
  while (await loading.isVisible()) await page.clock.runFor(900);
  await expect(page.getByText(say('Inbody.uploaded.successfully'))).toBeVisible();
  await expect(button('Inbody.header.title.female')).toHaveCount(0);
  await expect(lost).toHaveText(inArabicDigits('1.7'));
});

/*
 * Checks the workouts tab on a small screen of 360 × 640. The button for the next workout has to
 * be completely visible without scrolling, while the hint for a button further down stays away
 * until that button is scrolled into view.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, doubleTapIsOver, LANGUAGES, resetService, SERVICE, signIn } from './app';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ viewport: { width: 360, height: 640 } });

test('after the first logged sets the next workout is in reach, and the hint waits for its button', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  // Has to be set before signing in, so that the app starts with it.
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
    data: { info: { isHasWeightLoggingRecords: true } },
  });
  await chooseLanguage(page, egyptian);
  await signIn(page, egyptian);
  await page.getByRole('tab', { name: say('trivona.tab.workouts') }).tap();

  const next = page.getByRole('button', { name: say('workout.week.next') });
  const button = page.getByLabel(say('workout.week.performance'));
  const hint = page.getByText(say('weightLoggingEntryPoint.tooltip.text.female'));
  await expect(next).toBeInViewport({ ratio: 1 });
  await next.tap();
  await expect(page.getByRole('button', { name: say('Workouts.buttons.startWorkout') })).toBeVisible();
  await page.goBack();
  await expect(hint).toHaveCount(0);

  // Centres the button at a height of about 320. The tap at 500 further down therefore misses it
  // and only closes the hint, and the button needs a tap of its own.
  await button.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await expect(hint).toBeVisible();
  await doubleTapIsOver(page);
  await page.touchscreen.tap(180, 500);
  await expect(hint).toHaveCount(0);
  await button.tap();
  await expect(button).toBeHidden();
});

import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, startSignedIn } from './app';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('a member sets a reminder of a class, and watches and rates the one that runs', async ({
  page,
  request,
}) => {
  const tap = async (key: string) => {
    await page
      .getByRole('button', { name: say(key), exact: true })
      .first()
      .tap();
    await doubleTapIsOver(page);
  };
  // By then, today's class has started: it begins at six.
  const evening = new Date();
  evening.setHours(20, 0, 0, 0);
  await page.clock.install({ time: evening });
  await startSignedIn(page, egyptian, await resetService(request));
  await page.goto('/?gallery=classes');

  await page.getByRole('tab').nth(1).tap();
  await tap('LiveClasses.register');
  await tap('LiveClasses.reminedMe.buttonText');
  await expect(page.getByText(say('LiveClasses.reminedMe.success'))).toBeVisible();

  await page.getByRole('tab', { name: say('LiveClasses.Today') }).tap();
  await tap('LiveClasses.joinNow.female');
  await tap('LiveClasses.startWorkout');
  await tap('LiveClasses.video.finishWorkout');
  await tap('Nutrition.MealFeedbackPopup.happy');
  await expect(page.getByText('خلصتي يوجا المساء')).toBeVisible();
  await tap('screen.close');
  await expect(page.getByText(say('LiveClasses.ended'))).toBeVisible();
});

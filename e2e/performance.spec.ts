/*
 * Follows a member from the progress tab over the body map to the chart of an exercise. The
 * service is reset and the member's data set before the sign-in, and from there each tap opens
 * what the next one needs.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, SERVICE, startSignedIn } from './app';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('a muscle picked on the body map leads from the progress to the chart of an exercise', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
    data: { info: { hear_aboutus: true } },
  });
  const button = (name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) }).last();
  await startSignedIn(page, egyptian, token);
  await page.getByText(say('trivona.tab.preformance'), { exact: true }).last().tap();
  await button(say('weightLoggingPerformance.headerTitle')).tap();

  const figure = page.getByTestId('bodyFigure');
  // The tap is given as shares of the figure, so it hits the same spot at any size: on a figure of
  // 200 by 400 it is at 76, 256.
  const { width, height } = (await figure.boundingBox())!;
  await figure.tap({ position: { x: width * 0.38, y: height * 0.64 } });
  await doubleTapIsOver(page);
  await button(say('muscle.quadriceps')).tap();
  await page.getByText(say('muscle.details.workout.item.latest.performance')).first().tap();
  const title = say('workout.details.performance.statistics');
  // The name of the chart must contain an Arabic digit after the title, so a chart without a value
  // doesn't pass.
  await expect(page.getByRole('img', { name: new RegExp(`^${title}: .*[٠-٩]`) })).toBeVisible();
});

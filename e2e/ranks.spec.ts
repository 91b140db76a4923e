/*
 * Opens the ranking of a challenge twice and checks that a newly logged weight raises the member's
 * points from 380 to 760. The weight goes straight to the service, past the app, so the app has to
 * load the ranking again to show it.
 */
import { expect } from '@playwright/test';
import { doubleTapIsOver, inArabicDigits, LANGUAGES, resetService, SERVICE, startSignedIn } from './app';
import { test } from './onDisk';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('a member finds her place in the ranking, and moves up with what she has lost', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
    data: { info: { hear_aboutus: true } },
  });
  const openRanking = async () => {
    await page.getByText('تحدي الربيع').first().tap();
    await page.getByRole('button', { name: say('Challenges.rankedList.showDetails.text') }).tap();
    await doubleTapIsOver(page);
  };
  // Builds the whole label, such as 380 in Arabic digits followed by the word for points.
  const points = (count: string) => page.getByText(`${inArabicDigits(count)} ${say('count.pt.many')}`);

  await startSignedIn(page, egyptian, token);
  await openRanking();
  // Another member has the same number of points.
  await expect(points('380')).toHaveCount(2);
  await page.getByRole('button', { name: 'اعرفي النقاط بتتحسب إزاي' }).tap();
  await expect(page.getByText(say('calculate.points.water.points.title'), { exact: true })).toBeVisible();

  await request.post(`${SERVICE}/metric/metric?access_token=${token}`, {
    data: { metric: 'current_weight', value: 80.5 },
  });
  // Loads the app afresh, since it took no part in logging the weight.
  await page.goto('/');
  await openRanking();
  // Being on the page is not enough: the row has to be scrolled into view. Two rows with 760
  // points would fail here, as the check accepts a single match.
  await expect(points('760')).toBeInViewport();
});

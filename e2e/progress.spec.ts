/*
 * Logs water in Egyptian Arabic on a small screen and checks that the progress pages show it while
 * the service is made to fail. Faults are set before the taps they should disturb, first for
 * logging and then for the water progress. The goal is raised in between, so both figures have to
 * come from what the phone knows. At the end the faults are cleared and the page is reloaded,
 * after which the service's own history has to hold the logged amount.
 */
import { expect } from '@playwright/test';
import {
  chooseLanguage,
  control,
  doubleTapIsOver,
  inArabicDigits,
  LANGUAGES,
  resetService,
  SERVICE,
  signIn,
} from './app';
import { test } from './onDisk';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

/** Matches these amounts in litres, in this order. */
const litres = (...amounts: string[]) =>
  new RegExp(amounts.map((amount) => `${inArabicDigits(amount).replace('.', '\\.')} لتر`).join('.*'));

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('the progress shows what was logged, though the service has not heard of it, and tells the service after a restart', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  // A goal of 12 appears below as 3 litres, which fits 0.25 litres for each, the amount that the
  // logged water adds.
  const info = { goal_tracking_prefs: { started_nutration: true }, water_goal: 12, hear_aboutus: true };
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, { data: { info } });
  const button = (key: string) => page.getByRole('button', { name: new RegExp(`^${say(key)}`) }).last();
  await chooseLanguage(page, egyptian);
  await signIn(page, egyptian);

  // Taken before anything is logged, so that entries the history already had can be told from the
  // new one.
  const before = new Date().toISOString();
  await control(request, 'faults', { path: '/metric/metric', drop: true });
  await button('water.banner.add.btn').tap();
  await doubleTapIsOver(page);
  await button('water.logging.modal.add').tap();
  await page.keyboard.press('Escape');
  await page.getByText(say('trivona.tab.preformance'), { exact: true }).last().tap();
  const water = button('GoalTracking.progress.water.title');
  await expect(water).toContainText(litres('0.25', '3'));

  await control(request, 'faults', { path: '/metric/progress/water', status: 500 });
  await water.tap();
  await expect(page.getByRole('img', { name: new RegExp(inArabicDigits(': 0\\.25')) })).toBeVisible();
  await button('goalTracking.waterLabel.title').tap();
  await doubleTapIsOver(page);
  await button('goalTracking.water.more').tap();
  await button('goalTracking.water.chooseGoal').tap();
  // One step up in the choice of goals: 3 becomes 3.25 litres, while the logged 0.25 stays.
  await expect(button('goalTracking.waterLabel.title')).toContainText(inArabicDigits('3.25'));
  await button('screen.back').tap();
  await expect(water).toContainText(litres('0.25', '3.25'));

  const glasses = async () => {
    // The limit of 2 leaves room for a second entry, so water stored twice could show as two
    // values.
    const address = `${SERVICE}/metric/getMetricHistory?metric=water_liters&limit=2&access_token=${token}`;
    const history: { value: number; date: string }[] = await (await request.get(address)).json();
    return history.filter(({ date }) => date > before).map(({ value }) => value);
  };
  // Has to be read while the fault still stands, because it proves that the figures above did not
  // come from the service.
  expect(await glasses()).toEqual([]);
  await control(request, 'faults', {}, 'DELETE');
  await page.reload();
  await page.getByText(say('trivona.tab.preformance'), { exact: true }).last().tap();
  await expect(water).toContainText(litres('0.25', '3.25'));
  // Polled, because the upload follows the restart at a moment that the test does not control.
  await expect.poll(glasses).toEqual([0.25]);
});

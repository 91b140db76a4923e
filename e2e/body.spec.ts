import { expect, type Page } from '@playwright/test';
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

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

const button = (page: Page, key: string) =>
  page.getByRole('button', { name: new RegExp(`^${say(key)}`) }).last();

async function openTab(page: Page, key: string): Promise<void> {
  await page.getByText(say('trivona.tab.preformance'), { exact: true }).last().tap();
  await page.getByText(say(key), { exact: true }).last().tap();
}

async function begin(page: Page, token: string): Promise<void> {
  const info = { hear_aboutus: true, nut_tour_done: true, isWorkoutTooltipsDismissed: true };
  await page.request.patch(`${SERVICE}/api/user/info?access_token=${token}`, { data: { info } });
  await startSignedIn(page, egyptian, token);
}

test('a weight whose report got lost stands in the card, the chart and the comparison, also after a restart', async ({
  page,
  request,
}) => {
  await begin(page, await resetService(request));
  await control(request, 'faults', { path: '/metric/metric', status: 500, times: 1 });
  await openTab(page, 'goal.tracking.tabs.measurements.text');
  await page
    .getByRole('button', { name: say('GoalTracking.common.add.female') })
    .first()
    .tap();
  await doubleTapIsOver(page);
  await page.getByRole('button', { name: say('less.text'), exact: true }).tap();
  await button(page, 'GoalTracking.performance.weight.updateValueText').tap();
  await doubleTapIsOver(page);
  const report = page.waitForResponse((answer) => answer.status() === 500);
  await button(page, 'WorkoutSetting.nutChangeConfirm.laterBtn.female').tap();
  await report;
  const weight = inArabicDigits('81.4');
  const chart = page
    .getByRole('img', { name: new RegExp(`^${say('GoalTracking.performance.weight.title')}`) })
    .last();
  await expect(page.getByText(weight).first()).toBeVisible();
  await expect(chart).toHaveAccessibleName(new RegExp(`${weight}[^٠-٩]*$`));

  await page.reload();
  await openTab(page, 'goal.tracking.tabs.measurements.text');
  await expect(page.getByText(weight).first()).toBeVisible();
  await expect(chart).toHaveAccessibleName(new RegExp(`${weight}[^٠-٩]*$`));
  await page.getByText(say('GoalTracking.performance.weight.title'), { exact: true }).first().tap();
  await expect(chart).toHaveAccessibleName(new RegExp(`${weight}[^٠-٩]*$`));
  await expect(page.getByText(weight).last()).toBeVisible();
});

test('the first photo stays where it is while it is saved, and goes with its deletion', async ({
  page,
  request,
}) => {
  await begin(page, await resetService(request));
  await openTab(page, 'goal.tracking.tabs.progress.text');
  const menu = page.getByRole('button', { name: say('old.progress.menu.text') });

  await button(page, 'old.progress.add.weekly.image.btn.text').tap();
  await doubleTapIsOver(page);
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Image.Permission.Modal.buttons.gallery').tap();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer });
  await button(page, 'picture.crop.done').tap();
  await page.getByLabel(say('progress.upload.image.popup.current.weight.text.female')).fill('٧٩٫٥');
  await button(page, 'progress.upload.image.popup.save.btn.text').tap();
  await expect(menu).toHaveCount(1);
  await expect(page.getByText(inArabicDigits('79.5'))).toBeVisible();
  // The page shows the picture that it has, and doesn't load it from the service.
  const log = await (await control(request, 'log', {}, 'GET')).json();
  expect(log.filter(({ path }: { path: string }) => path.startsWith('/api/user_progress/'))).toEqual([]);

  await page.reload();
  await openTab(page, 'goal.tracking.tabs.progress.text');
  await menu.tap();
  await page.getByText(say('menu.options.delete.text'), { exact: true }).tap();
  await doubleTapIsOver(page);
  await button(page, 'progress.delete.photo.popup.button.confirm').tap();
  await expect(page.getByText(say('progress.upload.image.title.female'))).toBeVisible();
  await page.reload();
  await openTab(page, 'goal.tracking.tabs.progress.text');
  await expect(page.getByText(say('progress.upload.image.title.female'))).toBeVisible();
});

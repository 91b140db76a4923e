/*
 * Brings a member to just below a level, lets her log water and checks the celebrations that
 * follow. The first test delays the service's answers and then looks for the level and the badge
 * on the profile, before and after a reload. The second reaches the level offline and shares its
 * picture once the connection is back. In both, the points are prepared at the service before
 * sign-in, so the app starts out with them.
 */
import { readFile } from 'node:fs/promises';
import { expect } from '@playwright/test';
import {
  control,
  doubleTapIsOver,
  inArabicDigits,
  LANGUAGES,
  openByLink,
  resetService,
  SERVICE,
  startSignedIn,
} from './app';
import { test } from './onDisk';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('a new level and a new badge are celebrated, and stand on the profile, also after a restart', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  // Adds the token to the address, which is how these requests say whose data they change.
  const asUser = (path: string) => `${SERVICE}/api/${path}?access_token=${token}`;
  const info = { hear_aboutus: true, nut_tour_done: true, isWorkoutTooltipsDismissed: true };
  await request.patch(asUser('user/info'), { data: { info } });
  // One point below the next level.
  await request.post(asUser('useraction/log_actions'), {
    data: { actions: [{ id: 1, quantity: 7 }], calc_points: true },
  });
  await startSignedIn(page, egyptian, token);
  const press = (key: string) => page.getByRole('button', { name: say(key), exact: true }).tap();

  // The service counts the actions at once, but answers late.
  await control(request, 'faults', { path: '/api/useraction/*', delay: 4000 });
  await press('water.banner.add.btn');
  await doubleTapIsOver(page);
  await press('water.logging.modal.fully.add');

  // Looked up at each use, so it means whichever dialog is on top at that moment, for both
  // celebrations.
  const celebration = page.getByRole('dialog').last();
  // Goes from the notice to the celebration and closes it again, which leaves the screen free for
  // the next notice.
  const celebrate = async (notice: string, ...texts: string[]) => {
    await page.getByRole('button', { name: say(notice) }).tap();
    for (const text of texts) await expect(celebration.getByText(inArabicDigits(text))).toBeVisible();
    await doubleTapIsOver(page);
    await press('screen.close');
  };
  const level = `${say('Profile.currentLevel')} ${say('fouth.level.text')}`;
  await celebrate('Notification.NewLevel.Title', level, '193');
  await celebrate('Notification.NewBadge.Title', '7');

  const findOnProfile = async () => {
    await openByLink(request, 'Profile');
    for (const text of [level, `${say('you.have.text')} 216 ${say('count.point.many')}`])
      await expect(page.getByText(inArabicDigits(text))).toBeVisible();
    // Exact, because a lone 7 would otherwise also match longer texts that contain it.
    await expect(page.getByText(inArabicDigits('7'), { exact: true })).toBeVisible();
  };
  await findOnProfile();
  await page.reload();
  // Waits until the home screen has its content after the reload, before the link leads away from
  // it.
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
  await findOnProfile();
});

test('a level that is reached where there is no line can be celebrated, and the picture of it be read', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  const info = { hear_aboutus: true, nut_tour_done: true, isWorkoutTooltipsDismissed: true };
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, { data: { info } });
  await request.post(`${SERVICE}/api/useraction/log_actions?access_token=${token}`, {
    data: { actions: [{ id: 1, quantity: 7 }], calc_points: true },
  });
  await startSignedIn(page, egyptian, token);
  // Lets the requests of the start finish, so that going offline does not cut off what the app
  // still loads.
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);

  // Takes the finished text, unlike its namesake in the test above, which translates a key.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).tap();
  const share = () => page.getByRole('button', { name: say('ShareCelebration.share.female') }).tap();
  await press(say('water.banner.add.btn'));
  await doubleTapIsOver(page);
  await press(say('water.logging.modal.fully.add'));
  await page.getByRole('button', { name: say('Notification.NewLevel.Title') }).tap();
  await expect(page.getByRole('dialog').last().getByText(inArabicDigits('193'))).toBeVisible();

  await doubleTapIsOver(page);
  await share();
  // Sharing without a line has to end in this message. It is dismissed, and the same celebration
  // is used for the second try.
  await page.getByRole('button', { name: say('no.internet.connection.popup.btn.text') }).waitFor();
  await doubleTapIsOver(page);
  await press(say('no.internet.connection.popup.btn.text'));

  await page.context().setOffline(false);
  await doubleTapIsOver(page);
  // Starts waiting before the tap, as a download that began earlier than the wait would be missed.
  const download = page.waitForEvent('download');
  await share();
  // The page cannot read the file from disk, so its bytes travel there as base64 text.
  const picture = (await readFile(await (await download).path())).toString('base64');
  const width = await page.evaluate(async (data) => {
    const image = Object.assign(new Image(), { src: `data:image/jpeg;base64,${data}` });
    // Rejects if the data is no readable picture, which fails the test before the width is
    // compared.
    await image.decode();
    return image.naturalWidth;
  }, picture);
  expect(width).toBeGreaterThanOrEqual(360);
});

/*
 * Changes the picture, name, birth date and weight of a member, and checks them after signing out
 * and in again. The picture is saved by itself, the other three together, and a fault in the
 * service makes the first try of both fail. `me` asks the service directly, so the journey can
 * tell what was stored from what the screen shows. The last part then reads the same values from
 * the app.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './accessible';
import {
  control,
  doubleTapIsOver,
  homeIsAtRest,
  inArabicDigits,
  LANGUAGES,
  resetService,
  SERVICE,
  signIn,
  signOut,
  startSignedIn,
} from './app';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

/**
 * Fixes only the beginning of the name, so a button whose name goes on with its value is found
 * too. The label becomes part of a pattern and is not escaped. Of several matches the last in the
 * document is tapped.
 */
const press = (page: Page, key: string) =>
  page
    .getByRole('button', { name: new RegExp(`^${say(key)}`) })
    .last()
    .tap();

const openTab = (page: Page, key: string) => page.getByText(say(key), { exact: true }).last().tap();

/** Closes the window that reports a failure. */
async function acceptFailure(page: Page): Promise<void> {
  await doubleTapIsOver(page);
  await page.getByRole('dialog').last().getByRole('button').last().tap();
  // No dialog may be left, or it would take the next taps.
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function choosePicture(page: Page, buffer: Buffer): Promise<void> {
  await press(page, 'Profile.editImage');
  await doubleTapIsOver(page);
  // The wait starts before the tap that opens the chooser; started afterwards, it could miss the
  // event. It is awaited only once the tap is done.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Image.Permission.Modal.buttons.gallery');
  await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer });
  await press(page, 'picture.crop.done');
}

test('name, birth date, picture and weight are there after the next sign-in, though each save failed first', async ({
  page,
  request,
}) => {
  // Two sign-ins and four saves take long.
  test.slow();
  const token = await resetService(request);
  const info = { hear_aboutus: true, nut_tour_done: true, isWorkoutTooltipsDismissed: true };
  // Set before the sign-in, so that the app finds these values when it first loads the member.
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, { data: { info } });
  const me = async () => (await request.get(`${SERVICE}/api/user/me?access_token=${token}`)).json();
  // Kept to tell a new picture from the old one after the upload.
  const before = (await me()).info;
  await startSignedIn(page, egyptian, token);
  await homeIsAtRest(request);
  await openTab(page, 'trivona.tab.more');
  await openTab(page, 'navigation.profile');
  await press(page, 'Profile.Info.title');

  // The fault is used up by the first upload, so the second `choosePicture` gets through.
  await control(request, 'faults', { path: '/api/update_user_photo', status: 500, times: 1 });
  // A screenshot is a real JPEG, so no picture file is needed.
  const photo = await page.screenshot({ type: 'jpeg' });
  await choosePicture(page, photo);
  await expect(page.getByText(say('Profile.Info.pictureFailed.female'))).toBeVisible();
  await acceptFailure(page);
  await choosePicture(page, photo);
  // The tap returns before the upload has ended, so the service is asked until the picture
  // differs.
  await expect.poll(async () => (await me()).info.profile_pic).not.toBe(before.profile_pic);

  await page.getByLabel(say('Profile.EditProfile.inputs.name')).fill('سارة المصري');
  await press(page, 'Profile.Info.entries.age');
  await doubleTapIsOver(page);
  const year = page.getByRole('slider').last();
  // One step of the wheel of years; the year expected at the end is 1997.
  await year.press('ArrowUp');
  await press(page, 'Profile.NS.popup.buttons.save');
  await press(page, 'Profile.Info.entries.weight');
  await doubleTapIsOver(page);
  await page.getByRole('button', { name: say('less.text'), exact: true }).tap();
  await press(page, 'GoalTracking.performance.weight.updateValueText');
  // The screen shows the weight in Arabic digits, while the service stores the number 81.4.
  const weight = new RegExp(inArabicDigits('81.4'));
  await expect(page.getByRole('button', { name: weight })).toBeVisible();

  // The method limits the fault to the save; other requests to the same path are answered as
  // usual.
  await control(request, 'faults', { path: '/api/user/info', method: 'PATCH', status: 500, times: 1 });
  const save = async () => {
    await press(page, 'Profile.NS.buttons.save');
    await doubleTapIsOver(page);
    await press(page, 'WorkoutSetting.nutChangeConfirm.laterBtn.female');
  };
  await save();
  await acceptFailure(page);
  await expect(page.getByText(say('Profile.Info.successMessage'))).toHaveCount(0);
  // Nothing is entered anew for the second try, so the form must have kept the name, year and
  // weight through the failure.
  await save();
  await expect(page.getByText(say('Profile.Info.successMessage'))).toBeVisible();
  const { info: saved } = await me();
  expect(saved).toMatchObject({ name: 'سارة المصري', weight: 81.4 });

  // Two steps back leave the two pages opened from the tab, before `signOut` is called.
  await page.goBack();
  await page.goBack();
  await signOut(page, egyptian);
  await signIn(page, egyptian);
  await openTab(page, 'trivona.tab.more');
  await openTab(page, 'navigation.profile');
  await expect(page.getByText('سارة المصري').last()).toBeVisible();
  await expect(page.getByText(weight).last()).toBeVisible();
  // The address of the image must contain the name that the service stored, so the old picture
  // would not pass.
  await expect(page.locator(`img[src*="${saved.profile_pic}"]`).last()).toBeVisible();
  await press(page, 'Profile.Info.title');
  await press(page, 'Profile.Info.entries.age');
  // `year` is a locator and finds the wheel in the newly opened window.
  await expect(year).toHaveAttribute('aria-valuetext', '1997');
});

/*
 * Checks that settings, above all water reminders, agree between phone and service when saves
 * fail, the app ends early or the user signs out. The phone's side is read from its local storage
 * through timesOnPhone, the service's side through its user data. Faults with a long delay hold a
 * request open while a reload plays the end of the app. Another test taps twice in one place to
 * see that only one step is taken.
 */
import { expect, type Page } from '@playwright/test';
import {
  chooseLanguage,
  control,
  doubleTapIsOver,
  homeIsAtRest,
  LANGUAGES,
  type Language,
  openByLink,
  openSettings,
  resetService,
  SERVICE,
  signIn,
  signOut,
  startSignedIn,
} from './app';
import { test } from './onDisk';

const [arabic, english] = LANGUAGES;

/** The hours of the reminders that are scheduled on this phone. */
const timesOnPhone = (page: Page) =>
  page.evaluate(() => {
    // Before anything has been scheduled the entry is missing, which counts as an empty list.
    const waiting: { at: number }[] = JSON.parse(localStorage.getItem('NOTIFICATIONS') ?? '[]');
    // Sorted as numbers, because the default order compares text and would put 18 before 9.
    return waiting.map(({ at }) => new Date(at).getHours()).sort((a, b) => a - b);
  });

const openWater = (page: Page, { say }: Language) =>
  page.getByRole('button', { name: say('Profile.Settings.menu.personalInfo.waterRowTitle') }).tap();

test('what was set is found again after another language and another sign-in', async ({ page, request }) => {
  await resetService(request);
  await chooseLanguage(page, arabic);
  await signIn(page, arabic);
  await homeIsAtRest(request);
  await openSettings(page, arabic);

  await test.step('a reminder, at the second try', async () => {
    const { say } = arabic;
    await openWater(page, arabic);
    await page.getByRole('switch').tap();
    await page.getByRole('radio', { name: say('Profile.WS.countsOfReminding.1') }).tap();
    // Refuses one save only, so the same button succeeds at the second tap.
    await control(request, 'faults', { path: '/api/user/info', method: 'PATCH', status: 500, times: 1 });
    const save = page.getByRole('button', { name: say('Profile.WS.buttons.save') });
    await save.tap();
    await doubleTapIsOver(page);
    await page.getByRole('dialog').getByRole('button').first().tap();
    await expect(page.getByText(say('Profile.WS.successMessage'))).toHaveCount(0);
    // A refused save must leave no reminder behind on the phone.
    expect(await timesOnPhone(page)).toEqual([]);
    await save.tap();
    await expect(page.getByText(say('Profile.WS.successMessage'))).toBeVisible();
    // The chosen count gives two hours, 9 and 18. The later tests leave the count alone and expect
    // 9 by itself.
    await expect.poll(() => timesOnPhone(page)).toEqual([9, 18]);
    await page.getByRole('button', { name: say('screen.back') }).tap();
  });

  await test.step('the language', async () => {
    await page.getByRole('button', { name: arabic.say('settings.app.language.text') }).tap();
    await doubleTapIsOver(page);
    await page.getByRole('radio', { name: 'English' }).tap();
    // The message is already expected in the new language, as is the changed direction of the
    // page.
    await expect(page.getByText(english.say('settings.languageChange.successMessage'))).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('dir', 'ltr');
    await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
  });

  await test.step('all of it, by somebody who signs in again', async () => {
    await signOut(page, english);
    // Has to be empty before the next sign-in, or the hours found afterwards could be left over
    // instead of restored.
    await expect.poll(() => timesOnPhone(page)).toEqual([]);
    await signIn(page, english);
    await expect.poll(() => timesOnPhone(page)).toEqual([9, 18]);
    await openSettings(page, english);
    await openWater(page, english);
    await expect(page.getByRole('switch')).toBeChecked();
    await expect(
      page.getByRole('radio', { name: english.say('Profile.WS.countsOfReminding.1') }),
    ).toBeChecked();
  });
});

test('a save that the end of the app cuts off leaves phone and service with the same reminders', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  await startSignedIn(page, english, token);
  await openSettings(page, english);
  await openWater(page, english);
  await page.getByRole('switch').tap();
  // Holds the save open far longer than the test needs, so the reload comes while it is
  // unanswered.
  await control(request, 'faults', { path: '/api/user/info', method: 'PATCH', delay: 60_000 });
  await page.getByRole('button', { name: english.say('Profile.WS.buttons.save') }).tap();
  // Waits until the choice is in the phone's storage. Reloading sooner could lose it before there
  // was anything to reconcile.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('root'))).toContain('"times_per_day":1');
  await page.reload();
  await control(request, 'faults', {}, 'DELETE');
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
  const user = await (await request.get(`${SERVICE}/api/user/me?access_token=${token}`)).json();
  // Whether the service took the save before the cut is left open. Enabled there means 9 on the
  // phone, otherwise nothing, and the switch has to agree.
  const times = user.info.notification_system.water?.enabled ? [9] : [];
  await expect.poll(() => timesOnPhone(page)).toEqual(times);
  await openSettings(page, english);
  await openWater(page, english);
  await expect(page.getByRole('switch')).toBeChecked({ checked: times.length > 0 });
});

test('the second half of a double tap leads neither on nor back by two', async ({ page, request }) => {
  const { say } = english;
  await startSignedIn(page, english, await resetService(request));
  // Taps one spot twice, 100 milliseconds apart, with waits around it so that neighbouring taps do
  // not count as part of the pair.
  const tapTwice = async (name: string) => {
    await doubleTapIsOver(page);
    const button = page.getByRole('button', { name: say(name), exact: true });
    await button.scrollIntoViewIfNeeded();
    // Measured once, after scrolling, since the second tap must hit the same spot even if another
    // screen is there by then.
    const { x, y, width, height } = (await button.boundingBox())!;
    const place = [x + width / 2, y + height / 2] as const;
    await page.touchscreen.tap(...place);
    await page.waitForTimeout(100);
    await page.touchscreen.tap(...place);
    await doubleTapIsOver(page);
  };
  await openSettings(page, english);
  await openWater(page, english);
  await tapTwice('screen.back');
  // Finding this button shows that the pair before went back one screen, to the settings, and not
  // two.
  await tapTwice('Profile.Settings.buttons.logout');
  await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeVisible();
});

test('a deletion that the end of the app cuts off leaves neither session nor reminder', async ({
  page,
  request,
}) => {
  const { say } = english;
  await startSignedIn(page, english, await resetService(request));
  await openSettings(page, english);
  await openWater(page, english);
  await page.getByRole('switch').tap();
  await page.getByRole('button', { name: say('Profile.WS.buttons.save') }).tap();
  // Makes sure there is a reminder to lose; without it the empty list at the end would prove
  // nothing.
  await expect.poll(() => timesOnPhone(page)).toEqual([9]);

  await openByLink(request, 'ProfileDeletion');
  await page.getByRole('link', { name: say('profile.deletion.button.positive.text') }).tap();
  await doubleTapIsOver(page);
  await control(request, 'faults', { path: '/api/user/delete', delay: 60_000 });
  // Set up before the tap so that the request cannot slip by. Awaiting it below ensures that the
  // reload cuts off a deletion already sent.
  const deletion = page.waitForRequest('**/api/user/delete');
  await page.getByRole('button', { name: say('profile.deletion.popup.btn.confirm'), exact: true }).tap();
  await deletion;
  await page.reload();
  // Although no answer came, the app goes on to the confirmation after its restart.
  await expect(page.getByText(say('profile.deletion.confirmation.title.text'))).toBeVisible();
  expect(await timesOnPhone(page)).toEqual([]);
  // A further restart has to lead to the entry screen, which shows that no session is left.
  await page.reload();
  await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeVisible();
});

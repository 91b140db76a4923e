/*
 * Ends workouts in several ways and checks what is counted: from the player, from the list after a
 * restart, before the request for a rating, and without a line. `member` holds the steps that the
 * tests share, along with the token and the list of reported days. The usual order is start,
 * finish, celebrate and, where figures matter, expectCounted, which compares the service's values
 * first and the progress page afterwards. Hours of training pass by moving the page's clock.
 */
import { type APIRequestContext, expect, type Page } from '@playwright/test';
import {
  doubleTapIsOver,
  inArabicDigits,
  LANGUAGES,
  type Language,
  openByLink,
  resetService,
  SERVICE,
  startSignedIn,
} from './app';
import { test } from './onDisk';

const FOLLOW = '/api/sub/follow';

/** The steps of a member through a workout, at the gym or at home. */
function member(page: Page, request: APIRequestContext, language: Language) {
  const { say, dir } = language;
  // Figures are looked up as the page writes them: in Arabic digits where text runs from right to
  // left, otherwise unchanged.
  const digits = dir === 'rtl' ? inArabicDigits : String;
  const button = (key: string) => page.getByRole('button', { name: say(key) });
  // Other dialogs, such as the one for rating the app, can follow, so this one is recognized by
  // the member's name in it.
  const celebration = page.getByRole('dialog').filter({ hasText: 'Sara Ali' });
  const sent: { day: number; week: number }[] = [];
  // Attached before the app starts, so no report is missed. The event fires when a request is
  // made, even if it fails later, so an empty list means that none was attempted.
  page.on('request', (asked) => {
    if (asked.url().includes(FOLLOW) && asked.method() === 'POST') sent.push(asked.postDataJSON());
  });
  // Filled by `start` and read by `expectCounted`, which therefore can't be called first.
  let token = '';
  return {
    button,
    celebration,
    /** The days that the app has reported. */
    sent,
    async start(place: string) {
      token = await resetService(request);
      // Comes before the sign-in, so that the app starts with these settings. `place` decides
      // between gym and home.
      await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
        data: { info: { hear_aboutus: true, isWorkoutTooltipsDismissed: true, place } },
      });
      await startSignedIn(page, language, token);
      await page.getByRole('tab', { name: say('trivona.tab.workouts') }).tap();
      await button('workout.week.next').tap();
      await button('Workouts.buttons.startWorkout').tap();
    },
    /** The clock above the list of exercises runs only after the countdown. */
    async waitForClock() {
      // The last digit must not be zero, so a clock that still stands at 00:00 doesn't match,
      // while 00:01 does. Both kinds of digits are accepted.
      const clock = page.getByText(/^[\d٠-٩]{2}:[\d٠-٩][1-9١-٩]$/).filter({ visible: true });
      await expect(clock.first()).toBeVisible({ timeout: 20_000 });
    },
    async finish() {
      await doubleTapIsOver(page);
      await button('player.close').tap();
      await button('workoutVertical.backButton.iFinishedTraining').tap();
      await page.getByRole('radio', { name: say('workout.feedBack.normal') }).tap();
      await button('workout.feed.back.btn.continue.text').tap();
    },
    /** Closes the celebration once it shows this duration. */
    async celebrate(minutes: number) {
      const duration = `${minutes} ${say('count.minute.many')}`;
      // Exact, so that a longer duration that ends alike, such as 130 for 30, doesn't pass.
      await expect(celebration.getByText(digits(duration), { exact: true })).toBeVisible();
      await doubleTapIsOver(page);
      await celebration.getByRole('button', { name: say('screen.close') }).tap();
    },
    /** Expects these minutes, exercises and kilocalories from the service and on the progress page. */
    async expectCounted(...figures: number[]) {
      // The order counts: the figures, these names and the labels below are matched by position.
      const metrics = ['workout_time', 'workout_count', 'calories_workout'];
      const counted = async () => {
        const address = `${SERVICE}/metric/getCurrentMetricsValues?access_token=${token}`;
        const values = await (await request.post(address, { data: { metrics } })).json();
        return metrics.map((name) => values[name].value);
      };
      // Polled, because the report may still be on its way. Only when the service has the figures
      // is the progress page opened.
      await expect.poll(counted).toEqual(figures);
      await openByLink(request, 'WorkoutExpanded');
      const labels = ['theDurationGran', 'workoutsCountText', 'caloriesGranText'];
      for (const [place, label] of labels.entries()) {
        // The label and its figure are expected without a gap. The first figure, such as 30,
        // follows the label of the duration.
        const figure = `${say(`GoalTracking.progress.workout.${label}`)}${digits(String(figures[place]))}`;
        await expect(page.locator('body')).toContainText(figure);
      }
    },
  };
}

const [ARABIC, ENGLISH] = LANGUAGES;

// Runs before `member` opens anything, as the clock has to be in place when the page loads. The
// promise is returned so that the test waits for it.
test.beforeEach(({ page }) => {
  // Animations take long on a busy machine.
  test.slow();
  // At noon, the page's clock can go on for hours without leaving the service's day.
  return page.clock.install({ time: new Date().setHours(12, 0, 0, 0) });
});

test('in the player: what was done until the end counts', async ({ page, request }) => {
  const { say } = ARABIC;
  const { button, start, finish, celebrate, expectCounted } = member(page, request, ARABIC);
  await start('home');
  await expect(page.getByRole('dialog', { name: say('player.guide') })).toBeVisible();
  // The guide is closed like any window, with the back button.
  await page.goBack();
  await doubleTapIsOver(page);
  // The button says that she is ready.
  await page.getByRole('dialog').getByRole('button').first().tap();
  const layer = page.getByRole('dialog').getByRole('button', {
    name: say('workoutVertical.clickOnScreenToStartMainWorkout.female'),
  });
  // Six taps lead from the first exercise to the seventh. Together with the one that is then
  // begun, seven are counted at the end.
  for (let exercise = 1; exercise <= 6; exercise++) {
    await doubleTapIsOver(page);
    await button('player.next').tap();
  }
  // After the warm-up, the seventh exercise has no time limit and waits for the user.
  await doubleTapIsOver(page);
  await layer.tap();
  // Screen readers say it.
  await expect(page.locator('[aria-live=assertive]')).toHaveText(/^ضغط الصدر على الأرض, ٤ مجموعات, ١٢ عدة/);
  // Half an hour, as the format is minutes and seconds. It is also the duration that the
  // celebration has to show.
  await page.clock.fastForward('30:00');
  // Leads from the player back to the list, where `finish` finds its button for closing.
  await button('screen.back').tap();
  await finish();
  await celebrate(30);
  // 27 % of the 237 kcal of the whole day.
  await expectCounted(30, 7, 64);
});

test('from the list, after a restart: the whole day counts', async ({ page, request }) => {
  const { button, start, waitForClock, finish, celebrate, expectCounted } = member(page, request, ENGLISH);
  await start('gym');
  await waitForClock();
  // Unlike the pattern in waitForClock, this one accepts a zero at the end, so 20:00 matches as
  // well.
  const clock = page.getByText(/^\d\d:\d\d$/).filter({ visible: true });
  await page.clock.fastForward('20:00');
  await expect(clock.first()).toHaveText(/^20:/);
  // Lets the app save the workout's time, which it does every few seconds.
  await page.clock.runFor('00:10');
  await page.reload();
  await button('ResumeWorkout.Popup.button.confirm').tap();
  await waitForClock();
  // Adds to the 20 minutes from before the reload. The 42 in the celebration therefore show that
  // the earlier time was kept.
  await page.clock.fastForward('22:00');
  await finish();
  await celebrate(42);
  // Ended from the list, the workout counts with all 25 exercises and the full 237 kcal, although
  // none was ticked off one by one.
  await expectCounted(42, 25, 237);
});

test('whoever has rated the app finds the next workout in sight, on a small phone, too', async ({
  page,
  request,
}) => {
  // Set before the start, so that the app is laid out for the small screen from the beginning.
  await page.setViewportSize({ width: 360, height: 640 });
  const { say } = ENGLISH;
  const { button, start, waitForClock, finish, celebrate } = member(page, request, ENGLISH);
  await start('gym');
  await waitForClock();
  await page.clock.fastForward('42:00');
  await finish();
  await celebrate(42);
  const rating = page.getByRole('dialog', { name: say('rateApp.title.female') });
  await expect(rating).toBeVisible();
  await doubleTapIsOver(page);
  await rating.getByRole('button', { name: say('screen.close') }).tap();
  // The whole button has to be in view, without any scrolling by the test.
  await expect(button('workout.week.next')).toBeInViewport({ ratio: 1 });
});

for (const language of LANGUAGES)
  test(`${language.name}: without a line the workout ends as with one, and is reported once`, async ({
    page,
    request,
  }) => {
    const { say } = language;
    const { celebration, sent, start, waitForClock, finish, celebrate, expectCounted } = member(
      page,
      request,
      language,
    );
    await start('gym');
    await waitForClock();
    await page.clock.fastForward('42:00');
    // Cut only now, because signing in and starting the workout need the service.
    await page.context().setOffline(true);
    await finish();
    await expect(celebration.getByText(say('celebration.waits'))).toBeVisible();
    await page.screenshot({ path: test.info().outputPath('celebration.png') });
    await celebrate(42);
    // Being offline is not enough: the app must not even have tried to send the report.
    expect(sent).toEqual([]);
    await page.context().setOffline(false);
    // Names only the fields that matter here; others may be present. The 2 belongs to the answer
    // that `finish` chooses.
    const report = { day: 4, week: 3, feedback: expect.objectContaining({ dailyworkoutevaluation: 2 }) };
    // The outer list is compared in full, so a second report would fail the check.
    await expect.poll(() => sent, { timeout: 20_000 }).toEqual([expect.objectContaining(report)]);
    await page.reload();
    await expect(page.getByTestId('todayWorkout')).toBeVisible();
    await expectCounted(42, 25, 237);
    // Looked at again after the restart, which could have sent the day once more. The listener
    // stays attached to the page across the reload.
    expect(sent).toHaveLength(1);
  });

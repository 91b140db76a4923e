/*
 * Opens two pages in one browser context, so that they share its storage and sign-in. In the first
 * test, one page's requests are held back while the other page starts, and the service's log shows
 * whether anything arrived twice. In the second, the service ends all sign-ins during a workout,
 * and the message about that must wait until the workout has been left.
 */
import { expect } from '@playwright/test';
import type { LoggedRequest } from '../service/types';
import {
  control,
  doubleTapIsOver,
  LANGUAGES,
  resetService,
  SERVICE,
  serviceAddress,
  startSignedIn,
} from './app';
import { test } from './onDisk';

const [, english] = LANGUAGES;
const { say } = english;

test.use({ locale: english.locale });

/** Requests whose values the service adds up, so that sending one twice would count twice. */
const SUMS = ['/metric/metric', '/api/useraction/log_actions'];

test('a glass that is still on its way from one page is not sent by another one, too', async ({
  page,
  context,
  request,
}) => {
  const token = await resetService(request);
  await startSignedIn(page, english, token);
  const held: (() => void)[] = [];
  // Applies to this page alone. Whatever the other page sends reaches the service at once and
  // would show in the log.
  await page.route(serviceAddress, async (route) => {
    // Parks the request and stores the function that lets it go. Requests to other paths continue
    // directly.
    if (SUMS.includes(new URL(route.request().url()).pathname))
      await new Promise<void>((go) => held.push(go));
    await route.continue();
  });
  await page.getByRole('button', { name: say('water.banner.add.btn') }).tap();
  await doubleTapIsOver(page);
  await page.getByRole('button', { name: say('water.logging.modal.add') }).tap();
  // The glass of water, and two actions that earn points.
  await expect.poll(() => held.length).toBe(3);

  const other = await context.newPage();
  await other.goto('/');
  // The service hasn't received the glass yet, so the other page can only know these 250 from the
  // shared storage.
  await expect(other.getByText(/^250 of 2,000/)).toBeVisible({ timeout: 30_000 });
  // By now, the other page would have sent them again.
  await other.waitForTimeout(2000);
  // Lets the held requests go. Three entries in the log are then the first page's own; any more
  // would be repeats.
  for (const go of held) go();
  const sent = async () => {
    const log: LoggedRequest[] = await (await control(request, 'log', {}, 'GET')).json();
    return log.filter(({ path }) => SUMS.includes(path)).length;
  };
  await expect.poll(sent).toBe(3);
  await other.reload();
  await expect(other.getByText(/^250 of 2,000/)).toBeVisible({ timeout: 30_000 });
  await other.waitForTimeout(1000);
  // Checked once after a pause, not polled: a poll would be content with three before a late
  // repeat arrives.
  expect(await sent()).toBe(3);
});

test('a sign-in that has ended lets a workout on another page go on, and leads to the next one afterwards', async ({
  page,
  context,
  request,
}) => {
  test.slow();
  const token = await resetService(request);
  const info = { hear_aboutus: true, isWorkoutTooltipsDismissed: true, place: 'gym' };
  // Written with the token before the app starts, so that its first look at the profile already
  // finds these values.
  await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, { data: { info } });
  await startSignedIn(page, english, token);
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByTestId('todayWorkout')).toHaveText(/.+/, { timeout: 30_000 });
  await page.bringToFront();
  await page.getByRole('tab', { name: say('trivona.tab.workouts') }).tap();
  await page.getByRole('button', { name: say('workout.week.next') }).tap();
  await page.getByRole('button', { name: say('Workouts.buttons.startWorkout') }).tap();
  const close = page.getByRole('button', { name: say('player.close') });
  await expect(close).toBeVisible({ timeout: 20_000 });

  await control(request, 'end-sign-ins');
  await other.bringToFront();
  // Listens before the reload causes the answer. The 401 proves that the other page really met the
  // ended sign-in.
  const refused = other.waitForResponse((answer) => answer.status() === 401);
  await other.reload();
  await refused;
  await expect(other.getByTestId('todayWorkout')).toHaveText(/.+/, { timeout: 30_000 });
  // A hidden message passes the next check immediately, so it gets two seconds to turn up.
  await other.waitForTimeout(2000);
  const told = (shown: typeof page) => shown.getByText(say('signInEnded.title'));
  await expect(told(other)).toBeHidden();

  await page.bringToFront();
  await expect(close).toBeVisible();
  await close.tap();
  await page.getByRole('button', { name: say('workoutVertical.backButton.iWillTrainLater') }).tap();
  await expect(page.getByRole('button', { name: say('Workouts.buttons.startWorkout') })).toBeVisible();
  // The message is expected here only now, after the player has been closed and the page started
  // again.
  await page.reload();
  await expect(told(page)).toBeVisible({ timeout: 30_000 });
});

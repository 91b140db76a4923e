/*
 * Checks how posts and banners on the home go away: a video after it was watched, a banner after
 * it was closed. Both journeys sign in on a freshly reset service. The first cuts off the video
 * files for a while; the second changes the member, to show that closing counts for one user and
 * not for the whole phone.
 */
import { expect } from '@playwright/test';
import { chooseLanguage, doubleTapIsOver, LANGUAGES, resetService, signIn, signOut } from './app';
import { test } from './onDisk';

const [arabic] = LANGUAGES;
const { say } = arabic;

test.beforeEach(({ request }) => resetService(request));

test('a video plays on the home until it is closed, and comes again when the line is back', async ({
  page,
}) => {
  await chooseLanguage(page, arabic);
  await signIn(page, arabic);
  const card = page.getByRole('button', { name: 'البداية من هنا' });
  await card.scrollIntoViewIfNeeded();
  // Has to be set before the card is tapped, so that the first try to load the video fails.
  await page.route('**/*.mp4', (route) => route.abort());
  await card.tap();
  await page.getByRole('button', { name: say('navigation.tryAgain.female') }).waitFor();
  // Lifted before the button is tapped, or the second try would fail as well.
  await page.unroute('**/*.mp4');
  await page.getByRole('button', { name: say('navigation.tryAgain.female') }).tap();
  const sheet = page.getByRole('dialog', { name: 'البداية من هنا' });
  // The time is above 0 only once the video has advanced, so a loaded but still video doesn't
  // count, nor does a muted one.
  const isPlaying = () =>
    sheet.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime > 0 && !video.muted);
  await expect.poll(isPlaying).toBe(true);
  await page.goBack();
  await expect(sheet).toHaveCount(0);
  // After a video was watched, the next one replaces it.
  await expect(card).toHaveCount(0);
  await page.getByRole('link', { name: 'النوم يزيد قوتك' }).tap();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'النوم يزيد قوتك' })).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('todayWorkout')).toBeVisible();
});

test('a banner that was closed is gone for its user, not for the next one on the phone', async ({ page }) => {
  await chooseLanguage(page, arabic);
  await signIn(page, arabic);
  const banner = page.getByRole('button', { name: say('tobrin.banner') });
  await banner.tap();
  await page.getByRole('button', { name: say('screen.close') }).tap();
  // The close button before this belongs to what the banner opened; after this one the banner
  // itself is gone.
  await page
    .getByRole('button', { name: say('screen.close') })
    .first()
    .tap();
  await expect(banner).toHaveCount(0);
  await page.reload();
  // Waits for the loaded home, because the count of 0 below would also hold on an empty page.
  await expect(page.getByTestId('todayWorkout')).toBeVisible();
  await expect(banner).toHaveCount(0);
  await signOut(page, arabic);
  // Another member on the same browser, whose banner must not be affected.
  await signIn(page, arabic, 'free');
  await doubleTapIsOver(page);
  await expect(banner).toBeVisible();
});

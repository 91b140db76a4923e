/*
 * Takes a post through its life in a challenge: written with a picture, commented, counted and
 * deleted, with sharing and commenting failing at first. A second test drags through pages of
 * posts and comments, one of which can't be loaded for a while. Both tests reset the service
 * themselves, because they sign in with the token that this returns, and both cause failures
 * through `control`.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { control, doubleTapIsOver, inArabicDigits, LANGUAGES, resetService, startSignedIn } from './app';
import { fingerOn } from './finger';

const [egyptian] = LANGUAGES;
const { say } = egyptian;
const SOCIAL = '/social/api/v1/social';
const MINE = 'خلصت تمرين النهارده';

/** A PNG of one white pixel. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGP4////fwAJ+wP9KobjigAAAABJRU5ErkJggg==',
  'base64',
);

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('a post with a picture stands on top, is commented and counted alike everywhere, and deleted', async ({
  page,
  request,
}) => {
  const token = await resetService(request);
  await startSignedIn(page, egyptian, token);
  await page.getByText('تحدي الربيع').first().tap();
  const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
  /** Carries out a step whose request fails, and closes the message about that. */
  const inVain = async (path: string, step: () => Promise<void>) => {
    // The fault is used up by one POST, so the same step succeeds when the test repeats it. For
    // 'post/t-1/store' the path becomes /social/api/v1/social/post/t-1/store.
    await control(request, 'faults', { path: `${SOCIAL}/${path}`, method: 'POST', status: 500, times: 1 });
    await step();
    await button('popup.confirmation.ok').tap();
  };

  // The button for a new post only appears together with the posts.
  await button('feed.options').first().scrollIntoViewIfNeeded();
  await button('feed.add.female').tap();
  await page.getByRole('textbox').fill(MINE);
  await button('Challenges.add.photo.text').tap();
  await doubleTapIsOver(page);
  // Not awaited yet: the chooser only opens with the tap below, so waiting here would block the
  // test, and listening later could miss it.
  const chooser = page.waitForEvent('filechooser');
  await button('Image.Permission.Modal.buttons.gallery').tap();
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(button('feed.removePicture')).toBeVisible();

  await inVain('post/t-1/store', () => button('feed.share').tap());
  // Nothing is filled in again. The text and the picture that show up afterwards must have
  // survived the failed attempt.
  await button('feed.share').tap();
  await expect(page.getByText(say('feed.success'))).toBeVisible();

  const noComments = page.getByRole('button', { name: inArabicDigits(`0 ${say('count.comment.many')}`) });
  await expect(page.getByText(MINE)).toBeVisible();
  await expect(button('feed.picture').first()).toBeAttached();
  // The new post stands on top, so the first button that shows no comments is taken as its own.
  await noComments.first().tap();
  await page.getByRole('textbox').fill('برافو');
  await inVain('comments/*', () => button('feed.details.send').tap());
  // A comment that couldn't be sent has to stay in the field, as the next tap sends it without
  // typing it anew.
  await expect(page.getByRole('textbox')).toHaveValue('برافو');
  await button('feed.details.send').tap();
  await expect(page.getByText('برافو')).toBeInViewport();
  // Hidden elements are left out, so that a count on a page that isn't showing can't satisfy the
  // check. The same text is looked for again in the list after going back.
  const counted = page.getByText(say('count.comment.one')).filter({ visible: true });
  await expect(counted).toHaveCount(1);
  await button('screen.back').tap();
  await expect(counted.first()).toBeVisible();

  // Relies on the order as well: the first options belong to the member's own new post, which can
  // be deleted.
  await button('feed.options').first().tap();
  await doubleTapIsOver(page);
  await button('Challenges.delete.post.text').tap();
  await doubleTapIsOver(page);
  await button('delete.post.popup.confirm.text.female').tap();
  await expect(page.getByText(say('delete.post.success.text'))).toBeVisible();
  await expect(page.getByText(MINE)).toHaveCount(0);
});

test('a finger that only drags finds all posts and comments, also behind a page that failed', async ({
  page,
  request,
}) => {
  await startSignedIn(page, egyptian, await resetService(request));
  await page.getByText('تحدي الربيع').first().tap();
  await page
    .getByRole('button', { name: say('feed.options') })
    .first()
    .waitFor();
  const finger = await fingerOn(page);
  const dragUntil = (check: () => Promise<void>) =>
    expect(async () => {
      // Every round drags once more and then checks. The checks passed in therefore need to fail
      // fast, such as with a timeout of 100 ms; a long one would delay the next drag.
      await finger.pull(520, -400);
      await check();
    }).toPass();
  const pagesOf = async (path: string) => {
    // The number of logged requests for an index stands for the number of pages asked for, failed
    // ones included.
    const log = await control(request, `log?path=${SOCIAL}/${path}/index`, {}, 'GET');
    return (await log.json()).length;
  };

  // Without `times`, the fault stays until it is deleted below, so further drags can't get past
  // the failed page.
  await control(request, 'faults', { path: `${SOCIAL}/post/t-1/index`, status: 500 });
  const again = page.getByRole('button', { name: say('navigation.tryAgain.female') });
  await dragUntil(() => expect(again).toBeInViewport({ timeout: 100 }));
  // Read while the fault still holds. If it were read after the tap, the repeated request might
  // already be in it, and the sum of two more pages would be off.
  const pages = await pagesOf('post/t-1');
  await control(request, 'faults', {}, 'DELETE');
  await again.tap();
  // The second and the third page. The third is the last one.
  await dragUntil(async () => expect(await pagesOf('post/t-1')).toBe(pages + 2));

  await page.goBack();
  await page.getByText('تحدي الربيع').first().tap();
  await page.getByRole('button', { name: inArabicDigits('26 ') }).tap();
  // Only the member's own comments have options. One of the first comments is hers.
  const own = page.getByRole('button', { name: say('feed.commentOptions') });
  await dragUntil(() => expect(own).toBeInViewport({ timeout: 100 }));
});

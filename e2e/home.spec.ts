/*
 * Walks through the home page of members in different states, in every language of the app. The
 * last argument of `signIn` picks the state: someone new who is still on the tour, a free user, or
 * the usual member if it is left out. The tests then follow the tour to the program and back,
 * replace today's workout, measure how much the page moves while loading, and look at the day of a
 * free user up to the sign-out.
 */
import { expect } from '@playwright/test';
import { chooseLanguage, doubleTapIsOver, LANGUAGES, resetService, signIn, signOut } from './app';
import { test } from './onDisk';

test.beforeEach(({ request }) => resetService(request));

for (const language of LANGUAGES) {
  const { locale, name, say } = language;

  test.describe(name, () => {
    test.use({ locale });

    test('a new member is led to the program, and back; the tour goes on where it was', async ({ page }) => {
      await chooseLanguage(page, language);
      await signIn(page, language, 'orientation');
      const hint = page.getByRole('button', { name: say('ready.btn.text.female') });
      await doubleTapIsOver(page);
      await hint.tap();
      await expect(page.getByTestId('todayWorkout')).toBeHidden();
      await page.goBack();
      await expect(page.getByTestId('todayWorkout')).toBeVisible();
      // The step of the tour that was followed must not show again after the return.
      await expect(hint).toHaveCount(0);
      await page.getByTestId('todayWorkout').tap();
      await expect(page.getByRole('tab', { name: say('trivona.tab.workouts') })).toHaveAttribute(
        'aria-selected',
        'true',
      );
    });

    test('a member takes a quick workout today in place of the program', async ({ page }) => {
      await chooseLanguage(page, language);
      await signIn(page, language);
      const workout = page.getByTestId('todayWorkout');
      // Read before the change, so that the last line can tell that another workout has taken its
      // place.
      const planned = await workout.innerText();
      await page.getByRole('button', { name: say('Quick.workouts.text') }).tap();
      await doubleTapIsOver(page);
      await page.getByRole('button', { name: say('GetFWWizard.q.1.1.title') }).tap();
      await doubleTapIsOver(page);
      await page.getByRole('button', { name: say('Workouts.with.dumbells') }).tap();
      await doubleTapIsOver(page);
      await page.getByRole('radio', { name: say('Legs.text') }).tap();
      await page.getByRole('button', { name: say('Update.daily.tasks.text') }).tap();
      await doubleTapIsOver(page);
      await page.getByRole('button', { name: say('Confirm.update.daily.tasks.text') }).tap();
      await expect(page.getByText(say('Fast.workout.text'), { exact: true })).toBeVisible();
      await expect(workout).not.toHaveText(planned);
    });

    test('the day stands still from its first moment on', async ({ page }) => {
      await chooseLanguage(page, language);
      await signIn(page, language, 'orientation');
      await doubleTapIsOver(page);
      // Ends the tour, which would otherwise cover the checklist.
      await page
        .getByRole('button', { name: say('screen.close') })
        .first()
        .tap();
      const photo = page.getByText(say('checklist.upload.image.text.female'), { exact: true });
      await expect(photo).toBeVisible();
      // The measured start is this one, with the tour already closed and the member still signed
      // in.
      await page.reload();
      await expect(photo).toBeVisible();
      // Gives late parts of the page time to push others around before the sum is taken.
      await page.waitForTimeout(1000);
      const jumped = await page.evaluate(
        () =>
          new Promise<number>((tell) => {
            // The general type of an entry has no `value`, which layout shifts carry.
            type Shift = PerformanceEntry & { value: number };
            const add = (sum: number, { value }: Shift) => sum + value;
            const observer = new PerformanceObserver((list) =>
              tell((list.getEntries() as Shift[]).reduce(add, 0)),
            );
            // `buffered` also hands over the shifts from before the observer existed. They come in
            // the first list and are added up: 0.01 and 0.02 give 0.03, which passes.
            observer.observe({ type: 'layout-shift', buffered: true });
            // Without any shift the observer is never called, so this answers 0. If a sum was told
            // before, the second call changes nothing.
            setTimeout(() => tell(0), 500);
          }),
      );
      // Texts may still move a little when their font has loaded.
      expect(jumped).toBeLessThan(0.05);
    });

    test('a free user finds the day, and the way out of the account', async ({ page }) => {
      await chooseLanguage(page, language);
      await signIn(page, language, 'free');
      await page.reload();
      await expect(page.getByText(say('Freeuser.text'), { exact: true })).toBeVisible();
      // Some icons are loaded later than the page.
      await expect(page.getByText(say('enablenotifications.title'), { exact: true })).toBeVisible();
      // An icon without a path or circle is still empty. The check repeats until none is left.
      await expect(page.locator('svg:not(:has(path,circle))')).toHaveCount(0);
      await signOut(page, language);
    });
  });
}

import { expect } from '@playwright/test';
import { test } from './accessible';
import { doubleTapIsOver, LANGUAGES, resetService, SERVICE, startSignedIn } from './app';

/** The second exercise of the warm-up. */
const SECOND = { rtl: 'دوائر الذراعين', ltr: 'Arm circles' };

for (const language of LANGUAGES) {
  const { dir, name, say } = language;
  test(`${name}: a touch on an exercise opens it while the hint shows, and ends the hint`, async ({
    page,
    request,
  }) => {
    const token = await resetService(request);
    await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
      data: {
        info: {
          hear_aboutus: true,
          isWorkoutTooltipsFinished: false,
          isWorkoutTooltipsDismissed: true,
          place: 'gym',
        },
      },
    });
    await startSignedIn(page, language, token);
    const button = (text: string) => page.getByRole('button', { name: text });
    await page.getByRole('tab', { name: say('trivona.tab.workouts') }).tap();
    await button(say('workout.week.next')).tap();
    await button(say('Workouts.buttons.startWorkout')).tap();
    const hint = page.getByText(/على أي تمرين|any exercise/);
    await expect(hint).toBeVisible({ timeout: 15_000 });
    await doubleTapIsOver(page);
    const second = SECOND[dir as keyof typeof SECOND];
    await button(second).first().tap();
    await expect(page.getByRole('dialog', { name: say('player.guide') })).toBeVisible();
    await expect(page.getByText(second).filter({ visible: true })).toHaveCount(1);
    await expect(hint).toBeHidden();
    await page.goBack();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await page.goBack();
    await expect(page.getByText(say('workout.overview.duration'))).toBeVisible();
    // Long enough for a bubble to find its target.
    await page.waitForTimeout(1000);
    await expect(hint).toHaveCount(0);
  });
}

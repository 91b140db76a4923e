import { expect } from '@playwright/test';
import { doubleTapIsOver, LANGUAGES, resetService, SERVICE, startSignedIn } from './app';
import { test } from './onDisk';

const FOLLOW = '/api/sub/follow';

for (const language of LANGUAGES) {
  const { name, say } = language;
  test(`${name}: a workout goes on after a restart, ends without a line, and is reported once`, async ({
    page,
    request,
  }) => {
    const token = await resetService(request);
    await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
      data: { info: { hear_aboutus: true, isWorkoutTooltipsDismissed: true, place: 'gym' } },
    });
    await startSignedIn(page, language, token);
    const button = (text: string) => page.getByRole('button', { name: text });
    const clock = page.getByText(/^\d\d:\d\d$/).filter({ visible: true });
    await page.getByRole('tab', { name: say('trivona.tab.workouts') }).tap();
    await button(say('workout.week.next')).tap();
    await button(say('Workouts.buttons.startWorkout')).tap();
    // After the countdown; the time is kept every five seconds.
    await expect(clock.first()).toHaveText('00:07', { timeout: 20_000 });

    await page.reload();
    await button(say('ResumeWorkout.Popup.button.confirm')).tap();
    await expect(clock.first()).toHaveText(/00:(0[6-9]|1\d)/);
    await page.getByTestId('around the bubble').tap({ position: { x: 5, y: 5 } });
    await page.context().setOffline(true);
    await doubleTapIsOver(page);
    await button(say('player.close')).tap();
    await button(say('workoutVertical.backButton.iFinishedTraining')).tap();
    await page.getByRole('radio', { name: say('workout.feedBack.normal') }).tap();
    await button(say('workout.feed.back.btn.continue.text')).tap();
    const celebration = page.getByRole('dialog');
    await expect(celebration.getByText(say('celebration.waits'))).toBeVisible();
    await page.screenshot({ path: test.info().outputPath('celebration.png') });
    await doubleTapIsOver(page);
    await button(say('screen.close')).tap();

    const sent: unknown[] = [];
    page.on('request', (asked) => {
      if (asked.url().includes(FOLLOW) && asked.method() === 'POST') sent.push(asked.postDataJSON());
    });
    await page.context().setOffline(false);
    const report = { day: 4, week: 3, feedback: expect.objectContaining({ dailyworkoutevaluation: 2 }) };
    await expect.poll(() => sent).toEqual([expect.objectContaining(report)]);
    await page.reload();
    await expect(page.getByTestId('todayWorkout')).toBeVisible();
    expect(sent).toHaveLength(1);
  });
}

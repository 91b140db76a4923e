import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, control, LANGUAGES, openRow, resetService, SERVICE, signIn } from './app';

const MATCH = '/api/sub/match_and_change';

for (const language of LANGUAGES) {
  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('a member changes days and place, is refused once, and gets the new program', async ({
      page,
      request,
    }) => {
      const token = await resetService(request);
      const { say } = language;
      const info = async () =>
        (await (await request.get(`${SERVICE}/api/user/me?access_token=${token}`)).json()).info;
      const press = (key: string) => page.getByRole('button', { name: say(key), exact: true }).tap();
      // Marks the tour of the workouts as seen.
      await request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
        data: { info: { isWorkoutTooltipsDismissed: true } },
      });
      await chooseLanguage(page, language);
      await signIn(page, language);
      await page.getByRole('tab', { name: say('trivona.tab.workouts') }).tap();
      const before = await info();

      await press('Workouts.header.settings.text');
      await control(request, 'faults', { path: MATCH, status: 400, body: { error: 'no' }, times: 1 });
      await openRow(page, say('WorkoutSetting.workoutSystem.workoutPlace.title'));
      await page.getByRole('radio', { name: say('NewQuiz.chooseYourPlace.gym.text') }).tap();
      await openRow(page, say('WorkoutSetting.workoutFavor.workoutDays.title'));
      await page.getByRole('radio', { name: /^[3٣]$/ }).tap();

      // The second half of a double tap hits the popup that the first half has opened, and must do nothing there.
      const save = page.getByRole('button', { name: say('Workouts.saveBtn.title'), exact: true });
      const { x, y, width, height } = (await save.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await page.waitForTimeout(250);
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await press('WorkoutSetting.popup.okBtn');
      await expect(page.getByText(say('workout.settings.error.popup.message'))).toBeVisible();
      expect(await info()).toMatchObject({ days: before.days, place: before.place });
      await press('popup.confirmation.ok');

      await press('Workouts.saveBtn.title');
      await press('WorkoutSetting.popup.okBtn');
      await expect(page.getByText(say('Profile.WS.successAlert'))).toBeVisible();
      await expect(page.getByText(say('workoutProgram.place.gym'), { exact: true })).toBeVisible();
      expect(await info()).toMatchObject({ days: 3, place: 'gym' });
    });
  });
}

/*
 * Leads a member through the questions about meals, in every language, and changes the goal in the
 * settings afterwards. What the app shows is checked on the page, and what was saved is read from
 * the service directly. The service is prepared before the app starts: the member counts as not
 * yet asked, and the tour of the meals is skipped.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './accessible';
import {
  chooseLanguage,
  control,
  doubleTapIsOver,
  homeIsAtRest,
  LANGUAGES,
  openRow,
  resetService,
  SERVICE,
  signIn,
  skipMealTour,
} from './app';

const SAVE = '/api/user/info';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();

/** To the next question, or to the end. */
async function goOn(page: Page, name: string): Promise<void> {
  await press(page, name);
  await doubleTapIsOver(page);
}

for (const language of LANGUAGES) {
  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('a member answers what the meals are made from, is refused once, and changes an answer later', async ({
      page,
      request,
    }) => {
      const token = await resetService(request);
      const { say } = language;
      const headers = { Authorization: `Bearer ${token}` };
      // Asks the service anew at each call, past the app, so that an answer which is only shown
      // doesn't count as saved.
      const info = async () => (await (await request.get(`${SERVICE}/api/user/me`, { headers })).json()).info;
      const unasked = { answer_nut_system: false, use_new_nut_system: false, hear_aboutus: true };
      // Uses the same path that is made to fail later, so it has to come before that fault is set.
      await request.patch(`${SERVICE}${SAVE}`, { headers, data: { info: unasked } });
      await skipMealTour(request, token);
      // From Tuesday on, a hint about the next week shows. A touch beside the hint closes it.
      await page.addLocatorHandler(page.getByTestId('bubble'), async () => {
        await doubleTapIsOver(page);
        await page.touchscreen.tap(15, 450);
      });
      await chooseLanguage(page, language);
      await signIn(page, language);
      await homeIsAtRest(request);

      await page.getByRole('tab', { name: say('trivona.tab.nutrition') }).tap();
      const next = say('QuestionSystem.continueBtn');
      // The usual number of meals is already chosen. Vegans get no question about dishes.
      await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
      await doubleTapIsOver(page);
      // A double tap leads to the next question, not past it.
      await page.getByRole('button', { name: next, exact: true }).dblclick();
      await doubleTapIsOver(page);
      // The answers chosen here come back in the saved data below: the last style is `vegan`, the
      // first box `tree_nut_free`, and the first choice after it `0`. The number of meals, `4`,
      // was never touched.
      await page.getByRole('radio').last().tap();
      await goOn(page, next);
      await page.getByRole('checkbox').first().tap();
      await goOn(page, next);
      await page.getByRole('radio').first().tap();
      await goOn(page, next);

      const done = say('Nutrition.QS.buttons.prepareNutrProgram');
      // Only the next save fails. The one after it goes through.
      await control(request, 'faults', { path: SAVE, status: 500, times: 1 });
      await press(page, done);
      // Closes the message about the failure. The questions must still be there with their
      // answers, as pressing the same button again has to be enough.
      await press(page, say('popup.confirmation.ok'));
      // The refused save must have left the member as not yet asked.
      expect(await info()).toMatchObject({ answer_nut_system: false });
      await press(page, done);
      await expect(page.getByRole('tab', { name: say('trivona.tab.nutrition') })).toBeVisible();
      expect(await info()).toMatchObject({
        answer_nut_system: true,
        meals_count_pref: '4',
        meals_style_pref: 'vegan',
        meals_filter_pref: 'tree_nut_free',
        meals_change_pref: '0',
      });

      await page.getByRole('tab', { name: say('trivona.tab.nutrition') }).tap();
      await press(page, say('Workouts.header.settings.text'));
      await openRow(page, say('Profile.popups.nutrProgramChangePopup.goalChangeTitle'));
      await page.getByRole('radio', { name: say('Profile.programGoals.gain.title') }).tap();
      await press(page, say('NutritionSettings.saveBtn.title'));
      await doubleTapIsOver(page);
      await press(page, say('Nutrition.Settings.Confirmation.Popup.buttons.yes.female'));
      await expect(page.getByText(say('Profile.NS.successAlert'))).toBeVisible();
      await expect(
        page.getByRole('tab', { name: say('trivona.tab.nutrition'), selected: true }),
      ).toBeVisible();
      // The goal is new and the style is the old one, so saving the settings has not overwritten
      // the earlier answers.
      expect(await info()).toMatchObject({ weight_target: 'gain', meals_style_pref: 'vegan' });
    });
  });
}

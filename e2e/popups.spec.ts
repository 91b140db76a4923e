/*
 * Checks, for every entry of `LANGUAGES`, that the windows on the home come one after the other
 * and that a push opens its link a single time. The settings of the service and the member's data
 * are changed before the sign-in, so that the home has something to ask. The windows are then
 * answered in a fixed order, from the announcement to the last question.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, control, doubleTapIsOver, LANGUAGES, resetService, SERVICE, signIn } from './app';
import { SERVICE_OF_PAGE } from './ports';

for (const language of LANGUAGES) {
  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('the home asks its questions one above the other, and a push opens its page once', async ({
      page,
      request,
    }) => {
      const token = await resetService(request);
      const { say } = language;
      await control(
        request,
        'settings',
        { getMobileBefore: '2100-01-01', features: ['mobile_reg', 'email_reg', 'ramadan_popup'] },
        'PATCH',
      );
      await request.patch(`${SERVICE}/api/user/info`, {
        headers: { Authorization: `Bearer ${token}` },
        data: { info: { launchCount: 1, hear_aboutus: false } },
      });
      await chooseLanguage(page, language);
      await signIn(page, language);

      const dialog = page.getByRole('dialog');
      const button = (key: string) => dialog.getByRole('button', { name: say(key), exact: true });
      await expect(button('announcement.action')).toBeVisible();
      await doubleTapIsOver(page);
      // A touch anywhere but on its button closes the announcement.
      await dialog.getByText('010123****').tap();

      await dialog.getByRole('radio', { name: say('Landing.AboutUs.Option6') }).tap();
      await button('Landing.AboutUs.Send').tap();
      await dialog.getByRole('radio', { name: say('RamadanPopup.notsaudi.choices.1') }).tap();
      await button('RamadanPopup.saveChanges').tap();
      // The push below needs a home with no window left in front.
      await expect(dialog).toHaveCount(0);

      // The link carries the address known to the web build, not the port of this worker's own
      // service.
      const data = { action: 'link', link: `http://${SERVICE_OF_PAGE}/app?action=open&type=nav&link=FAQ` };
      await control(request, 'push', { opened: true, data });
      // The button to go back exists on the opened page, so this tap also shows that the link has
      // worked.
      await page.getByRole('button', { name: say('screen.back'), exact: true }).tap();
      // Later changes on the home must not open the link again.
      await page.waitForTimeout(1000);
      // If the link had opened again during the wait, its page would now be in front.
      await expect(page.getByTestId('todayWorkout')).toBeVisible();
    });
  });
}

/*
 * Signs in as the member `bank`, opens the questions by a link, answers them and fills in the form
 * up to the outcome. Two reloads then check how long the outcome stays: before it is confirmed it
 * has to come back, afterwards it must not. The waits with `doubleTapIsOver` separate taps that
 * follow each other closely.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, doubleTapIsOver, LANGUAGES, openByLink, resetService, signIn } from './app';

const [egyptian] = LANGUAGES;
const { say } = egyptian;

test.use({ locale: egyptian.locale, viewport: { width: 360, height: 640 } });

test('who is sponsored by the bank answers its questions by a link, and hears the outcome once', async ({
  page,
  request,
}) => {
  await resetService(request, 'bank');
  await chooseLanguage(page, egyptian);
  await signIn(page, egyptian, 'bank');
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(page.getByText(say('palmora.banner.title'))).toBeVisible();
  await openByLink(request, 'PalmoraChallengeQuestions');
  // The four questions share the same answer button, so the wait comes before each tap, also
  // before the first on the newly opened page.
  for (let question = 1; question <= 4; question++) {
    await doubleTapIsOver(page);
    await button('لا').tap();
  }
  await page.getByLabel(say('palmora.challengEntreID')).fill('29001010123456');
  await page.getByLabel(say('specialuser.SignupWithEmail.inputs.name')).fill('عمر نبيل عادل فتحي');
  await page.getByLabel(say('Profile.ContactSupport.inputs.mobile')).fill('01001234517');
  // The place is picked from a list that this button opens, not typed like the three fields above.
  await page.getByRole('button', { name: say('palmora.choice') }).tap();
  await doubleTapIsOver(page);
  await page.getByText('الجيزة', { exact: true }).tap();
  await doubleTapIsOver(page);
  await button(say('QuestionSystem.continueBtn')).tap();

  const outcome = page.getByRole('heading', { name: say('application.review.popup.title') });
  await expect(outcome).toBeVisible();
  // The outcome shows again until the user has confirmed it.
  await page.reload();
  await expect(outcome).toBeVisible();
  await doubleTapIsOver(page);
  await button(say('application.review.popup.button.text')).tap();
  await expect(outcome).toHaveCount(0);
  await page.reload();
  // A count of 0 also holds on a page that is still empty. So this text and the program have to be
  // visible before the outcome is looked for.
  await expect(page.getByText(say('challenge.join.reivew.text'))).toBeVisible();
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
  await expect(outcome).toHaveCount(0);
});

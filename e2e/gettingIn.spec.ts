/*
 * Takes somebody from the first start, or from a forgotten password, to the tabs of the app. The
 * helpers are stages of one way: each expects the page on which the one before it ended, and the
 * service's settings decide whether the sign-up comes before or after the trainer's chat. The chat
 * and the preparation of the program move the page's clock forward, so tests that use them install
 * the clock before the first page opens. A test of its own covers the page that hands a sign-in
 * answer back to the app.
 */
import { expect, type Page } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, control, LANGUAGES, type Language, resetService } from './app';

// Several tests sign up with the same number, so the accounts made by earlier ones have to go.
test.beforeEach(({ request }) => resetService(request));

/**
 * Starts at the intro and ends by putting off the notifications. What follows depends on the flow
 * that the service has set.
 */
async function answerQuiz(page: Page, { say }: Language): Promise<void> {
  await page.getByRole('button', { name: say('Intro.buttons.notHavingAccount') }).click();
  for (const key of ['Quiz.male', 'Quiz.goals.1.title', 'NewQuiz.chooseYourPlace.home.text'])
    await page.getByText(say(key), { exact: true }).click();
  await page.getByRole('button', { name: say('allow.notifications.later.btn.text') }).click();
}

async function signUp(page: Page, { say }: Language, mobile: string): Promise<void> {
  await page.getByLabel(say('info.mobileNumber.enterNumber')).fill(mobile);
  await page.getByRole('button', { name: say('Signup.subButton.createAccount') }).click();
  const code = page.getByLabel(say('login.byNumber.code'), { exact: true });
  // A wrong code comes first, to see it refused. `fill` replaces the old text, and the right code
  // is sent without pressing a button.
  await code.fill('9999');
  await expect(page.getByRole('alert')).toHaveText(say('otp.code.errorIncorrect'));
  await code.fill('1234');
}

/** Answers every question of the chat with the default, or with the first choice if there is none. */
async function answerTrainer(page: Page, { say }: Language, name: string): Promise<void> {
  const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
  const send = button('Chat.buttons.send');
  const start = button('Chat.buttons.start');
  // Only boxes that are still empty, so that a further try adds a choice instead of taking back
  // the last one.
  const open = page.getByRole('checkbox', { checked: false });
  // The last slider of a date is the year.
  const slider = page.getByRole('slider').last();
  await page.getByLabel(say('Chat.questions.name.summary')).fill(name);

  // `isVisible` answers at once without waiting, so each round relies on the end of the one
  // before, where a button was awaited.
  while (!(await start.isVisible())) {
    if (!(await send.isVisible())) {
      // Neither sending nor starting is offered here, so the chat goes on with the first button it
      // shows.
      await page.getByRole('button').first().click();
    } else {
      // A question with a default can be sent at once and skips this loop. Otherwise it tries
      // until the answer is accepted: a slider gets the right arrow on try 0 and the left one on
      // try 1.
      for (let tries = 0; await send.isDisabled(); tries++) {
        // The slider may start at either end, where one of the keys does nothing.
        if (await slider.isVisible()) await slider.press(tries % 2 ? 'ArrowLeft' : 'ArrowRight');
        else await open.or(page.getByRole('radio')).first().click();
      }
      await send.click();
    }
    // The trainer types for a second, and longer after a remark.
    await page.clock.fastForward(1000);
    // The next round must not look before the trainer has finished, or it would find no button to
    // press.
    await expect(page.getByRole('button').first()).toBeVisible();
  }
  await start.click();
  await button('Chat.buttons.confirm').click();
}

async function getProgram(page: Page, { say }: Language, name: string): Promise<void> {
  await expect(page.getByText(say('Program.Prepare.loading.title'))).toBeVisible();
  // Unlike `fastForward`, which fires a due timer at most once, `runFor` fires timers as often as
  // they are due on the way. A progress that moves in small steps therefore runs through.
  await page.clock.runFor(16_000);
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
  await expect(page.getByRole('heading', { name })).toBeVisible();
}

test("the page after Google's hands the answer to the app, and keeps nothing of it", async ({ page }) => {
  await page.goto('/');
  // Not awaited yet, because the popup has to be caught while the answer is still on its way.
  const answer = page.evaluate(
    () =>
      new Promise((resolve) => {
        // The channel listens before the window opens, so the message can't be missed.
        new BroadcastChannel('signedIn').onmessage = ({ data }) => resolve(data);
        window.open('/signedIn.html#state=1&id_token=2');
      }),
  );
  const popUp = await page.waitForEvent('popup');
  expect(await answer).toBe('state=1&id_token=2');
  // The popup may have closed already, and then waiting for the event would never end.
  if (!popUp.isClosed()) await popUp.waitForEvent('close');

  // Browsers let no page close that its user has opened.
  await page.goto('/signedIn.html#state=1&id_token=2');
  // The address must match in full, so the part after the hash, with state and token, is gone from
  // it.
  await expect(page).toHaveURL('/signedIn.html');
});

test('somebody who is asked for an account only after the questions comes to the tabs', async ({
  page,
  request,
}) => {
  const [language] = LANGUAGES;
  // Moves the sign-up behind the chat, which is why `answerTrainer` comes before `signUp` here.
  await control(request, 'remote-config', { conv_config: { signup: { flow: 'after' } } }, 'PATCH');
  await page.clock.install();
  await chooseLanguage(page, language);
  await answerQuiz(page, language);
  await answerTrainer(page, language, 'Omar');
  await signUp(page, language, '01112223334');
  await getProgram(page, language, 'Omar');
});

for (const language of LANGUAGES) {
  const { locale, name, say } = language;

  test.describe(name, () => {
    test.use({ locale });

    test('somebody new comes from the first start to the tabs', async ({ page }) => {
      await page.clock.install();
      await chooseLanguage(page, language);
      await answerQuiz(page, language);
      await signUp(page, language, '01112223334');
      await answerTrainer(page, language, 'Omar');
      await getProgram(page, language, 'Omar');
    });

    test('a forgotten password is replaced by code', async ({ page }) => {
      // The name must match in full, because the label of one password field may contain that of
      // the other.
      const field = (key: string) => page.getByRole('textbox', { name: say(key), exact: true });
      const press = (key: string) => page.getByRole('button', { name: say(key), exact: true }).click();
      await chooseLanguage(page, language);
      await press('Intro.buttons.haveAccount');
      await press('Signin.mainButton.loginWithEmail');
      await page.getByText(say('Signin.subButtons.forgotpassword')).click();
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await field('ChangePassword.inputs.email').fill('sara@example.com');
      await press('ChangePassword.buttons.sendCode');
      await page.getByLabel(say('RegisterVerify.hint')).fill('1234');
      await press('RegisterVerify.reset');
      await field('ChangePassword.inputs.newPassword').fill('changed1');
      await field('ChangePassword.inputs.confirmNewPassword').fill('changed1');
      await press('ChangePassword.buttons.changePassword');

      // Signing in again with the new password proves that the service has really taken it over.
      await field('AuthCommon.inputs.email').fill('sara@example.com');
      await field('AuthCommon.inputs.password').fill('changed1');
      await press('Signin.mainButton.login');
      await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
    });
  });
}

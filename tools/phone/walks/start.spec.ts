/*
 * Checks the app's beginning: the choice of language with the intro's slides, a pasted code for an
 * unverified account, and a member's return to her home. The tests carry on with the phone that
 * `walk.restart` returns, which keeps what the first one stored.
 */
import { expect } from '@playwright/test';
import { LANGUAGES } from '../../../e2e/app';
import { test } from './walk';

for (const { name, say } of LANGUAGES)
  test(`a first start asks for the language, and shows what the app is for (${name})`, async ({
    kind,
    walk,
  }) => {
    const phone = await walk.startNew();
    await phone.waitFor('Choose App Language');
    expect(phone.overlaps()).toEqual([]);
    await phone.tap(name);
    await phone.waitFor(say('QuestionSystem.continueBtn'));
    // The last button in drawing order is taken as the one that continues.
    const next = phone.shown().findLast(({ props }) => props.accessibilityRole === 'button')!;
    const { y = 0, height = 0 } = next.at ?? {};
    // On a screen 800 high with a bottom inset of 34, the button may reach down to 766 at most.
    expect(y + height).toBeLessThanOrEqual(kind.height - kind.insets.bottom);
    await phone.tap(next);
    await phone.rest();
    // Phones change the writing direction only when the app starts.
    const hasToRestart = phone.asked.some(({ what }) => what === 'restart');
    const intro = hasToRestart ? await walk.restart(phone) : phone;
    await intro.waitFor(say('Intro.buttons.haveAccount'));
    // Arabic runs from right to left, so the finger moves right to get to the next slide, and left
    // in English.
    const forward = name === 'English' ? -kind.width : kind.width;
    for (let slide = 1; slide <= 4; slide++) {
      await intro.rest();
      // A soft check lets the remaining slides be looked at after one has failed.
      expect.soft(intro.overlaps(), `slide ${slide}`).toEqual([]);
      await intro.drag(kind.width / 2, kind.height / 2, forward, 0);
    }
  });

test('a code counts as it is pasted from an e-mail, with blanks and Arabic digits', async ({
  language,
  walk,
}) => {
  const { say } = walk;
  const first = await walk.startNew();
  await first.tap(language === 'eg' ? 'عربي' : 'English');
  await first.tap(say('QuestionSystem.continueBtn'));
  await first.rest();
  const phone = await walk.restart(first);
  await phone.tap(say('Intro.buttons.haveAccount'));
  await phone.tap(say('Signin.mainButton.loginWithEmail'));
  await phone.type(say('AuthCommon.inputs.email'), 'unverified@example.com');
  await phone.type(say('AuthCommon.inputs.password'), 'trivona1');
  phone.keyboard.submit();
  const field = await phone.waitFor(say('RegisterVerify.hint'));
  await phone.tap(field);
  await phone.pause(100);
  // The app has to turn this into 1234 for the activation to lead on to the quiz.
  phone.keyboard.paste(' ١٢٣٤ ');
  await phone.tap(say('RegisterVerify.activate'));
  await phone.waitFor(say('Quiz.male'));
});

test('a member comes to her home, also with what the phone has kept', async ({ walk }) => {
  const phone = await walk.startMember();
  await phone.rest();
  const again = await walk.restart(phone);
  await again.waitFor('todayWorkout');
  await again.rest();
  // What comes from storage must show the same texts as the first, freshly loaded home.
  expect(again.texts()).toEqual(phone.texts());
});

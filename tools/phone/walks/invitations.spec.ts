/*
 * Follows an invitation link into the app and checks in the service's log whether it was passed
 * on. Somebody new and a guest must register with it; for a member nothing may be sent. The link
 * arrives in three ways: as the store's referrer, as the link that starts the app, or opened while
 * the app runs. `withInvitation` describes a registration that carries it, and `told` finds any
 * request to the service's API that mentions it.
 */
import { expect } from '@playwright/test';
import { type Phone, SERVICE } from '../phone';
import { test } from './walk';

const INVITATION = `${SERVICE}/invite/201/CODE`;
/** The body of a request that registers. */
const withInvitation = expect.objectContaining({
  form: expect.objectContaining({ info: expect.objectContaining({ setup_params: INVITATION }) }),
});

type Walk = Parameters<Parameters<typeof test>[2]>[0]['walk'];

/** The service's requests that name the invitation, without the analytics. */
const told = ({ service }: Walk) =>
  service.log
    .filter(({ path, body }) => path.startsWith('/api/') && JSON.stringify(body ?? '').includes(INVITATION))
    .map(({ path }) => path);

/**
 * Continues on the phone that `restart` returns; callers must use that one and not the phone they
 * passed in.
 */
async function chooseLanguage({ say, restart }: Walk, phone: Phone, language: 'eg' | 'en'): Promise<Phone> {
  await phone.tap(language === 'eg' ? 'عربي' : 'English');
  await phone.tap(say('QuestionSystem.continueBtn'));
  await phone.rest();
  return restart(phone);
}

test('a friend who comes by an invitation signs up with it, also at the second attempt', async ({
  kind,
  language,
  walk,
}) => {
  const { say, service } = walk;
  // Only Android's store passes the invitation on. On iPhones it is tapped again.
  const isAndroid = kind.platform === 'android';
  // The referrer is percent-encoded, "://" being "%3A%2F%2F", while `withInvitation` expects the
  // plain address. The app has to decode it.
  const first = await walk.startNew(isAndroid ? { referrer: encodeURIComponent(INVITATION) } : {});
  const phone = await chooseLanguage(walk, first, language);
  // The link must reach an app that is already at the intro, so this wait comes before `openLink`.
  await phone.waitFor(say('Intro.buttons.notHavingAccount'));
  if (!isAndroid) phone.openLink(INVITATION);
  await phone.tap(say('Intro.buttons.notHavingAccount'));
  for (const key of ['Quiz.male', 'Quiz.goals.1.title', 'NewQuiz.chooseYourPlace.home.text'])
    await phone.tap(say(key));
  await phone.tap(say('allow.notifications.later.btn.text'));
  await phone.type(say('info.mobileNumber.enterNumber'), '01112223334');
  await phone.tap(say('Signup.subButton.createAccount'));
  // A wrong code first, then the right one. Both lead to a registration request, and the failed
  // one must not use up the invitation.
  await phone.type(say('login.byNumber.code'), '9999');
  await phone.waitFor(say('otp.code.errorIncorrect'));
  await phone.type(say('login.byNumber.code'), '1234');
  await phone.waitFor(say('Chat.questions.name.summary'));
  const attempts = service.log.filter(({ path }) => path === '/api/user/social_register');
  const signUp = expect.objectContaining({ body: withInvitation });
  // Exactly two requests, both with the invitation; a third, or one without it, fails.
  expect(attempts).toEqual([signUp, signUp]);
});

test('an invitation says nothing to a member, not even one with a new phone', async ({
  kind,
  language,
  walk,
}) => {
  const { say } = walk;
  const member = await walk.startMember({ startLink: INVITATION });
  await member.rest();
  member.openLink(INVITATION);
  // An empty log proves something only after the app has come to rest, since a request could still
  // follow.
  await member.rest();
  expect(told(walk)).toEqual([]);

  const isAndroid = kind.platform === 'android';
  // The member's new phone knows nothing of her yet, so the invitation first looks like one for
  // somebody new.
  const first = await walk.startNew(isAndroid ? { referrer: INVITATION } : { startLink: INVITATION });
  const phone = await chooseLanguage(walk, first, language);
  await phone.tap(say('Intro.buttons.haveAccount'));
  await phone.tap(say('Signin.mainButton.loginWithEmail'));
  await phone.type(say('AuthCommon.inputs.email'), 'sara@example.com');
  await phone.type(say('AuthCommon.inputs.password'), 'trivona1');
  phone.keyboard.submit();
  await phone.waitFor('todayWorkout');
  // An invitation kept on the phone could still be sent at the next start, so the check comes
  // after another one.
  const again = await walk.restart(phone);
  await again.waitFor('todayWorkout');
  await again.rest();
  expect(told(walk)).toEqual([]);
  expect(again.texts()).not.toContain(say('Landing.invited.popup.title.female'));
});

test('a guest who is invited signs up with the invitation', async ({ walk }) => {
  const { say, service } = walk;
  const phone = await walk.startMember({ sample: 'guest', id: 211 });
  // The invitation comes before the sign-up page opens, so the app has to remember it across
  // pages.
  phone.openLink(INVITATION);
  await phone.rest();
  phone.openLink('trivonaapp://appaction?action=open&type=nav&link=GuestSignup');
  await phone.type(say('Login.inputs.email'), 'aya@example.com');
  await phone.type(say('Login.inputs.password'), 'trivona1');
  await phone.tap(say('guestSignup.submit'));
  await phone.rest();
  const signUp = service.log.find(({ path }) => path === '/api/user/register');
  // Guests register by another path than phone numbers do. If no such request was made, `signUp`
  // is undefined and this fails too.
  expect(signUp).toMatchObject({ body: withInvitation, status: 200 });
});

/*
 * Plays signing up and signing in with a company's account, from the app's first start to the
 * member's home. `openIntro` leads a phone to the intro, and the `meet` it passes on plays the
 * user on the company's page, so a test decides there how and when a visit ends. Afterwards the
 * tests compare the screen, the phone's storage and the requests that `told` picks from the
 * service's log.
 */
import { expect } from '@playwright/test';
import type { Company, Visit } from '../companies';
import type { Phone } from '../phone';
import { test } from './walk';

/**
 * TypeScript reads the last overload of Playwright's `test`, where index 2 is the test's body;
 * that body's first argument holds the fixtures.
 */
type Walk = Parameters<Parameters<typeof test>[2]>[0]['walk'];
type End = Extract<Visit, { failed: string }>['failed'];

/** What the sign-in page says when a visit of a company's page has come to nothing; "" is nothing. */
const WORDS: Record<Company, Partial<Record<End, string>>> = {
  Google: { cancelled: 'failure.cancelled', refused: 'general.error' },
  Facebook: { cancelled: 'failure.facebook', refused: 'failure.facebook' },
  Twitter: { cancelled: 'failure.twitter', refused: 'failure.twitter' },
  Apple: { cancelled: '', refused: 'failure.apple' },
};
const GOOGLE_ON_ANDROID = { noServices: 'Signin.noServices', offline: 'failure.noConnection' };

/** From the first start to the intro. `meet` is what the user does on a company's page. */
async function openIntro(walk: Walk, language: string, meet: () => Visit | Promise<Visit>): Promise<Phone> {
  const first = await walk.startNew({ meet });
  await first.tap(language === 'eg' ? 'عربي' : 'English');
  await first.tap(walk.say('QuestionSystem.continueBtn'));
  // The restart would otherwise cut off what the choice of language has set going.
  await first.rest();
  const phone = await walk.restart(first);
  await phone.waitFor(walk.say('Intro.buttons.haveAccount'));
  return phone;
}

async function answerQuiz(phone: Phone, { say }: Walk): Promise<void> {
  await phone.tap(say('Intro.buttons.notHavingAccount'));
  for (const key of ['Quiz.male', 'Quiz.goals.1.title', 'NewQuiz.chooseYourPlace.home.text'])
    await phone.tap(say(key));
  await phone.tap(say('allow.notifications.later.btn.text'));
}

/** What the service was told of accounts, by requests for tokens and registrations. */
const told = ({ service }: Walk) =>
  service.log.filter(({ path }) => /oauth\/token|social_register/.test(path)).map(({ body }) => body);

for (const company of ['Google', 'Facebook', 'Twitter', 'Apple'] as const)
  test.describe(company, () => {
    test.beforeEach(({ kind }) =>
      test.skip(company === 'Apple' && kind.platform === 'android', 'Only iPhones have Apple'),
    );

    test('somebody new signs up, also without an e-mail address', async ({ language, walk }) => {
      const phone = await openIntro(walk, language, () => ({ id: 'new', name: 'Mona Hassan' }));
      await answerQuiz(phone, walk);
      await phone.tap(company);
      await phone.waitFor(walk.say('Chat.buttons.send'));
      const network = company.toLowerCase();
      const proof = { subject_token: `${company}-new` };
      // Matching an array also checks its length: exactly two requests in this order, though each
      // may have further fields.
      expect(told(walk)).toMatchObject([
        { form: { network, user_id: 'new', name: 'Mona Hassan' }, ...proof },
        { network, user_id: 'new', email: '', ...proof },
      ]);
      // The restart shows what the phone has kept; the token may be in neither of its two stores.
      const { stored, secure } = await walk.restart(phone);
      expect(JSON.stringify([stored, secure])).not.toContain(proof.subject_token);
    });

    test('a member signs in, after attempts that say why they come to nothing', async ({
      kind,
      language,
      walk,
    }) => {
      // Is `false` except for Google on Android, and spreading `false` adds no ends. So that case
      // has four failed visits, the others two.
      const more = company === 'Google' && kind.platform === 'android' && GOOGLE_ON_ANDROID;
      const ends = Object.entries({ ...WORDS[company], ...more }) as [End, string][];
      let visits = 0;
      let close = (_end: Visit) => {};
      // Each visit stays open until the test calls `close`, which always belongs to the latest
      // visit.
      const meet = () => {
        visits += 1;
        return new Promise<Visit>((resolve) => {
          close = resolve;
        });
      };
      const phone = await openIntro(walk, language, meet);
      await phone.tap(walk.say('Intro.buttons.haveAccount'));

      for (const [turn, [failed, words]] of ends.entries()) {
        await phone.tap(company);
        // The second press of a double tap, and one while the page is open.
        const { x, y, width, height } = phone.find(company).at!;
        // Presses by position, because `tap` may scroll first.
        const pressAgain = () => phone.tapAt(x + width / 2, y + height / 2);
        await pressAgain();
        // `turn` equals the visits already over: in turn 1, one is over, and the second makes
        // `visits` 2.
        await phone.waitFor(() => visits > turn);
        await pressAgain();
        // Gives an unwanted second visit time to show up before the count is checked.
        await phone.pause(100);
        expect(visits).toBe(turn + 1);
        close({ failed });
        // Apple's cancelled visit has empty words, so nothing is waited for.
        if (words) await phone.waitFor(walk.say(words));
      }
      expect(told(walk)).toEqual([]);
      await phone.tap(company);
      // After four failed visits this waits for the fifth.
      await phone.waitFor(() => visits > ends.length);
      close({ id: 'sara' });
      await phone.waitFor('todayWorkout');
    });
  });

test("the answer of Twitter's page starts an app that was ended meanwhile, and goes nowhere else", async ({
  language,
  walk,
}) => {
  const { say, service } = walk;
  // This promise never resolves, so the company's page is still open when the app ends.
  const ended = await openIntro(walk, language, () => new Promise(() => undefined));
  await ended.tap(say('Intro.buttons.haveAccount'));
  await ended.tap('Twitter');
  const startLink = 'trivonaapp://twitter?state=STATE&code=SECRET';
  const phone = await ended.restart({ startLink, meet: () => ({ id: 'sara' }) });
  await phone.tap(say('Intro.buttons.haveAccount'));
  await phone.tap('Twitter');
  await phone.waitFor('todayWorkout');
  // The code from the link may be neither stored nor sent to the service.
  expect(JSON.stringify([phone.stored, service.log])).not.toContain('SECRET');
  phone.end();
});

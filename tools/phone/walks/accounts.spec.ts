import { expect } from '@playwright/test';
import type { Company, Visit } from '../companies';
import type { Phone } from '../phone';
import { test } from './walk';

const COMPANIES = ['Google', 'Facebook', 'Twitter', 'Apple'] as const;

type Walk = Parameters<Parameters<typeof test>[2]>[0]['walk'];

/** From the first start to the intro. `meet` is what the user does on a company's page. */
async function openIntro(walk: Walk, language: string, meet: (company: Company) => Visit | Promise<Visit>) {
  const first = await walk.startNew({ meet });
  await first.tap(language === 'eg' ? 'عربي' : 'English');
  await first.tap(walk.say('QuestionSystem.continueBtn'));
  await first.rest();
  const phone = await walk.restart(first);
  await phone.waitFor(walk.say('Intro.buttons.haveAccount'));
  return phone;
}

/** What the service was told of accounts: requests for tokens and registrations. */
const told = ({ service }: Walk) =>
  service.log.filter(({ path }) => /oauth\/token|social_register/.test(path)).map(({ body }) => body);

async function answerQuiz(phone: Phone, { say }: Walk) {
  await phone.tap(say('Intro.buttons.notHavingAccount'));
  for (const key of ['Quiz.male', 'Quiz.goals.1.title', 'NewQuiz.chooseYourPlace.home.text'])
    await phone.tap(say(key));
  await phone.tap(say('allow.notifications.later.btn.text'));
}

for (const company of COMPANIES) {
  const network = company.toLowerCase();

  test(`${company}: a sign-up, and a member who comes back`, async ({ kind, language, walk }) => {
    test.skip(company === 'Apple' && kind.platform === 'android', 'Apple is only on iPhones');
    const { say } = walk;
    let account: Visit = { id: 'new', name: 'Mona Hassan' };
    const phone = await openIntro(walk, language, () => account);
    await answerQuiz(phone, walk);
    await phone.tap(company);
    await phone.waitFor(say('Chat.buttons.send'));
    const proof = { subject_token: `${company}-new` };
    expect(told(walk)).toMatchObject([
      { form: { network, user_id: 'new', name: 'Mona Hassan' }, ...proof },
      { network, user_id: 'new', email: '', ...proof },
    ]);
    // What vouches for the user doesn't stay on the phone.
    const again = await walk.restart(phone);
    expect(JSON.stringify([again.stored, again.secure])).not.toContain(proof.subject_token);

    account = { id: 'sara', name: 'Sara Ali', email: 'sara@example.com' };
    const other = await openIntro(walk, language, () => account);
    await other.tap(say('Intro.buttons.haveAccount'));
    await other.tap(company);
    await other.waitFor('todayWorkout');
  });

  test(`${company}: a sign-in that comes to nothing says so, and can be tried again`, async ({
    kind,
    language,
    walk,
  }) => {
    test.skip(company === 'Apple' && kind.platform === 'android', 'Apple is only on iPhones');
    const { say } = walk;
    const ends: Visit[] = [{ failed: 'cancelled' }, { failed: 'refused' }, { failed: 'cancelled' }];
    let visits = 0;
    let close = () => {};
    const phone = await openIntro(walk, language, async () => {
      visits += 1;
      await new Promise<void>((resolve) => {
        close = resolve;
      });
      return ends.shift() ?? { id: 'sara' };
    });
    await phone.tap(say('Intro.buttons.haveAccount'));
    const failure = say(
      {
        Google: 'general.error',
        Apple: 'failure.apple',
        Facebook: 'failure.facebook',
        Twitter: 'failure.twitter',
      }[company],
    );
    const press = async () => {
      const before = visits;
      await phone.tap(company);
      // The second press of a double tap, and one while the page is open.
      const { at } = phone.find(company);
      const [x, y] = [at!.x + at!.width / 2, at!.y + at!.height / 2];
      await phone.tapAt(x, y);
      await phone.waitFor(() => visits > before);
      await phone.tapAt(x, y);
      await phone.pause(100);
      expect(visits).toBe(before + 1);
      close();
    };

    await press();
    if (company === 'Apple') await phone.rest();
    else await phone.waitFor(company === 'Google' ? say('failure.cancelled') : failure);
    await press();
    await phone.waitFor(failure);
    expect(told(walk)).toEqual([]);
    await press();
    await phone.rest();
    await press();
    await phone.waitFor('todayWorkout');
  });
}

test("the answer of Twitter's page finds an app that was ended meanwhile ready to start anew", async ({
  language,
  walk,
}) => {
  const { say, service } = walk;
  const before = await openIntro(walk, language, () => new Promise(() => undefined));
  await before.tap(say('Intro.buttons.haveAccount'));
  await before.tap('Twitter');
  const phone = await before.restart({
    startLink: 'trivonaapp://twitter?state=STATE&code=SECRET',
    meet: () => ({ id: 'sara' }),
  });
  await phone.tap(say('Intro.buttons.haveAccount'));
  await phone.tap('Twitter');
  await phone.waitFor('todayWorkout');
  expect(JSON.stringify([phone.stored, service.log])).not.toContain('SECRET');
  phone.end();
});

/*
 * Walks through the app as somebody who uses a screen reader: controls are found among the phone's
 * `stops`, and progress is followed by what the phone says. `listenTo` keeps a position in
 * `phone.heard`; `press` moves it to the end just before the tap, and `hear` takes one message
 * after it. A test therefore has to call `hear` after the press that causes the message, once for
 * each message it wants to check.
 */
import { expect } from '@playwright/test';
import type { Phone } from '../phone';
import { test } from './walk';

/** A member who doesn't see the screen: knows only what her phone says, and what she finds by swiping. */
function listenTo(phone: Phone) {
  // Index of the first message not yet taken. What was said before listening began is passed over.
  let known = phone.heard.length;
  return {
    /** Presses the control whose words begin with a text. */
    async press(text: string) {
      // Takes the last match, since a text such as the label for logging can stand on more than
      // one control. The words must also name a button or a radio, which leaves out plain text.
      const stop = await phone.waitFor(() =>
        phone.stops().findLast(({ words }) => words.startsWith(text) && /button|radio/.test(words)),
      );
      // Has to come before the tap: a message said during the tap would otherwise count as known,
      // and `hear` would wait for another one.
      known = phone.heard.length;
      await phone.tap(stop.view);
    },
    async type(field: string, text: string) {
      const stop = await phone.waitFor(() => phone.stops().find(({ name }) => name === field));
      await phone.tap(stop.view);
      // The app's commands to a view, such as `focus`, are carried out with a delay, so the keys
      // wait a moment for the field.
      await phone.pause(50);
      await phone.keyboard.type(text);
    },
    /** What the phone says next, without being asked. */
    async hear(): Promise<string> {
      await phone.waitFor(() => phone.heard.length > known);
      // Moves on by one message only, so that a further call gets the next one even if both came
      // together.
      return phone.heard[known++];
    },
  };
}

test('a workout by ear, from the home to its celebration', async ({ kind, walk }) => {
  test.skip(kind.platform === 'android', 'Android leads nobody to a new window');
  const { say } = walk;
  const phone = await walk.startMember({ isRead: true });
  const { press, type, hear } = listenTo(phone);
  await press(say('Landing.TodayPanel.todayWorkout.actiontitle'));
  await press(`${say('workout.week.next')} · `);
  await press(say('Workouts.buttons.startWorkout'));
  for (const hint of ['workout.tutorial.pointerRight', 'workout.tutorial.pointerLeft']) {
    // The hint's words are both what is said and the label of the control that dismisses it.
    expect(await hear()).toBe(say(`${hint}.female`));
    await press(say(`${hint}.female`));
  }
  expect(await hear()).toBe(say('workouts.logging.onBoarding.female'));
  await press(say('workouts.logging.onBoardingConfirm'));
  expect(await hear()).toContain(say('WorkoutVertical.getready.title.female'));
  await press(say('WorkoutVertical.getready.btn.female'));

  // The first step is said without a press of the next button; five presses bring the other five,
  // which makes two rounds of three exercises.
  const steps = [await hear()];
  for (let count = 0; count < 5; count++) {
    await press(say('player.next'));
    steps.push(await hear());
  }
  const round = (count: number) => `Round ${count} of 2`;
  const exercises = ['Jumping jacks', 'Arm circles', 'Cat and cow'];
  // The order is all exercises of round 1, then all of round 2, so the fourth entry is "Jumping
  // jacks, 30 sec" with "Round 2 of 2" on a new line.
  expect(steps).toEqual(
    [1, 2].flatMap((count) => exercises.map((exercise) => `${exercise}, 30 sec\n${round(count)}`)),
  );
  // The sixth press leaves the warm-up. Its closing message is also the control that leads on to
  // the main part.
  await press(say('player.next'));
  expect(await hear()).toContain(say('workoutVertical.finishedWarm.female'));
  await press(say('workoutVertical.finishedWarm.female'));
  expect(await hear()).toMatch(/^Floor press, /);

  const log = say('workouts.logging.log');
  // The same label opens the logging here and saves the sets further down.
  await press(log);
  expect(await hear()).toContain(log);
  await type('Set 1, reps', '12');
  await type('Set 1, kg', '40');
  await press(log);
  expect(await hear()).toBe(say('workouts.save.logs.female'));

  await press(say('screen.back'));
  await press(say('player.close'));
  expect(await hear()).toContain(say('workoutVertical.backButton.title.female'));
  await press(say('workoutVertical.backButton.iFinishedTraining'));
  expect(await hear()).toContain(say('Workouts.feedbackPopup.title'));
  await press(say('workout.feedBack.normal'));
  await press(say('workout.feed.back.btn.continue.text'));
  expect(await hear()).toMatch(/Sara Ali/);
  await press(say('screen.close'));
});

test('water by ear: how much it is, and each change', async ({ walk }) => {
  const { say } = walk;
  const phone = await walk.startMember({ isRead: true });
  const { press, hear } = listenTo(phone);
  await press(say('water.banner.add.btn'));
  expect(await hear()).toContain(say('Waterneed.text'));
  // The blanks keep the word from matching inside another one. It stands between the amount drunk
  // and the goal.
  const of = ` ${say('count.of')} `;
  expect(phone.stops().find(({ name }) => name === say('Waterneed.text'))?.words).toContain(of);
  await press(say('water.logging.modal.add'));
  expect(await hear()).toContain(of);
});

test('the quiz by ear: each question as it comes', async ({ kind, language, walk }) => {
  const { say } = walk;
  const first = await walk.startNew({ isRead: true });
  await first.tap(language === 'eg' ? 'عربي' : 'English');
  await first.tap(say('QuestionSystem.continueBtn'));
  await first.rest();
  const phone = await walk.restart(first);
  const { press, hear } = listenTo(phone);
  await press(say('Intro.buttons.notHavingAccount'));
  // An iPhone also says what the text is.
  const title = (key: string) => say(key) + (kind.platform === 'ios' ? ', header' : '');
  await press(say('Quiz.female'));
  expect(await hear()).toBe(title('NewQuiz.chooseYourGoal.female'));
  await press(say('Quiz.goals.0.title'));
  expect(await hear()).toBe(title('NewQuiz.chooseYourPlace.Title.female'));
  await press(say('screen.back'));
  // Going back has to announce the earlier question again, although it was said before.
  expect(await hear()).toBe(title('NewQuiz.chooseYourGoal.female'));
});

test('a new weight by ear: the sheet over the page, and on Android each new value', async ({
  kind,
  walk,
}) => {
  const { say } = walk;
  const phone = await walk.startMember({ isRead: true });
  await phone.rest();
  phone.openLink('trivonaapp://appaction?action=open&type=nav&link=UserProgress');
  const { press, hear } = listenTo(phone);
  await press(say('levelEnd.weight.question'));
  const title = say('levelEnd.weight.title');
  expect(await hear()).toContain(title);
  // Swiping has to begin in the sheet, with its close button and then its title, and not in the
  // page beneath.
  const [way, ...stops] = phone.stops();
  expect([way.name, stops[0].name]).toEqual([say('screen.close'), title]);

  // Looked up anew each time, because a change gives the view a new object and an old one would
  // keep its old words.
  const ruler = () => phone.stops().find(({ words }) => words.endsWith('adjustable'))!;
  const before = ruler().words;
  const known = phone.heard.length;
  await phone.swipe(ruler().view, 16, 0);
  await phone.waitFor(() => ruler().words !== before);
  // Leaves time for surplus messages, so that a value said twice fails the count on Android.
  await phone.pause(1000);
  const news = phone.heard.slice(known);
  // iPhones say a value by themselves, which the app can't hear.
  expect(news).toHaveLength(kind.platform === 'android' ? 1 : 0);
  // The value stands between commas within the ruler's words, so what was said must be the value
  // now shown.
  for (const text of news) expect(ruler().words).toContain(`, ${text}, `);
});

/*
 * Uses the app by touch, as a member would: workouts, water, meals, weight, progress, settings and
 * challenges. A typical test starts a member's phone, taps views by their words in the current
 * language, and waits for what appears. Several then ask the service whether the change has
 * arrived there, so that the screen alone doesn't decide. Positions in `at` serve where the layout
 * itself matters or a touch must land at an exact place.
 */
import { expect } from '@playwright/test';
import { isSwitch, isText } from '../kinds';
import type { View } from '../phone';
import { textOf } from '../words';
import { closeTip, isThere, test, waitUntilGone } from './walk';

/**
 * Just the part of the service's answer that the workout test reads.
 */
interface Program {
  range: { follow: { week: number; day: number } };
}

test('a workout, from the home to its celebration', async ({ walk }) => {
  const { say, service } = walk;
  const phone = await walk.startMember();
  // Read before the workout begins, as finishing it moves the day on.
  const before = (await service.ask<Program>('/api/sub/profile')).range.follow;
  await phone.tap(say('Landing.TodayPanel.todayWorkout.actiontitle'));
  const upNext = new RegExp(`^${say('workout.week.next')} · `);
  await phone.waitFor(upNext);
  const doneDays = () =>
    phone.shown().filter(({ props }) => props.accessibilityLabel === say('workout.week.done')).length;
  // Counted on this page now and again at the end, because the member may already have finished
  // days.
  const daysBefore = doneDays();
  await phone.tap(upNext);
  await phone.tap(say('Workouts.buttons.startWorkout'));
  await phone.tap(say('workout.tutorial.pointerRight.female'));
  await phone.tap(say('workout.tutorial.pointerLeft.female'));
  await phone.tap(say('workouts.logging.onBoardingConfirm'));
  await phone.tap(say('WorkoutVertical.getready.btn.female'));

  const end = say('Workouts.FollowBTN.buttons.endWorkout');
  // Messages that cover the player between the warm-up, the main part and the cool-down; a tap on
  // them starts the next part.
  const layers = ['Main', 'Cool'].map((part) =>
    say(`workoutVertical.clickOnScreenToStart${part}Workout.female`),
  );
  // The number of exercises isn't fixed here: the loop goes on until the button that ends the
  // workout shows.
  while (!isThere(phone, end)) {
    const layer = layers.find((name) => isThere(phone, name));
    // During a rest, the title above the next exercise has the same text as the button.
    const next = phone.shown().findLast(({ props }) => props.accessibilityLabel === say('player.next'));
    // A layer goes first, since the next button may still be drawn beneath it.
    await phone.tap(layer ?? next!);
    // Without this wait, the next turn could find the same layer while it is still fading and tap
    // it again.
    if (layer) await waitUntilGone(phone, layer);
    else expect.soft(phone.overlaps(), phone.texts().join(' | ')).toEqual([]);
  }
  await phone.tap(end);
  await phone.tap(say('Workouts.FollowBTN.doneDialog.buttons.saveAndContinue'));
  await phone.tap(say('workout.feedBack.normal'));
  await phone.tap(say('workout.feed.back.btn.continue.text'));
  await phone.waitFor(/Sara Ali 💪$/);
  const { week, day } = (await service.ask<Program>('/api/sub/profile')).range.follow;
  // The workout counts once: day 3 of a week becomes day 4 of the same week.
  expect({ week, day }).toEqual({ week: before.week, day: before.day + 1 });

  await phone.tap(say('ShareCelebration.share.female'));
  await phone.waitFor(() => phone.asked.some(({ what }) => what === 'share'));
  // The latest thing asked of the phone must be the sharing of a picture.
  expect(phone.asked.at(-1)?.details).toMatchObject({ mimeType: 'image/jpeg' });

  await phone.tap(say('screen.close'));
  // Closing the celebration leads back to the page of the week, which must now show one more
  // finished day.
  await phone.waitFor(() => doneDays() === daysBefore + 1);
});

test("all of today's training methods, by swiping", async ({ kind, language, walk }) => {
  const { digits, say } = walk;
  const phone = await walk.startMember();
  await phone.tap(say('trivona.tab.workouts'));
  await phone.tap(new RegExp(`^${say('workout.week.next')} · `));
  await phone.rest();
  await closeTip(phone, say);
  await phone.tap(say('Workouts.workoutList.trainingMethod.text.female'));
  // The last one is shown first.
  const back = (language === 'en' ? 1 : -1) * kind.width * 0.7;
  for (const place of [3, 2, 1]) {
    // Starts at "3 of 3", and each drag must bring the place before it.
    await phone.waitFor(digits(`${place} ${say('count.of')} 3`));
    await phone.rest();
    // On a phone 400 wide, the finger moves 280 to the right in English and 280 to the left in
    // Arabic, which goes back by one.
    await phone.drag(kind.width / 2, kind.height / 2, back, 0);
  }
});

test('a glass of water', async ({ kind, walk }) => {
  const { digits, say, service } = walk;
  const phone = await walk.startMember();
  await phone.tap(say('water.banner.add.btn'));
  await phone.tap(say('water.logging.modal.add'));
  await phone.waitFor(digits('250'));
  // Closes the sheet: a touch above it, but below the notice about a badge.
  await phone.tapAt(kind.width / 2, kind.height * 0.3);
  await waitUntilGone(phone, say('water.logging.modal.add'));
  // The pattern accepts the goal with or without a separator, as 2,000 or 2000.
  await phone.waitFor(new RegExp(`^${digits('250')} ${say('count.of')} ${digits('2,?000')}`));
  await phone.rest();
  // The screen counts millilitres and the service litres, so 250 becomes 0.25.
  expect(await service.metric('water_liters')).toBe(0.25);
});

test('the workouts tab opens at the next workout', async ({ kind, walk }) => {
  const { say } = walk;
  const phone = await walk.startMember();
  await phone.tap(say('trivona.tab.workouts'));
  await phone.rest();
  const isWhole = (name: RegExp) => {
    const { y, height } = phone.find(name).at!;
    const header = phone.find(say('workout.week.article')).at!;
    const tabs = phone.find(say('trivona.tab.nutrition')).at!;
    // Whole means below the header's lower edge and above the tabs, or above the screen's end if
    // that comes first. With a header ending at 120 and tabs at 740, a title from 700 to 730
    // counts and one from 110 to 140 doesn't.
    return y > header.y + header.height && y + height < Math.min(tabs.y, kind.height);
  };
  // Accepts the workout's name in either language, since the projects run with different ones.
  expect(isWhole(/^(الصدر والذراعين|Chest and arms)$/)).toBe(true);
});

test('a meal', async ({ walk }) => {
  const { digits, say, service } = walk;
  const phone = await walk.startMember();
  await closeTip(phone, say);
  await phone.tap(say('Showmeal.text.female'));
  await phone.waitFor(say('Nutrition.MealDetails.finishMeal'));
  // Each day of the week begins with another meal.
  const calories = phone.texts().flatMap((text) => text.match(/^(\S+) (سعرة|سعرات|kcal)$/)?.[1] ?? [])[0];
  await phone.tap(say('Nutrition.MealDetails.finishMeal'));
  await phone.waitFor(digits('+12 ') + say('count.point.many'));
  await phone.rest();
  // If a meal has 419.4 calories, the service holds 420 and the page has shown 419, so the
  // comparison below also accepts `eaten - 1`.
  const eaten = await service.metric('calories_nut');
  await phone.waitFor(digits(String(eaten)));
  // The day counts a meal's calories rounded up, its page shows them rounded to the nearest.
  expect([eaten, eaten - 1].map((sum) => digits(String(sum)))).toContain(calories);
});

test('a weigh-in with plus and minus', async ({ walk }) => {
  const { digits, say, service } = walk;
  const phone = await walk.startMember();
  // On Android, a direction mark precedes Arabic digits.
  const weight = (value: string) =>
    new RegExp(`^\u200f?${digits(value)} ${say('GoalTracking.performance.weight.granShort')}$`);
  await phone.tap(say('trivona.tab.preformance'));
  await phone.tap(say('goal.tracking.tabs.measurements.text'));
  await phone.waitFor(weight('82.4'));
  const add = say('GoalTracking.common.add.female');
  // The first of these buttons belongs to the weight.
  await phone.tap(phone.shown().find(({ props }) => props.accessibilityLabel === add)!);
  // Starting from 82.4, the steps lead to 83.4, 84.4 and back to 83.4. Only the whole kilos are
  // awaited, as the buttons leave the fraction alone.
  for (const [key, kilos] of [
    ['more.text', '83'],
    ['more.text', '84'],
    ['less.text', '83'],
  ]) {
    await phone.tap(say(key));
    await phone.waitFor(digits(kilos));
  }
  await phone.tap(say('GoalTracking.performance.weight.updateValueText'));
  // Saving brings up a question about changing the nutrition, which is put off here; the new
  // weight must count all the same.
  await phone.tap(say('WorkoutSetting.nutChangeConfirm.laterBtn.female'));
  await phone.rest();
  await phone.waitFor(weight('83.4'));
  expect(await service.metric('current_weight')).toBe(83.4);
});

test('each tab of the progress begins at its top', async ({ kind, walk }) => {
  const { say } = walk;
  const phone = await walk.startMember();
  await phone.tap(say('trivona.tab.preformance'));
  await phone.rest();
  // Scrolls the first tab down by half a screen, so that a position carried over to the other tab
  // would show.
  await phone.drag(kind.width / 2, kind.height * 0.7, 0, -kind.height / 2);
  await phone.tap(say('goal.tracking.tabs.measurements.text'));
  await phone.rest();
  const tab = phone.find(say('goal.tracking.tabs.measurements.text')).at!;
  // If the new tab began scrolled, its first title would lie at or above the lower edge of the
  // tabs.
  expect(phone.find(say('GoalTracking.performance.weight.title')).at!.y).toBeGreaterThan(tab.y + tab.height);
});

test('a touched muscle offers its details on the same screen', async ({ walk }) => {
  const { say } = walk;
  const phone = await walk.startMember();
  await phone.tap(say('trivona.tab.preformance'));
  await phone.tap(say('weightLoggingPerformance.headerTitle'));
  await phone.rest();
  const { x, y, width, height } = phone.find('bodyFigure').at!;
  // The chest is in the middle of the figure, about a quarter of the way down: for a figure 500
  // high, 120 below its top.
  await phone.tapAt(x + width / 2, y + height * 0.24);
  await phone.rest();
  // Touched where it stands, since `tap` would scroll there.
  const button = phone.find(say('muscle.chest')).at!;
  await phone.pause(450);
  await phone.tapAt(button.x + button.width / 2, button.y + button.height / 2);
  await phone.waitFor(say('muscle.details.note.female'));
});

test('the question about Ramadan fills the phone between its bars', async ({ walk }) => {
  const { say } = walk;
  // The question shows only if the service's settings list this feature.
  const phone = await walk.startMember({ settings: { features: ['ramadan_popup'] } });
  await phone.tap(say('RamadanPopup.notsaudi.choices.1'));
  await phone.rest();
  // Checked after a choice is made, when the button to save must fit in as well.
  expect(phone.overlaps()).toEqual([]);
  await phone.tap(say('RamadanPopup.saveChanges'));
  await waitUntilGone(phone, say('RamadanPopup.saveChanges'));
});

for (const [people, sample, id] of [
  ["a partner's people", 'operator', 216],
  ['people without a membership', 'free', 201],
] as const)
  test(`the home of ${people} shows all of its texts`, async ({ walk }) => {
    const phone = await walk.startMember({ sample, id, language: 'eg' });
    // The texts can be compared only once requests and short timers are over and the layout stands
    // still.
    await phone.rest();
    expect(phone.overlaps()).toEqual([]);
  });

test('a switch stands at the height of its title', async ({ walk }) => {
  const { say } = walk;
  const phone = await walk.startMember();
  phone.openLink('trivonaapp://appaction?action=open&type=nav&link=WaterSettings');
  const title = say('Profile.WS.waterReminderContainer.title');
  await phone.waitFor(title);
  await phone.rest();
  // Compares middles and not upper edges, because a switch and its title differ in height. A title
  // at 300 with height 20 has its middle at 310, and a switch at 295 with height 31 at 310.5,
  // which is close enough.
  const middleOf = (isIt: (view: View) => boolean) => {
    const { y, height } = phone.shown().find(isIt)!.at!;
    return y + height / 2;
  };
  const titleAt = middleOf((view) => isText(view) && textOf(view) === title);
  expect(Math.abs(middleOf(isSwitch) - titleAt)).toBeLessThan(2);
});

test('signing out', async ({ walk }) => {
  const { say } = walk;
  const phone = await walk.startMember();
  await phone.tap(say('trivona.tab.more'));
  await phone.tap(say('More.Settings.Button.title'));
  await phone.tap(say('Profile.Settings.buttons.logout'));
  await phone.waitFor(say('Intro.buttons.haveAccount'));
  // Signing out has to last: a new start must not bring the member back, and the secure store must
  // be empty.
  const again = await walk.restart(phone);
  await again.waitFor(say('Intro.buttons.haveAccount'));
  expect(again.secure).toEqual({});
});

test('all posts of a challenge, and all comments, by dragging', async ({ kind, walk }) => {
  const { digits, say, service } = walk;
  const phone = await walk.startMember();
  await closeTip(phone, say);
  // Checks before each drag, so nothing moves if the goal is already met. After 60 drags it gives
  // up, and the check at the end turns that into a failure instead of an endless loop.
  const dragUntil = async (isDone: () => boolean) => {
    for (let count = 0; !isDone() && count < 60; count++) {
      await phone.drag(kind.width / 2, kind.height * 0.7, 0, -kind.height / 2);
      // Lets the next page load and take its place, or the following drag would meet the old end
      // of the list.
      await phone.rest();
    }
    expect(isDone()).toBe(true);
  };
  await phone.tap(say('challenges.openChallenge.female'));
  await phone.waitFor(say('feed.options'));
  const welcome = new RegExp(`^${digits('26')} `);
  await phone.tap(welcome);
  await phone.waitFor(say('feed.details.writecomment'));
  // Only the member's own comments have options. One of the first comments is hers.
  await dragUntil(() => isThere(phone, say('feed.commentOptions')));
  await phone.tap(say('screen.back'));
  await phone.waitFor(say('feed.add.female'));
  // Counts requests and not posts; the one that filled the list at first is among them.
  const pages = () => service.log.filter(({ path }) => path.endsWith('/post/t-1/index')).length;
  // The count has to be exactly 3 after a drag. If one drag asked for two pages at once, it could
  // jump from 2 to 4 and the test would fail.
  await dragUntil(() => pages() === 3);
});

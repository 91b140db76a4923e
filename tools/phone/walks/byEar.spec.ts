import { expect } from '@playwright/test';
import type { Phone } from '../phone';
import { test } from './walk';

/** A member who doesn't see the screen: knows only what her phone says, and what she finds by swiping. */
function listenTo(phone: Phone) {
  let known = phone.heard.length;
  return {
    /** Presses the control whose words begin with a text. */
    async press(text: string) {
      const stop = await phone.waitFor(() =>
        phone.stops().findLast(({ words }) => words.startsWith(text) && /button|radio/.test(words)),
      );
      known = phone.heard.length;
      await phone.tap(stop.view);
    },
    async type(field: string, text: string) {
      const stop = await phone.waitFor(() => phone.stops().find(({ name }) => name === field));
      await phone.tap(stop.view);
      await phone.pause(50);
      await phone.keyboard.type(text);
    },
    /** What the phone says next, without being asked. */
    async hear(): Promise<string> {
      await phone.waitFor(() => phone.heard.length > known);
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
    expect(await hear()).toBe(say(`${hint}.female`));
    await press(say(`${hint}.female`));
  }
  expect(await hear()).toBe(say('workouts.logging.onBoarding.female'));
  await press(say('workouts.logging.onBoardingConfirm'));
  expect(await hear()).toContain(say('WorkoutVertical.getready.title.female'));
  await press(say('WorkoutVertical.getready.btn.female'));

  const steps = [await hear()];
  for (let count = 0; count < 3; count++) {
    await press(say('player.next'));
    steps.push(await hear());
  }
  const round = (count: number) => `Round ${count} of 2`;
  expect(steps).toEqual([
    `Quad stretch, 30 sec\n${round(1)}`,
    `Child's pose, 30 sec\n${round(1)}`,
    `Quad stretch, 30 sec\n${round(2)}`,
    `Child's pose, 30 sec\n${round(2)}`,
  ]);
  await press(say('player.next'));
  expect(await hear()).toContain(say('workoutVertical.finishedWarm.female'));
  await press(say('workoutVertical.finishedWarm.female'));
  expect(await hear()).toMatch(/^Romanian deadlift, 12 reps/);

  const log = say('workouts.logging.log');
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
  const of = ` ${say('count.of')} `;
  expect(phone.stops().find(({ name }) => name === say('Waterneed.text'))?.words).toContain(of);
  await press(say('water.logging.modal.add'));
  expect(await hear()).toContain(of);
});

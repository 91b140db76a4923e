/*
 * Plays workouts to their end in each language and checks what the app sends afterwards, when the
 * first report fails and when there is no connection. Both tests take their steps from controls,
 * whose playToEnd stops with the end button visible but not yet pressed. That gap is where a test
 * sets up the failure. Since listen hears only requests made after its call, its place in a test
 * decides what is counted.
 */
import { type APIRequestContext, expect, type Page } from '@playwright/test';
import { test } from './accessible';
import {
  chooseLanguage,
  control,
  doubleTapIsOver,
  LANGUAGES,
  type Language,
  resetService,
  SERVICE,
  signIn,
  startSignedIn,
} from './app';

const FOLLOW = '/api/sub/follow';
const END = 'Workouts.FollowBTN.buttons.endWorkout';
const PLANK = { rtl: 'البلانك', ltr: 'Plank' };

const skipWorkoutTour = (request: APIRequestContext, token: string) =>
  request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
    data: { info: { hear_aboutus: true, nut_tour_done: true, isWorkoutTooltipsDismissed: true } },
  });

/** Collects the reports of finished workouts and the rewarded actions that the app sends from now on. */
function listen(page: Page) {
  // The arrays are handed out at once and filled later by the handler, so a test must read them
  // after the requests it waits for.
  const [reports, rewards]: unknown[][] = [[], []];
  page.on('request', (request) => {
    if (request.method() !== 'POST') return;
    if (request.url().includes(FOLLOW)) reports.push(request.postDataJSON());
    // One request can carry several actions, so rewards counts actions, whereas reports counts
    // requests.
    if (request.url().includes('/useraction/')) rewards.push(...request.postDataJSON().actions);
  });
  return { reports, rewards };
}

/** The service carries out the next report, but its answer is lost. */
const loseAnswer = (page: Page) =>
  page.route(
    `**${FOLLOW}*`,
    async (route) => {
      // Keeps path and query but replaces the origin, so the report reaches the service wherever
      // the page addressed it.
      const { pathname, search } = new URL(route.request().url());
      await route.fetch({ url: SERVICE + pathname + search });
      // Comes after the fetch, so the service has already dealt with the report when the app sees
      // a network failure. Aborting first would test a report that never arrived.
      await route.abort();
    },
    { times: 1 },
  );

/** Runs in the page, because a workout has many steps. Between its parts, a dialog has to be confirmed. */
async function skipSteps([next, end]: string[]): Promise<void> {
  // Searched anew on each call, because the buttons change while the workout moves on.
  const buttons = () => [...document.querySelectorAll<HTMLElement>('[role=button], button')];
  while (!buttons().some(({ textContent }) => textContent === end)) {
    const layer = document.querySelector<HTMLElement>('[role=dialog] :is([role=button], button)');
    // An open dialog goes first, since the step behind it cannot move on until it is confirmed. If
    // neither button is there yet, nothing is clicked and the loop looks again.
    (layer ?? buttons().find(({ ariaLabel }) => ariaLabel === next))?.click();
    // Gives the page time to draw the next step. Without this wait the loop would hold the page's
    // only thread and no new button could appear.
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
}

const controls = (page: Page, { say }: Language) => {
  const button = (key: string) => page.getByRole('button', { name: say(key), exact: true });
  return {
    button,
    /** From the player's guide to the button that ends the workout. The player opens at once for training at home. */
    async playToEnd() {
      await expect(page.getByRole('dialog', { name: say('player.guide') })).toBeVisible();
      // Going back closes the guide, and the dialog in which the user says she is ready is dealt
      // with next.
      await page.goBack();
      await doubleTapIsOver(page);
      // The button says that the user is ready.
      await page.getByRole('dialog').getByRole('button').first().tap();
      // The function runs in the browser and cannot see this file's variables, so the translated
      // labels are passed as an argument.
      await page.evaluate(skipSteps, [say('player.next'), say(END)]);
      return button(END);
    },
    async closeCelebration() {
      const celebration = page.getByRole('dialog');
      await expect(celebration.getByText(say('Workouts.CelebrationModal.title'))).toBeVisible();
      await doubleTapIsOver(page);
      await button('screen.close').tap();
      await expect(celebration).toBeHidden();
    },
  };
};

for (const language of LANGUAGES) {
  const { dir, locale, name, say } = language;
  // Divides the two failures between the directions: left to right loses the answer, right to left
  // gets a refusal.
  const isLost = dir === 'ltr';

  test.describe(name, () => {
    test.use({ locale });

    test(`a free user does a day of a challenge, whose first report is ${isLost ? 'lost' : 'refused'}`, async ({
      page,
      request,
    }) => {
      await skipWorkoutTour(request, await resetService(request, 'free'));
      await chooseLanguage(page, language);
      await signIn(page, language, 'free');
      const { button, playToEnd, closeCelebration } = controls(page, language);
      await button('got.it.text').tap();
      await doubleTapIsOver(page);
      await page.getByRole('tab', { name: say('trivona.tab.more') }).tap();
      await page.getByRole('button', { name: PLANK[dir as keyof typeof PLANK] }).tap();
      await button('FastWorkouts.workoutsTemplate.challenge.premiumText').tap();
      await doubleTapIsOver(page);
      await button('FastWorkouts.singleWorkout.startWorkout.button').tap();
      const end = await playToEnd();

      const { reports, rewards } = listen(page);
      // Has to be in place before the end button is tapped, and applies once, so the second
      // attempt gets through.
      if (isLost) await loseAnswer(page);
      else await control(request, 'faults', { path: FOLLOW, status: 400, body: { error: 'no' }, times: 1 });
      // This first attempt meets the failure. Its dialog is closed and the same button is tapped
      // again for the second attempt.
      await end.tap();
      await button('screen.close').tap();
      await doubleTapIsOver(page);
      await end.tap();
      await button('Workouts.FollowBTN.doneDialog.buttons.saveAndContinue').tap();
      await closeCelebration();
      // A refused report is sent again. After a lost answer, the app first asks whether the service has the report.
      expect(reports).toHaveLength(isLost ? 1 : 2);
      await expect(page.getByText(say('single.workout.lets.start.day.text'))).toBeVisible();
      // Exactly one action may have been sent, so the failed first attempt must not earn a second
      // reward.
      await expect.poll(() => rewards).toEqual([expect.objectContaining({ id: 1 })]);
    });

    test('a member finishes a quick workout of a card where there is no line', async ({ page, request }) => {
      const token = await resetService(request);
      await skipWorkoutTour(request, token);
      await startSignedIn(page, language, token);
      const { button, playToEnd, closeCelebration } = controls(page, language);
      await page.getByRole('tab', { name: say('trivona.tab.more') }).tap();
      // The pattern is tied to the end of the name, so text in front of the title does not matter.
      await page.getByRole('button', { name: new RegExp(`${say('Legs.text')}$`) }).tap();
      await page
        .getByRole('button', { name: say('show.workouts.text.female') })
        .first()
        .tap();
      await doubleTapIsOver(page);
      await button('FastWorkouts.singleWorkout.startWorkout.button').tap();
      const end = await playToEnd();
      // The line is cut before the workout is ended, so the finish has to be kept on the phone.
      await page.context().setOffline(true);
      await end.tap();
      await button('Workouts.FollowBTN.doneDialog.buttons.saveAndContinue').tap();
      await closeCelebration();
      // Starts while still offline: attempts that failed earlier are left out, and nothing sent on
      // reconnecting is missed.
      const { reports, rewards } = listen(page);
      await page.context().setOffline(false);
      await page.reload();
      await expect.poll(() => rewards).toEqual([expect.objectContaining({ id: 1 })]);
      // Checked once the reward has arrived. A quick workout brings an action but no report to the
      // FOLLOW path.
      expect(reports).toEqual([]);
    });
  });
}

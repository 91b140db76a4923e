/*
 * Sets step counts through the service's control interface and follows them to the home page and
 * into the metric log. The page's clock is installed before the first load, so that the test can
 * play the app's periodic work forward instead of waiting for it. Both the figure on the ring and
 * the complete list of reports are compared.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, control, LANGUAGES, resetService, signIn } from './app';

const [, english] = LANGUAGES;

test.use({ locale: english.locale });
test.beforeEach(({ request }) => resetService(request));

test('steps that the user permits show on the home and reach the service while the app runs', async ({
  page,
  request,
}) => {
  // Sets totals, not additions: 700, then 720, then 721.
  const walk = (steps: number, meters: number) => control(request, 'health', { steps, meters }, 'PATCH');
  const reported = async () => {
    // Each value pairs steps with kilometres to two decimals: 490 metres give 0.49, and 505 give
    // 0.51.
    const log = await (await control(request, 'log?path=/metric/metric', undefined, 'GET')).json();
    const reports: { body: { metric: string[]; value: number[] } }[] = log;
    return reports.filter(({ body }) => body.metric.includes('step_count')).map(({ body }) => body.value);
  };

  await page.clock.install();
  await chooseLanguage(page, english);
  await signIn(page, english);
  await walk(700, 490);
  // The tour may start at any moment, and covers the card.
  await page.addLocatorHandler(page.getByText(english.say('motivation.tooltips.start.program.text')), () =>
    page.getByRole('button', { name: english.say('screen.close') }).click(),
  );
  await page.getByRole('button', { expanded: false }).click();
  // A task further down may have the same name.
  const steps = english.say('GoalTracking.progress.steps.periodicComparisonTitle');
  const ring = page.getByRole('button', { name: steps }).first();
  await ring.click();
  const walkthrough = page.getByRole('dialog', { name: english.say('GoalTracking.permessions.screenTitle') });
  await page.getByRole('button', { name: 'Allow' }).click();
  await expect(walkthrough).toHaveCount(0);
  await expect(ring).toContainText('700');
  await expect.poll(reported).toEqual([[700, 0.49]]);

  // Twenty new steps are too few for a report.
  await walk(720, 504);
  // The page has to fetch 720 before 721 replaces it, or the case of too few steps would never
  // occur.
  await Promise.all([page.waitForResponse(/control\/health/), page.clock.runFor(30_000)]);
  await walk(721, 505);
  const nextReport = async () => {
    // Each poll plays another half minute. As the total stays at 721, further rounds must not add
    // a third report.
    await page.clock.runFor(30_000);
    return reported();
  };
  await expect.poll(nextReport).toEqual([
    [700, 0.49],
    [721, 0.51],
  ]);
});
